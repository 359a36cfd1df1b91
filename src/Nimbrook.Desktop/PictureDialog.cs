using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Nimbrook.Engine;
using SDL;
using static SDL.SDL3;

namespace Nimbrook.Desktop;

/// <summary>The system's window for choosing a picture.</summary>
static unsafe class PictureDialog
{
    static readonly SDL_DialogFileFilter* filters = MakeFilters();

    static Action<string?>? waiting;                    // there is one window at a time

    /// <summary>They have to live as long as the window does.</summary>
    static SDL_DialogFileFilter* MakeFilters()
    {
        var made = (SDL_DialogFileFilter*)NativeMemory.Alloc((nuint)sizeof(SDL_DialogFileFilter));
        *made = new() { name = (byte*)Marshal.StringToCoTaskMemUTF8("PNG, JPEG, WebP"), pattern = (byte*)Marshal.StringToCoTaskMemUTF8("png;jpg;jpeg;webp") };
        return made;
    }

    public static void Open(SDL_Window* window, Action<string?> chosen)
    {
        if (Interlocked.CompareExchange(ref waiting, chosen, null) != null) chosen(null);
        else SDL_ShowOpenFileDialog(&Take, 0, window, filters, 1, (byte*)null, false);
    }

    /// <param name="files">Null after a failure, and empty when the player has taken none.</param>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Take(nint data, byte** files, int filter)
    {
        if (files == null) Log.Warn("there is no window for files: " + SDL_GetError());
        Interlocked.Exchange(ref waiting, null)?.Invoke(files == null || *files == null ? null : Marshal.PtrToStringUTF8((nint)(*files)));
    }
}
