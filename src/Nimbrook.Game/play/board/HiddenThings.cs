namespace Nimbrook;

/// <summary>Large things that grow, come or are put down may hide others. What nobody can see any more comes out beside them, while the player looks on and touches nothing.</summary>
static class HiddenThings
{
    const float SecondsOfRest = 6, SecondsOfLook = 20;  // since the last touch: who only thinks about his next move is not disturbed, and later all are out
    const int Points = 5, Enough = 6;                   // in each direction over its picture; so many of them, or a quarter of what it fills
    const int CellsNearby = 60;

    static readonly List<Outline> before = [];          // what may cover the one that is looked at
    static double nextLook;

    /// <summary>One at a time. On islets each thing lies where it is meant to lie.</summary>
    internal static void ComeOut()
    {
        if (Time.Now < nextLook || Game.InALevelArea || !Lessons.PlayerLooksOn || !Lessons.HasRested(SecondsOfRest) || Lessons.HasRested(SecondsOfLook)) return;
        if (DrawnObject.GetAllDrawnObjects().Find(IsHidden) is { } hidden && SeenPlaceNear(hidden) is { } place && hidden.OccupyMetaCell(place)) hidden.SetToAutoSortState(place);
        else nextLook = Time.Now + SecondsOfRest;
    }

    /// <summary>It merges with nobody there. Null when there is none nearby.</summary>
    static MetaCell? SeenPlaceNear(DrawnObject hidden) =>
        Board.Instance.EmptyLivingCells.OrderBy(cell => Vector2.DistanceSquared(cell.Center, hidden.Position2D)).Take(CellsNearby)
            .Select(cell => Board.Instance.GetMetaCell(cell.m_xIndex, cell.m_yIndex, hidden.Definition!.WidthInTiles, hidden.Definition.HeightInTiles))
            .FirstOrDefault(place => place is { Anchor.IsSticky: false } && place.CanBeOccupiedBy(hidden) && IsSeen(hidden, place.Center) && !MergeGroup.At(place, hidden).EnoughMatchPartners);

    static bool IsHidden(DrawnObject one) =>
        one is { OnAnyCell: true, AvailableForGeneralUse: true, Selected: false, Definition.Draggable: true } and not Monster
        && CameraManager.Instance.IsInPicture(one.Position2D) && !IsSeen(one);

    public static bool IsSeen(DrawnObject one) => IsSeen(one, one.Position2D);

    /// <summary>Enough of it to know it and to take hold of it, if it stood there.</summary>
    static bool IsSeen(DrawnObject one, Vector2 there)
    {
        if (one.Node.Get<Outline>().Alive() is not { Bounds: var bounds } picture) return true;

        var (from, size, way) = (Globals.Vec2(bounds.Min), Globals.Vec2(bounds.Size), there - one.Position2D);
        LookBefore(one, from + way, from + way + size, there.Y);
        if (before.Count == 0) return true;

        bool waitsForTap = one.Definition is { HasChain: false, TapBehavior: not null };        // such as the Chest Stone: half of it has to be seen
        int filled = 0, seen = 0;
        for (int i = 0; i < Points * Points; i++)
        {
            var point = from + size * new Vector2(i % Points + 0.5f, i / Points + 0.5f) / Points;
            if (!picture.ShowsAt(point)) continue;

            filled++;
            if (!IsCovered(point + way) && ++seen == Enough && !waitsForTap) return true;
        }
        return seen * (waitsForTap ? 2 : 4) >= filled;
    }

    /// <summary>Once for all points: there are hundreds of things, and few of them are near.</summary>
    static void LookBefore(DrawnObject one, Vector2 from, Vector2 to, float foot)
    {
        before.Clear();
        Outline.AllIn(from, to, before);
        before.RemoveAll(picture => picture.Node.Get<DrawnObject>() is not { OnAnyCell: true } other || other == one || other.Position2D.Y >= foot);
    }

    static bool IsCovered(Vector2 point)
    {
        foreach (var picture in before)
            if (picture.ShowsAt(point)) return true;
        return false;
    }
}
