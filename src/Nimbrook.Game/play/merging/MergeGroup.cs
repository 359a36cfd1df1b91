namespace Nimbrook;

/// <summary>
/// Who merges with a thing at a place, and as what. Whoever claims partners, shows what would happen, makes way or gives a hint asks here. Asking changes nothing.
/// </summary>
/// <param name="Kind">What all of them are there: a joker is what it is laid on.</param>
/// <param name="Others">All that are connected to the place, from one to the next, also when they are too few.</param>
/// <param name="IsOneComing">One more is still on its way to a cell there.</param>
public readonly partial record struct MergeGroup(MatchObjectDefinition? Kind, DrawnObject[] Others, bool IsOneComing = false)
{
    static readonly MergeGroup none = new(null, []);
    static readonly List<DrawnObject> found = [], wishEggs = [];

    public bool EnoughMatchPartners => Kind?.MatchRecipe != null && Others.Length + 1 >= MergeRules.Here.LeastOf(Kind);

    /// <param name="pusher">Comes to lie where the thing lies now.</param>
    /// <param name="isOnTop">As if it lay on top of one of them, where that is needed.</param>
    public static MergeGroup At(MetaCell place, DrawnObject thing, DrawnObject? pusher = null, bool isOnTop = false)
    {
        if (!MayLead(thing)) return none;

        bool mustLieOver = MergeRules.Here.NeedsOverlap && thing.ChainReactionDepth == 0 && !isOnTop;
        var kind = KindAt(place, thing);
        if (mustLieOver && !LiesOver(place, thing)) return none;

        var group = kind == null ? none : Connected(place, kind, thing, pusher);
        if (group.EnoughMatchPartners) return group;
        if (thing.IsSoulEgg) return mustLieOver ? group : AsEggBeside(place, thing, pusher, group);

        return kind!.HasCategory(CategoryID.Eggs) ? WithWishEgg(place, thing, pusher, group) : group;
    }

    /// <summary>With one more of a kind that comes from elsewhere.</summary>
    public static MergeGroup At(Cell place, MatchObjectDefinition kind) => Connected(new(place), kind, null, null);

    static bool MayLead(DrawnObject thing) =>
        thing is { Definition: { } kind, IsWhole: true }
        && (kind.MatchRecipe != null || thing.IsJoker)
        && (thing.ChainReactionDepth == 0 || MergeRules.Here.AllowsChains)
        && (IDeck.Open is not { } deck || deck.Unloaded == thing);

    /// <summary>Null for a wish egg that lies over none: it may be any that lies beside it.</summary>
    static MatchObjectDefinition? KindAt(MetaCell place, DrawnObject thing) =>
        place.Anchor.m_occupant is { } below && below != thing && thing.CanStandFor(below) ? below.Definition : thing.IsSoulEgg ? null : thing.Definition;

    static bool LiesOver(MetaCell place, DrawnObject thing)
    {
        bool isOver = false;
        foreach (var cell in place.Cells)
        {
            if (cell.m_occupant is not { } below) continue;
            if (below == thing || !thing.MayMergeWith(below)) return false;

            isOver = true;
        }
        return isOver;
    }

    /// <summary>A wish egg that finds too few where it lies is whichever egg beside it finds the most.</summary>
    static MergeGroup AsEggBeside(MetaCell place, DrawnObject wishEgg, DrawnObject? pusher, MergeGroup whereItLies)
    {
        var largest = none;
        foreach (var cell in place.Beside)
            if (cell is { Fogged: false, m_occupant: { IsSoulEgg: false } egg } && wishEgg.CanStandFor(egg)
                && Connected(place, egg.Definition!, wishEgg, pusher) is var group && group.Others.Length > largest.Others.Length) largest = group;
        return largest.Others.Length >= DrawnObject.EnoughPartners ? largest : whereItLies;
    }

    /// <summary>Where eggs alone are too few, one wish egg is what is missing.</summary>
    static MergeGroup WithWishEgg(MetaCell place, DrawnObject egg, DrawnObject? pusher, MergeGroup largest)
    {
        foreach (var wishEgg in wishEggs.ToArray())
            if (Connected(place, egg.Definition!, egg, pusher, wishEgg) is var group && group.Others.Length > largest.Others.Length) largest = group;
        return largest;
    }

    static MergeGroup Connected(MetaCell place, MatchObjectDefinition kind, DrawnObject? thing, DrawnObject? pusher, DrawnObject? wishEgg = null)
    {
        int visit = place.Anchor.m_board.NextVisit();
        bool isOneComing = false;
        found.Clear();
        wishEggs.Clear();
        Visit(place);
        return new(kind, found.ToArray(), isOneComing);

        void Visit(MetaCell around)
        {
            foreach (var cell in around.Cells)
            {
                Look(cell.m_left);
                Look(cell.m_right);
                Look(cell.m_down);
                Look(cell.m_up);
            }
        }

        void Look(Cell? cell)
        {
            if (cell == null || cell.Visited == visit) return;

            cell.Visited = visit;
            var (one, its) = LyingOn(cell);
            if (one == null || its == null || cell.Fogged) return;
            if (one.IsSoulEgg && one != wishEgg) wishEggs.Add(one);
            if (one != wishEgg && !kind.MergesWith(one)) return;
            if (one != pusher && !one.MayBeClaimedBy(thing))
            {
                isOneComing |= one is { Selected: false, MatchState: MatchStateID.JumpToCell or MatchStateID.SwoopingToCell };
                return;
            }

            found.Add(one);
            foreach (var taken in its.Cells) taken.Visited = visit;
            Visit(its);
        }

        // As it will be: the thing has left its cells, and who pushes it has taken them.
        (DrawnObject? One, MetaCell? Its) LyingOn(Cell cell) =>
            cell.m_occupant is not { } one || one == pusher ? default
            : one != thing ? (one, one.m_metaCell)
            : (pusher, thing.m_metaCell);
    }
}
