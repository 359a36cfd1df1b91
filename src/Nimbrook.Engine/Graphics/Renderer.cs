namespace Nimbrook.Engine;

/// <summary>Keeps everything that draws in its order and gives the backend what the cameras see.</summary>
static class Renderer
{
    /// <summary>A texture that is white all over, for plain rectangles.</summary>
    public static int Plain => 0;

    public static void Draw(IBackend backend) { }
}
