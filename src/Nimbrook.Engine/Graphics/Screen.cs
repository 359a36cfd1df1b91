namespace Nimbrook.Engine;

/// <summary>The picture in the window. Windows longer than 12:5, the longest displays, or squarer than 4:3 keep black bars, which do not belong to it.</summary>
public static class Screen
{
    const float Squarest = 4f / 3, Longest = 2.4f;

    public static int Width { get; private set; } = 1920;   // in pixels
    public static int Height { get; private set; } = 1080;
    public static float Dpi { get; private set; } = 96;
    public static event Action? Resized;

    /// <summary>Takes over the backend's size. A minimised window keeps the last one.</summary>
    internal static void Follow(IBackend backend)
    {
        var (width, height, dpi) = backend.Screen;
        if (width <= 0 || height <= 0 || (width, height, dpi) == (Width, Height, Dpi)) return;

        (Width, Height, Dpi) = (width, height, dpi);
        Resized?.Invoke();
    }

    /// <summary>The picture's place in a window of some pixels: all of it, or the middle between two bars.</summary>
    internal static (int X, int Y, int Width, int Height) Inside(int width, int height)
    {
        int wide = Math.Min(width, (int)MathF.Round(height * Longest)), high = Math.Min(height, (int)MathF.Round(width / Squarest));
        return ((width - wide) / 2, (height - high) / 2, wide, high);
    }
}
