namespace Nimbrook;

/// <summary>Land that lies behind large things. What the game itself sets down would be seen by nobody there.</summary>
static class HiddenLand
{
    const float Rim = 0.2f, HeightOfThing = 0.3f;       // units; so far a small thing looks out at a side, and above its cell

    /// <summary>Those of the cells that the player sees when he looks there.</summary>
    public static HashSet<Cell> Except(IEnumerable<Cell> cells)
    {
        var hidden = Parts();
        return [.. cells.Where(cell => !hidden.Exists(part => part.Contains(new(cell.Center, part.Center.Z))))];
    }

    /// <summary>Behind what stands on the land, Odda's barge, and what she wants.</summary>
    static List<Box> Parts()
    {
        var parts = new List<Box>();
        foreach (var one in DrawnObject.GetAllDrawnObjects())
        {
            bool isBarge = one.Definition?.PrefabName == MapElementsManager.DailyQuestPrefabName;
            if (one.InFog || !one.OnAnyCell && !isBarge) continue;

            if (isBarge && one.Node.Get<Component_ProgressMeter>().Alive()?.ProgressBar.Alive() is { } wish) Add(Globals.GetTotalBounds(wish));
            Add(Box.Between(new(one.DrawnCenter.X - one.HalfWidth, one.Y, 0), one.DrawnCenter + new Vector3(one.HalfWidth, one.HalfHeight, 0)));
        }
        return parts;

        void Add(Box there)
        {
            if (there.Size.X > 2 * Rim && there.Size.Y > HeightOfThing) parts.Add(Box.Between(there.Min + new Vector3(Rim, 0, 0), there.Max - new Vector3(Rim, HeightOfThing, 0)));
        }
    }
}
