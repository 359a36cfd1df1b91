namespace Nimbrook.Engine;

/// <summary>The picture in the window, without the bars outside 4:3 to 21:9.</summary>
public static class Screen
{
    public static int Width => 1920;                   // in pixels
    public static int Height => 1080;
    public static float Dpi => 96;
    public static event Action? Resized;
}
