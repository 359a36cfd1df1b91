namespace Nimbrook;

// Nobody has to hit a cell exactly to merge, or to open a lock.
public sealed partial class MasterObjectMover
{
    const float Reach = 0.3f;                           // of a cell, beyond its edge
    const float ReachOfLock = 0.7f;                     // the outline of the key stands up from the cell
    const int Gathered = 5;                             // of which two come

    (int X, int Y, int AsideX, int AsideY, DrawnObject? Seen) looked;     // the cells under the finger, the edges that it is near to, and the picture
    Vector2? drawnTo;

    /// <summary>
    /// A merge holds until the finger has clearly left it. When none comes of the cells under the finger, but one of what is seen there, or of the cells
    /// that it nearly touches, the thing is drawn there.
    /// </summary>
    Vector2 Aim(DrawnObject thing, Vector2 point)
    {
        if (!thing.RequiresCellPlacement) return point;
        if (FindLock(thing, point) is { } opens) return opens;
        var seen = SeenBelow(thing, point);
        if (seen && FindTaker(thing, seen!, point) is { } takes) return takes;
        if (thing.Definition is not { } kind || kind.MatchRecipe == null && !thing.IsJoker) return point;
        if (thing is { MatchPartners: { Count: var partners }, m_targetMetaCell.Center: var merges }
            && (IsWithin(IsWanted(thing, partners) ? Reach : 0, merges, point) || seen && seen == looked.Seen && merges == drawnTo)) return merges;

        var at = Board.MapWorldToGrid(point);
        var (x, asideX) = Place(at.X, kind.WidthInTiles);
        var (y, asideY) = Place(at.Y, kind.HeightInTiles);
        if (looked != (x, y, asideX, asideY, seen))
        {
            looked = (x, y, asideX, asideY, seen);
            drawnTo = FindMerge(thing, point, asideX, asideY, seen);
        }
        return drawnTo ?? point;
    }

    /// <summary>The player aims at the outline, not at its cell.</summary>
    static Vector2? FindLock(DrawnObject key, Vector2 point)
    {
        var kind = key.Definition!;
        foreach (var cell in Board.Instance.LivingCells)
            if (cell.IsLockedKeyhole && !cell.Fogged && cell.FitsKeyhole(key)
                && Board.Instance.GetMetaCell(cell.m_xIndex, cell.m_yIndex, kind.WidthInTiles, kind.HeightInTiles) is { Center: var hole }
                && IsWithin(ReachOfLock, hole, point))
                return hole;
        return null;
    }

    /// <summary>Where there are enough for five, somebody may be laying them together: fewer merge only where he puts them himself.</summary>
    static bool IsWanted(DrawnObject thing, int partners) =>
        partners >= Gathered - 1 || !DrawnObject.DrawnObjectLists.TryGetValue(thing.Definition!, out var all) || all.Count < Gathered;

    static bool IsWithin(float reach, Vector2 center, Vector2 point)
    {
        var away = Vector2.Abs(Board.MapWorldToGrid(point) - Board.MapWorldToGrid(center));
        return MathF.Max(away.X, away.Y) <= 0.5f + reach;
    }

    /// <summary>Along one axis: where its middle comes to lie, and on which side the next place is near.</summary>
    static (int At, int Aside) Place(float finger, int size)
    {
        if (size % 2 == 1) finger -= 0.5f;
        int at = (int)MathF.Round(finger);
        float off = finger - at;
        return (at, off > 0.5f - Reach ? 1 : off < Reach - 0.5f ? -1 : 0);
    }

    static Vector2? FindMerge(DrawnObject thing, Vector2 point, int asideX, int asideY, DrawnObject? seen)
    {
        bool isNear = (asideX, asideY) != (0, 0) && !MergeRules.Here.NeedsOverlap;
        if (!isNear && !seen || PlaceAt(point) is { } under && MergesAt(under, thing)) return null;
        if (seen && FindMergeWith(seen!, thing, point) is { } meant) return meant;

        Vector2 right = Board.MapGridToWorld(1, 0) * asideX, up = Board.MapGridToWorld(0, 1) * asideY;
        if (isNear)
            foreach (var way in (ReadOnlySpan<Vector2>)[right, up, right + up])
                if (way != default && PlaceAt(point + way) is { Occupied: false } near && PartnersAt(near, thing) is > 0 and var partners && IsWanted(thing, partners)) return near.Center;
        return null;

        MetaCell? PlaceAt(Vector2 at) => Board.Instance.InBounds_WorldSpace(at, alsoCheckForNullInternalCells: true) ? Board.Instance.GetMetaCell_CenteredOn(at.X, at.Y, thing) : null;
    }
}
