using System.Runtime.InteropServices;

namespace Nimbrook.Desktop;

/// <summary>Gives back to the system what the game no longer needs.</summary>
static partial class Memory
{
    const int MmapThreshold = -3, TrimThreshold = -1, Large = 1 << 20;
    const int KeptForPictures = 16 << 20;              // drivers take and free some of it for each one, and fetching it anew costs more than painting

    static bool knowsLibrary;                          // it is glibc

    /// <summary>Has pages of pictures go back to the system when they are freed. Left alone, glibc keeps their room for itself after the first few.</summary>
    public static void GiveLargePiecesBack()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library) || !NativeLibrary.TryGetExport(library, "mallopt", out _)) return;

        knowsLibrary = true;
        SetOption(MmapThreshold, Large);
        SetOption(TrimThreshold, KeptForPictures);
    }

    /// <summary>What the start has left behind. Frames make no garbage, so the collector would hardly ever come to it. Takes some 50 ms.</summary>
    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (knowsLibrary) TrimHeap(0);
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int TrimHeap(nuint left);
}
