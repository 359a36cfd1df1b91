namespace Nimbrook.Art;

/// <summary>The piece of the valley on which everybody stands behind the title. Its pivot is the corner (0, 0) of the plan.</summary>
static class TitleIsland
{
    static readonly LandPlan plan = LandPlan.Parse(["  ~~~~~ ", " ~~~~~~~", "~~~~~~~~", "~~~~~~~ "], new(4.2f, 4.2f), new(4, 2.6f), new(3.3f, 1.4f), new(3.2f, -0.28f));

    public static Picture Picture => new("title_island", static () => Scenery.Island(plan, 2.6f))
    {
        View = View.Ground with { PixelsPerUnit = 180 },
        Outline = new(2, 0.15f),
        CastsShadow = false,
        IsInterface = true,
    };
}
