namespace Nimbrook;

/// <summary>On what stands over the land with words on it: from afar it grows, so that they can still be read.</summary>
public sealed class ReadableSign : Component
{
    const float LeastPixels = 10;                       // of a line

    readonly List<Label> words = [];
    Vector3 usual;                                      // its scale from near by
    Vector2 size;                                       // usually
    float smallest, shown = 1;                          // font in the world; how much larger than usual it is

    /// <summary>In the world, also while it still comes.</summary>
    public Vector2 Size => size * shown;

    /// <summary>So far its middle moves when one of its edges stays where it usually is.</summary>
    public float Rise => (shown - 1) * size.Y / 2;

    /// <summary>How large it has to be now, for whoever lets it grow out of nothing. Then it is switched on.</summary>
    public Vector3 Begin(Vector3 usual)
    {
        IsOn = false;
        Measure(usual);
        return Grown(shown = Growth);
    }

    protected override void OnStarted()
    {
        if (usual == default) Measure(Node.Scale);
    }

    void Measure(Vector3 scale)
    {
        usual = scale;
        words.Clear();
        Node.AllBelow(words, hidden: true);
        smallest = words.Count == 0 ? float.MaxValue : words.Min(label => label.FontSize * ScaleBelow(label.Node)) * usual.Y;
        size = (Node.Get<Widget>().Alive()?.Size ?? default) * Globals.Vec2(usual);
    }

    float ScaleBelow(Node part) => part == Node ? 1 : part.Scale.Y * ScaleBelow(part.Parent!);

    protected override void OnLateFrame()
    {
        if (Growth is var wanted && wanted != shown) Node.Scale = Grown(shown = wanted);
    }

    Vector3 Grown(float size) => new(usual.X * size, usual.Y * size, usual.Z);

    float Growth => CameraManager.Instance.Alive() is { } view ? MathF.Max(1, view.ScreenLengthToWorldLength(LeastPixels) / smallest) : 1;
}
