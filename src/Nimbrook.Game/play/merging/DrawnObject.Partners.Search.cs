namespace Nimbrook;

// Partners are all of its kind that are connected to its place, from one to the next.
public partial class DrawnObject
{
    static readonly Stack<Cell> toVisit = [];

    bool awaitsLike;                                    // one that would merge with it is still on its way to the place beside it

    void CheckForMatchPartners_CellBased()
    {
        var rules = MergeRules.Here;
        if (ChainReactionDepth > 0 && !rules.AllowsChains || !MayHavePartners || (m_targetMetaCell ?? m_metaCell) is not { } start) return;

        standsFor = KindUnder(start);
        if (ChainReactionDepth <= 0 && rules.NeedsOverlap && !LiesOnlyOverPartners(start)) return;

        if (IsSoulEgg && standsFor == null) StandInForNeighbours(start);
        else ClaimAllConnectedTo(start);
    }

    MatchObjectDefinition? KindUnder(MetaCell place) => place.Anchor.m_occupant is { } under && !ReferenceEquals(under, this) && CanStandFor(under) ? under.Definition : null;

    /// <summary>A soul egg that comes to lie beside two eggs of a kind is the third.</summary>
    void StandInForNeighbours(MetaCell start)
    {
        foreach (var kind in DrawnObjectLists.Keys.Where(static kind => kind is { IsSoulEgg: false, MatchRecipe: not null } && kind.HasCategory(CategoryID.Eggs)).ToArray())
        {
            standsFor = kind;
            ClaimAllConnectedTo(start);
            if (MatchPartners is { Count: >= EnoughPartners }) return;

            ClearMatchPartners();
        }
    }

    /// <summary>Whether it would merge on other cells. Claims those that it would merge with.</summary>
    public bool CheckForEnoughMatchPartnersWithRespectToCell(MetaCell place)
    {
        ClearMatchPartners();
        standsFor = KindUnder(place);
        ClaimAllConnectedTo(place);
        if (EnoughMatchPartners(needTip: false)) return true;

        ClearMatchPartners();
        return false;
    }

    /// <summary>Three of a kind are needed, unless others may join.</summary>
    bool MayHavePartners => IsSoulEgg
        || HasCategory(CategoryID.Eggs)
        || Definition!.MatchRecipe is { HasInputCategory: true }
        || DrawnObjectLists.TryGetValue(Definition, out var all) && all.Count + (ReferenceEquals(Definition, OriginalDefinition) ? 0 : 1) > EnoughPartners;

    bool LiesOnlyOverPartners(MetaCell place) => place.GetOccupants()?.TrueForAll(one => !ReferenceEquals(one, this) && IsPartner(one)) == true;

    internal bool IsPartner(DrawnObject other)
    {
        if (other.Definition is not { } kind) return false;
        if (IsSoulEgg) return ReferenceEquals(kind, standsFor);

        return kind.MatchRecipe != null && (ReferenceEquals(kind, Definition) || IsValidInputCategoryMatch(other));
    }

    /// <summary>It lies beside its like, and one of the two is not there yet.</summary>
    bool WaitsForBuilding(MetaCell start)
    {
        bool waits = false;
        VisitNeighboursOf(start);
        while (toVisit.TryPop(out var cell)) waits |= cell is { Fogged: false, m_occupant: { } other } && !ReferenceEquals(other, this) && IsPartner(other) && (Unbuilt || other.Unbuilt);
        return waits;
    }

    void ClaimAllConnectedTo(MetaCell start)
    {
        int visit = start.Anchor.m_board.NextVisit();
        VisitNeighboursOf(start);
        while (toVisit.TryPop(out var cell))
        {
            if (cell.Visited == visit) continue;

            cell.Visited = visit;
            if (cell.m_occupant is not { m_metaCell: { } place } other || cell.Fogged || !IsPartner(other)) continue;
            if (!other.TryClaimForMatch(this))
            {
                awaitsLike |= other is { Selected: false, MatchState: MatchStateID.JumpToCell or MatchStateID.SwoopingToCell };
                continue;
            }

            (MatchPartners ??= []).Add(other);
            foreach (var taken in place.Cells) taken.Visited = visit;
            VisitNeighboursOf(place);
        }
        ClaimThirdEgg(start);
    }

    /// <summary>Of two eggs and a soul egg, the last to come may be any.</summary>
    void ClaimThirdEgg(MetaCell start)
    {
        if (IsSoulEgg || !HasCategory(CategoryID.Eggs) || MatchPartners is { Count: >= EnoughPartners }) return;

        DrawnObject? third = null;
        VisitNeighboursOf(start);
        if (MatchPartners is [{ m_metaCell: { } besideIt }]) VisitNeighboursOf(besideIt);
        while (toVisit.TryPop(out var cell))
        {
            if (cell.Fogged || cell.m_occupant is not { m_metaCell: { } place } other) continue;

            if (third == null)
            {
                if (!other.IsSoulEgg || !other.TryClaimForMatch(this)) continue;
                third = other;
                VisitNeighboursOf(place);
            }
            else if (MatchPartners == null && IsPartner(other) && other.TryClaimForMatch(this)) MatchPartners = [other];
        }
        if (third != null) (MatchPartners ??= []).Add(third);
    }

    /// <summary>Left, right, below, above, cell after cell. The first comes to lie on top.</summary>
    static void VisitNeighboursOf(MetaCell place)
    {
        for (int i = place.Cells.Length - 1; i >= 0; i--)
        {
            var cell = place.Cells[i];
            int x = i / place.m_heightInCells, y = i % place.m_heightInCells;
            if (y == place.m_heightInCells - 1) Visit(cell.m_up);
            if (y == 0) Visit(cell.m_down);
            if (x == place.m_widthInCells - 1) Visit(cell.m_right);
            if (x == 0) Visit(cell.m_left);
        }

        static void Visit(Cell? cell)
        {
            if (cell != null) toVisit.Push(cell);
        }
    }
}
