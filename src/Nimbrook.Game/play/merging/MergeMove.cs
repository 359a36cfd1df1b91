namespace Nimbrook;

/// <summary>One move that merges three of a kind, or brings two of them so near that the third can follow.</summary>
public sealed record MergeMove(DrawnObject Thing, Cell Target, List<DrawnObject> Partners)
{
    /// <summary>The shortest one. Null when nothing of this kind can be brought together.</summary>
    public static MergeMove? ToMerge(string kind)
    {
        if (DrawnObject.GetDefObject(kind) is not { Count: > DrawnObject.EnoughPartners } all) return null;

        MergeMove? shortest = null;
        foreach (var other in all)
            foreach (var target in PlacesAt(other))
                if (MergeGroup.At(target, other.Definition!).EnoughMatchPartners)
                    foreach (var thing in all)
                        if (Between(thing.m_metaCell?.Anchor, target, kind) is { } move && (shortest == null || move.Length < shortest.Length)) shortest = move;
        return shortest ?? ToPair(all);
    }

    /// <summary>Whether any number of moves could merge the kind, if others made room. Some of its things may lie where none can be moved.</summary>
    public static bool IsPossible(string kind)
    {
        if (DrawnObject.GetDefObject(kind) is not { Count: > DrawnObject.EnoughPartners } all || all.Count(CanMove) is not (> 0 and var free)) return false;

        return free > DrawnObject.EnoughPartners
            || Board.Instance.LivingCells.Exists(cell => !cell.Fogged && free + MergeGroup.At(cell, all[0].Definition!).Others.Count(static one => !CanMove(one)) > DrawnObject.EnoughPartners);
    }

    /// <summary>Null when this move does not merge the kind. A wish egg is only spent by the player himself.</summary>
    public static MergeMove? Between(Cell? from, Cell? to, string kind) =>
        from is { Occupant: { } thing } && thing.GetPrefabName == kind && CanMove(thing)
        && to is { Fogged: false } && (to.CanBeOccupiedBy(thing) || to.CanBeOverlapOccupiedBy(thing))
        && MergeGroup.At(new(to), thing) is { EnoughMatchPartners: true, Others: var others } && !Array.Exists(others, static one => one.IsSoulEgg) ? new(thing, to, [.. others]) : null;

    /// <summary>To one that cannot be moved itself, if there is one.</summary>
    static MergeMove? ToPair(List<DrawnObject> all)
    {
        var stays = all.Find(static one => !CanMove(one)).Alive() ?? all[0];
        return all.Where(one => one != stays && CanMove(one)).SelectMany(one => FreeBeside(stays).Select(target => new MergeMove(one, target, [stays]))).MinBy(static move => move.Length);
    }

    float Length => Vector2.Distance(Thing.Position2D, Target.Center);

    static bool CanMove(DrawnObject thing) => !thing.Dead && thing.IsInADraggableState();

    /// <summary>Upon it, where things merge only so.</summary>
    static IEnumerable<Cell> PlacesAt(DrawnObject thing) => !MergeRules.Here.NeedsOverlap ? FreeBeside(thing) : thing.m_metaCell is { } place ? [place.Anchor] : [];

    static IEnumerable<Cell> FreeBeside(DrawnObject thing) => thing.m_metaCell?.Beside.Where(static cell => cell is { EmptyAndAlive: true, Fogged: false }) ?? [];
}
