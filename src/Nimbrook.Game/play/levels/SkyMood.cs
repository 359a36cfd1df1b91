namespace Nimbrook;

/// <summary>What a sky does to the place under it.</summary>
public sealed class SkyMood : Component
{
    public Color Sunlight = Color.White, Shade;      // both lie over the land
    public Node Floating = null!;
}
