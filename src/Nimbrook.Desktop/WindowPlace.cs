using System.Globalization;
using Nimbrook.Engine;
using SDL;
using static SDL.SDL3;

namespace Nimbrook.Desktop;

/// <summary>Where the window was and how large, so that it comes back there.</summary>
/// <param name="File">One line: left, top, width, height, and whether it filled the display.</param>
sealed unsafe class WindowPlace(string? File)
{
    const SDL_WindowFlags Filling = SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
    const int LeastSeen = 100;                         // of its upper edge, so that it can be moved

    SDL_Rect own;                                      // as it is when it does not fill the display
    SDL_WindowFlags filling;

    /// <summary>Right after the window was made. A place on a display that has gone is forgotten.</summary>
    public void GiveBack(SDL_Window* window)
    {
        if (!TryRead()) return;

        SDL_SetWindowSize(window, own.w, own.h);
        if (IsOnDisplay(own)) SDL_SetWindowPosition(window, own.x, own.y);
        if ((filling & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0) SDL_MaximizeWindow(window);
        if ((filling & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0) SDL_SetWindowFullscreen(window, true);
    }

    /// <summary>Whenever it may have changed.</summary>
    public void Look(SDL_Window* window)
    {
        var flags = SDL_GetWindowFlags(window);
        if ((flags & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0) return;

        filling = flags & Filling;
        if (filling != 0) return;

        SDL_Rect now;
        SDL_GetWindowPosition(window, &now.x, &now.y);
        SDL_GetWindowSize(window, &now.w, &now.h);
        own = now;
    }

    /// <summary>Without it the next window is as the first one was.</summary>
    public void Save()
    {
        if (File == null || own.w == 0) return;
        try { System.IO.File.WriteAllText(File, string.Create(CultureInfo.InvariantCulture, $"{own.x} {own.y} {own.w} {own.h} {(uint)filling}")); }
        catch (Exception error) when (Disk.IsTrouble(error)) { }
    }

    bool TryRead()
    {
        if (File == null || !System.IO.File.Exists(File)) return false;

        var numbers = System.IO.File.ReadAllText(File).Split(' ').Select(static word => int.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : 0).ToArray();
        if (numbers is not [var left, var top, >= Window.LeastWidth and var width, >= Window.LeastHeight and var height, var flags]) return false;

        (own, filling) = (new SDL_Rect { x = left, y = top, w = width, h = height }, (SDL_WindowFlags)(uint)flags & Filling);
        return true;
    }

    static bool IsOnDisplay(SDL_Rect place)
    {
        var edge = place with { h = 1 };
        SDL_Rect display, seen;
        return SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&edge), &display) && SDL_GetRectIntersection(&edge, &display, &seen) && seen.w >= LeastSeen;
    }
}
