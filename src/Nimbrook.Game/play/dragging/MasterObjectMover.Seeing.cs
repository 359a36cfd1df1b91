namespace Nimbrook;

// Things stand up from their cells and hide those behind them. A finger points at what it sees: dropped on the picture of its like, a thing merges with that.
public sealed partial class MasterObjectMover
{
    const float MiddleOfCell = 0.15f;                   // of a cell, to each side: who aims there means the land behind the picture

    static readonly List<Outline> picturesThere = [];

    /// <summary>What lies on the land and is seen under the finger. Neither what it holds nor who walks by.</summary>
    static DrawnObject? SeenBelow(DrawnObject held, Vector2 point)
    {
        var finger = InputManager.MouseFingerPositionWorldSpace;
        picturesThere.Clear();
        Outline.AllAt(finger, picturesThere);
        foreach (var picture in picturesThere)
            if (picture.Node.Get<DrawnObject>() is { m_metaCell: not null } one && one != held && picture.ShowsAt(finger)) return IsAimedBehind(one, held, point) ? null : one;
        return null;
    }

    static bool IsAimedBehind(DrawnObject picture, DrawnObject held, Vector2 point) =>
        Board.Instance.InBounds_WorldSpace(point, alsoCheckForNullInternalCells: true)
        && Board.Instance.GetMetaCell_CenteredOn(point.X, point.Y, held) is { Center: var middle } free && free.CanBeOccupiedBy(held)
        && IsWithin(MiddleOfCell - 0.5f, middle, point) && Vector2.Distance(middle, point) < Vector2.Distance(new(picture.DrawnCenter.X, picture.DrawnCenter.Y), point);

    /// <summary>On the Far Shore: the cell of a building that has a use for it.</summary>
    static Vector2? FindTaker(DrawnObject thing, DrawnObject seen, Vector2 point) =>
        thing.IsWantedBy(seen) ? seen.m_metaCell!.Cells.MinBy(cell => Vector2.DistanceSquared(cell.Center, point))!.Center : null;

    /// <summary>Upon it or, where things also merge side by side, on the nearest free place beside it.</summary>
    static Vector2? FindMergeWith(DrawnObject seen, DrawnObject thing, Vector2 point)
    {
        if (seen.m_metaCell is not { } there || !thing.MayMergeWith(seen)) return null;
        if (there.VerifySizesMatch(thing, showErrorOnMismatch: false) && MergesAt(there, thing)) return there.Center;

        return MergeRules.Here.NeedsOverlap ? null
            : PlacesBeside(there, thing.Definition!).OrderBy(place => Vector2.DistanceSquared(place.Center, point)).FirstOrDefault(place => !place.Occupied && MergesAt(place, thing))?.Center;
    }

    static bool MergesAt(MetaCell place, DrawnObject thing) => PartnersAt(place, thing) > 0;

    /// <summary>0 where it would not merge.</summary>
    static int PartnersAt(MetaCell place, DrawnObject thing) =>
        (place.CanBeOccupiedBy(thing) || place.CanBeOverlapOccupiedBy(thing)) && MergeGroup.At(place, thing) is { EnoughMatchPartners: true, Others.Length: var partners } ? partners : 0;

    static IEnumerable<MetaCell> PlacesBeside(MetaCell there, MatchObjectDefinition kind)
    {
        int width = kind.WidthInTiles, height = kind.HeightInTiles;
        foreach (var (x, y) in ((int, int)[])[(-width, 0), (there.m_widthInCells, 0), (0, -height), (0, there.m_heightInCells)])
            if (Board.Instance.GetMetaCell(there.m_xCellIndexLowerLeft + x, there.m_yCellIndexLowerLeft + y, width, height) is { } place) yield return place;
    }
}
