namespace Nimbrook.Engine;

/// <summary>Chance for what only looks: it decides nothing, so the game's own chance stays the same whatever sparkles.</summary>
static class Chance
{
    static uint state = 0x9E3779B9;

    /// <summary>From 0 up to 1.</summary>
    public static float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1f / (1 << 24));
    }

    public static float Between(System.Numerics.Vector2 range) => range.X + (range.Y - range.X) * Next();
}
