namespace Nimbrook;

/// <summary>Land that lies behind large things. What the game itself sets down would be seen by nobody there.</summary>
static class HiddenLand
{
    const float Rim = 0.2f, HeightOfThing = 0.3f;       // units; so far a small thing looks out at a side, and above its cell

    static readonly List<Box> parts = [];               // of one frame, in which many things may come
    static readonly List<DrawnObject> newcomers = [];   // since the last question in it
    static long lookedAt = -1;

    /// <summary>Those of the cells that the player sees when he looks there.</summary>
    public static HashSet<Cell> Except(IEnumerable<Cell> cells)
    {
        if (Time.Frame != lookedAt) Look();
        foreach (var one in newcomers)
            if (one is { Node: not null, OnAnyCell: true }) Add(PlaceOf(one));
        newcomers.Clear();
        return [.. cells.Where(static cell => !parts.Exists(part => part.Contains(new(cell.Center, part.Center.Z))))];
    }

    /// <summary>What gives something when it is tapped, or can be merged, comes out from behind Odda's barge and what she wants: there the finger would be hers.</summary>
    public static void ClearBarge()
    {
        if (Game.Visiting || DrawnObject.GetDefObject(MapElementsManager.DailyQuestPrefabName) is not [var barge, ..]) return;

        List<Box> covered = [PlaceOf(barge)];
        if (barge.Node.Get<Component_ProgressMeter>().Alive()?.ProgressBar.Alive() is { } wish) covered.Add(Globals.GetTotalBounds(wish));
        foreach (var one in DrawnObject.GetAllDrawnObjects().ToArray())
        {
            if (one is not { m_metaCell: { } place, AvailableForGeneralUse: true, Definition: { Draggable: true } kind } || kind is { TapBehavior: null, Matchable: false } || one is Monster) continue;
            if (!covered.Exists(part => part.Contains(new(place.Center, part.Center.Z)))) continue;

            var free = Board.Instance.GetEmptyMetaCellNear(place, new(kind) { MayBeSticky = false, OnlyFrom = Except(Board.Instance.EmptyLivingCells.Where(cell => !covered.Exists(part => part.Contains(new(cell.Center, part.Center.Z))))) });
            if (free != null && one.OccupyMetaCell(free)) one.SetToAutoSortState(free);
        }
    }

    /// <summary>Behind what stands on the land, Odda's barge, and what she wants.</summary>
    static void Look()
    {
        lookedAt = Time.Frame;
        parts.Clear();
        newcomers.Clear();
        foreach (var one in DrawnObject.GetAllDrawnObjects())
        {
            bool isBarge = one.Definition?.PrefabName == MapElementsManager.DailyQuestPrefabName;
            if (one.InFog || !one.OnAnyCell && !isBarge) continue;

            if (isBarge && one.Node.Get<Component_ProgressMeter>().Alive()?.ProgressBar.Alive() is { } wish) Add(Globals.GetTotalBounds(wish));
            Add(PlaceOf(one));
        }
    }

    /// <summary>It has just been given its cells, and what comes after it in this frame lies beside it.</summary>
    internal static void Note(DrawnObject newcomer)
    {
        if (Time.Frame == lookedAt) newcomers.Add(newcomer);
    }

    /// <summary>What it covers there, also while it is on its way.</summary>
    static Box PlaceOf(DrawnObject one)
    {
        var way = new Vector3(one.m_metaCell is { } place ? place.Center - one.Position2D : default, 0);
        return Box.Between(new Vector3(one.DrawnCenter.X - one.HalfWidth, one.Y, 0) + way, one.DrawnCenter + new Vector3(one.HalfWidth, one.HalfHeight, 0) + way);
    }

    static void Add(Box there)
    {
        if (there.Size.X > 2 * Rim && there.Size.Y > HeightOfThing) parts.Add(Box.Between(there.Min + new Vector3(Rim, 0, 0), there.Max - new Vector3(Rim, HeightOfThing, 0)));
    }
}
