namespace Nimbrook.Art;

/// <summary>The Far Shore's land before anybody has worked on it: dry sand where grass will grow. It is laid from the same pieces of turf and shore.</summary>
public static class Barren
{
    /// <summary>What each channel gets from the brightness of the grass.</summary>
    public static readonly Tint Sand = new(1.32f, 1.08f, 0.8f);

    public static float[] Colours { get; } = [.. new[] { Sand.Red, Sand.Green, Sand.Blue }.SelectMany(static c => new[] { 0.3f * c, 0.55f * c, 0.15f * c, 0, 0 }), 0, 0, 0, 1, 0];
}
