namespace Nimbrook.Engine;

/// <summary>
/// What comes into view in one frame belongs together: the parts of a figure, a button and its words. All of it is seen as soon as the
/// pictures of each part are there.
/// </summary>
sealed class Newcomers
{
    static Newcomers? latest;

    readonly List<Drawing> drawings = [];

    /// <summary>Whoever was only moved to another node in this frame stays in view.</summary>
    public static void Join(Drawing drawing)
    {
        if (!Renderer.Paints || drawing.LeftAt == DrawList.Frame) return;

        (latest ??= new()).drawings.Add(drawing);
        drawing.IsAwaited = true;
    }

    /// <summary>Those since the last time.</summary>
    public static Newcomers? Take()
    {
        var taken = latest;
        latest = null;
        return taken;
    }

    public void Appear()
    {
        foreach (var drawing in drawings)
            if (drawing.IsAwaited) DrawList.Uncover(drawing);
    }
}
