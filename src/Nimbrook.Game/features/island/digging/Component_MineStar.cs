namespace Nimbrook;

/// <summary>Over a mine: a star for each of its levels, and as much of the next one as it has been dug anew.</summary>
public sealed class Component_MineStar : Component
{
    const float Higher = 0.1f, Step = 46;

    public List<Image> EmptyBacks = [], FullStars = []; // filled by the template

    /// <summary>Null, and reported, without a template.</summary>
    public static Component_MineStar? Over(MineObject mine)
    {
        if (PrefabDB.Find("Prefabs/Vexa/DemonIslandUI/WorldUI_MineStar").Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        var stars = made.Get<Component_MineStar>()!;
        int count = Math.Min(mine.StarCount + (mine.HasNext ? 1 : 0), stars.FullStars.Count);
        for (int i = 0; i < stars.FullStars.Count; i++)
        {
            var back = stars.EmptyBacks[i].Node;
            (back.IsOn, back.Position) = (i < count, new((i - (count - 1) / 2f) * Step, 0, 0));
            stars.FullStars[i].Amount = Math.Clamp(mine.StarCount + mine.StarFillAmount - i, 0, 1);
        }
        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale;
        made.WorldPosition = new(mine.X, mine.Y + mine.TopAboveRoot + Higher, 0);
        return stars;
    }
}
