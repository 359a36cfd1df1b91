using System.Runtime.InteropServices;

namespace Nimbrook.Desktop;

/// <summary>How the system's allocator treats what drivers and decoders ask for.</summary>
static partial class Memory
{
    const int MmapThreshold = -3, TrimThreshold = -1, Large = 1 << 20;

    /// <summary>Has pages of pictures go back to the system when they are freed. Left alone, glibc keeps their room for itself after the first few.</summary>
    public static void GiveLargePiecesBack()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library) || !NativeLibrary.TryGetExport(library, "mallopt", out _)) return;

        SetOption(MmapThreshold, Large);
        SetOption(TrimThreshold, Large);
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
