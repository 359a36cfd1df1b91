namespace Nimbrook;

/// <summary>One move that merges three of a kind, or brings two of them so near that the third can follow.</summary>
public sealed record MergeMove(DrawnObject Thing, Cell Target, List<DrawnObject> Partners)
{
    static readonly Stack<Cell?> toVisit = [];
    static readonly List<DrawnObject> partners = [];

    /// <summary>The shortest one. Null when nothing of this kind can be brought together.</summary>
    public static MergeMove? ToMerge(string kind)
    {
        if (DrawnObject.GetDefObject(kind) is not { Count: > DrawnObject.EnoughPartners } all) return null;

        MergeMove? shortest = null;
        foreach (var other in all)
            foreach (var target in FreeBeside(other))
                if (PartnersAt(target, all[0]).Count >= DrawnObject.EnoughPartners)       // as nearly nowhere
                    foreach (var thing in all)
                        if (Between(thing.m_metaCell?.Anchor, target, kind) is { } move && (shortest == null || move.Length < shortest.Length)) shortest = move;
        return shortest ?? ToPair(all);
    }

    /// <summary>Whether any number of moves could merge the kind, if others made room. Some of its things may lie where none can be moved.</summary>
    public static bool IsPossible(string kind)
    {
        if (DrawnObject.GetDefObject(kind) is not { Count: > DrawnObject.EnoughPartners } all || all.FindAll(CanMove) is not { Count: > 0 and var free } movable) return false;

        return free > DrawnObject.EnoughPartners || Board.Instance.LivingCells.Exists(cell => !cell.Fogged && free + PartnersAt(cell, movable[0]).Count(static one => !CanMove(one)) > DrawnObject.EnoughPartners);
    }

    /// <summary>Null when this move does not merge the kind.</summary>
    public static MergeMove? Between(Cell? from, Cell? to, string kind) =>
        from != null && from.Occupant is { } thing && thing.GetPrefabName == kind && CanMove(thing) && to is { EmptyAndAlive: true, Fogged: false }
        && PartnersAt(to, thing, without: thing) is { Count: >= DrawnObject.EnoughPartners } found ? new(thing, to, [.. found]) : null;

    /// <summary>To one that cannot be moved itself, if there is one.</summary>
    static MergeMove? ToPair(List<DrawnObject> all)
    {
        var stays = all.Find(static one => !CanMove(one)).Alive() ?? all[0];
        return all.Where(one => one != stays && CanMove(one)).SelectMany(one => FreeBeside(stays).Select(target => new MergeMove(one, target, [stays]))).MinBy(static move => move.Length);
    }

    float Length => Vector2.Distance(Thing.Position2D, Target.Center);

    static bool CanMove(DrawnObject thing) => !thing.Dead && thing.IsInADraggableState();

    static IEnumerable<Cell> FreeBeside(DrawnObject thing) =>
        thing.m_metaCell is { Anchor: var place } ? new[] { place.m_left, place.m_right, place.m_up, place.m_down }.OfType<Cell>().Where(static cell => cell is { EmptyAndAlive: true, Fogged: false }) : [];

    /// <summary>All that would merge with a thing at a place: connected to it, from one to the next. The list is good until the next call.</summary>
    static List<DrawnObject> PartnersAt(Cell target, DrawnObject thing, DrawnObject? without = null)
    {
        PushNeighboursOf(target);
        return Connected(thing, target.m_board.NextVisit(), without);
    }

    /// <summary>All that would merge with a thing at a place to which it is pushed.</summary>
    public static DrawnObject[] PartnersAt(MetaCell place, DrawnObject thing, DrawnObject? pusher)
    {
        int visit = place.Anchor.m_board.NextVisit();
        foreach (var cell in place.Cells) PushNeighboursOf(cell);
        foreach (var cell in place.Cells) cell.Visited = visit;
        return [.. Connected(thing, visit, without: pusher, pusher).Distinct()];
    }

    /// <param name="inItsPlace">Lies by then where the thing lies now.</param>
    static List<DrawnObject> Connected(DrawnObject thing, int visit, DrawnObject? without, DrawnObject? inItsPlace = null)
    {
        partners.Clear();
        while (toVisit.TryPop(out var cell))
        {
            if (cell == null || cell.Visited == visit) continue;

            cell.Visited = visit;
            var other = cell.Occupant == without ? null : inItsPlace && cell.Occupant == thing ? inItsPlace : cell.Occupant;
            if (cell.Fogged || other == null || !thing.IsPartner(other)) continue;

            partners.Add(other);
            PushNeighboursOf(cell);
        }
        return partners;
    }

    static void PushNeighboursOf(Cell cell)
    {
        toVisit.Push(cell.m_left);
        toVisit.Push(cell.m_right);
        toVisit.Push(cell.m_up);
        toVisit.Push(cell.m_down);
    }
}
