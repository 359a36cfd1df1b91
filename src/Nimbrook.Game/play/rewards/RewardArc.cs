namespace Nimbrook;

/// <summary>The way in which rewards hang around what they come out of.</summary>
static class RewardArc
{
    const float Width = 640, Height = 330, MostDegrees = 70, DegreesBetween = 35;

    /// <summary>From left to right.</summary>
    public static void Hang(IReadOnlyList<UICommonIconItem> items, float middle)
    {
        float between = items.Count > 1 ? MathF.Min(DegreesBetween, 2 * MostDegrees / (items.Count - 1)) : 0;
        for (int i = 0; i < items.Count; i++)
        {
            var (x, y) = MathF.SinCos(float.DegreesToRadians((i - (items.Count - 1) / 2f) * between));
            items[i].Node.Position = new(Width * x, Height * y + middle, 0);
        }
    }
}
