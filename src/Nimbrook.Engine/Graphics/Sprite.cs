namespace Nimbrook.Engine;

/// <summary>A picture in the world, its pivot on the node.</summary>
public sealed class Sprite : Drawing
{
    public Picture? Picture { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
}
