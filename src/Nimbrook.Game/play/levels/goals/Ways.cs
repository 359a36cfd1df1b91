namespace Nimbrook;

/// <summary>What brings a goal or a task nearer now.</summary>
static partial class Ways
{
    /// <summary>What the player can use now to do it. Of what is to be made that is what it is merged from: one that stands there already helps nobody.</summary>
    public static DrawnObject? Find(string thing, CategoryID category, GameActionTypeID action = GameActionTypeID.None)
    {
        if (IsHealing(action))
            return Board.Instance.DeadCells.Exists(static cell => !cell.Fogged)
                ? Light().Alive() ?? Find("", CategoryID.ANY, GameActionTypeID.Match)
                : Board.Instance.FindMinFirstFogAreaInAHomeArea().Alive()?.m_drawnObject;
        if (action == GameActionTypeID.IslandClearFog) return NextMist().Alive()?.m_drawnObject;
        if (action == GameActionTypeID.DestroyFromNoHP) return DrawnObject.GetDefObject(thing)?.Find(static one => one is { InFog: false, Dead: false, m_metaCell: not null });     // nobody can drag it
        if (MatchObjectDefinition.GetDefinition(thing) is { } wanted) return action is GameActionTypeID.Create or GameActionTypeID.Have ? ToMake(wanted) : FirstOf([wanted, .. Before(wanted)]);

        if (category == CategoryID.NONE) category = CategoryID.ANY;
        if (category == CategoryID.ANY && PlaceOf(action) is not CategoryID.ANY and var place) return FindObj(DrawnObject.GetDrawnObjectsByCategoryID(place)).Alive() ?? NextMist().Alive()?.m_drawnObject;
        bool isAboutEggs = IsAboutEggs(action, category);
        if (action == GameActionTypeID.Create && category != CategoryID.ANY && SourceOf(OfCategory(category), mayBeUnderMist: !isAboutEggs).Alive() is { } gives) return gives;      // those that lie about do not count
        if (isAboutEggs) return null;

        var all = DrawnObject.DrawnObjectLists.Where(all => category == CategoryID.ANY || all.Key.HasCategory(category)).ToList();
        var kind = all.Find(all => IsGoodFor(action, all.Key, all.Value) && Free(all.Value) > 0).Value;
        if (kind == null && category != CategoryID.ANY && SourceOf(OfCategory(category)).Alive() is { } source) return source;
        return FindObj(kind ?? all.OrderByDescending(static all => Free(all.Value)).FirstOrDefault(static all => CanBeMerged(all.Key)).Value);
    }

    /// <summary>Any new ones. Only they lift the mist, so what lies under it is no way to them.</summary>
    internal static bool IsAboutEggs(GameActionTypeID action, CategoryID category) => Game.InHomeCampArea && action == GameActionTypeID.Create && category is CategoryID.Eggs or CategoryID.Dragons;

    public static bool IsHealing(GameActionTypeID action) => action is GameActionTypeID.HealLandCell or GameActionTypeID.HaveHealedLand or GameActionTypeID.HealAllLand;

    /// <summary>What such a task is done with, when it names nothing else.</summary>
    static CategoryID PlaceOf(GameActionTypeID action) => action switch
    {
        GameActionTypeID.IslandClearPile or GameActionTypeID.IslandDig => CategoryID.obstacle,
        GameActionTypeID.IslandUseMine => CategoryID.mine,
        GameActionTypeID.IslandBuild => CategoryID.building,
        GameActionTypeID.IslandUseMonument => CategoryID.castle,
        _ => CategoryID.ANY,
    };

    static Component_FogArea? NextMist() => Board.Instance.m_fogMap?.FogAreas.Values
        .Where(static area => area is { IsAnyPremiumType: false, m_inCompletionPhase: false })
        .MinBy(static area => area.m_fogGroup).Alive();

    /// <summary>Nothing that such a task is done with lies open: then it waits behind the next mist, if there is one.</summary>
    public static bool IsUnderMist(GameActionTypeID action) =>
        action == GameActionTypeID.IslandClearFog || PlaceOf(action) is not CategoryID.ANY and var place && !FindObj(DrawnObject.GetDrawnObjectsByCategoryID(place));

    /// <summary>What has to be made before the mist in its way can lift.</summary>
    public static MatchObjectDefinition? FirstFor(GameActionTypeID action) => IsUnderMist(action) ? NextMist().Alive()?.Key.WaitsFor : null;

    public static bool IsMistLeft => NextMist() != null;

    /// <summary>For land that sleeps.</summary>
    static DrawnObject? Light()
    {
        var orbs = OfCategory(CategoryID.LifeOrbs);
        return FirstOf(orbs).Alive() ?? SourceOf(orbs);
    }

    static List<MatchObjectDefinition> OfCategory(CategoryID category) => MatchObjectDefinition.CategoryObjects.GetValueOrDefault($"{category}") ?? [];

    /// <summary>One with which it can be done.</summary>
    static bool IsGoodFor(GameActionTypeID action, MatchObjectDefinition kind, List<DrawnObject> things) => action switch
    {
        GameActionTypeID.Match or GameActionTypeID.Score or GameActionTypeID.HealDeadLandWithMatch or GameActionTypeID.MatchOnDeadLand => Free(things) >= 3 && CanBeMerged(kind),
        GameActionTypeID.Match5Plus => Free(things) >= 5 && CanBeMerged(kind),
        GameActionTypeID.HarvestFrom => kind.HarvestLoot != null,
        GameActionTypeID.Activate => kind.TapBehavior != null,
        _ => true,
    };

    static bool CanBeMerged(MatchObjectDefinition kind) => MatchRecipe.MatchRecipes.ContainsKey(kind.PrefabName);

    static int Free(List<DrawnObject> things) => things.Count(IsFindable);

    /// <summary>They only have to be merged.</summary>
    internal static bool HasThree(MatchObjectDefinition kind) => DrawnObject.GetDefObject(kind.PrefabName) is { } things && Free(things) >= MergeRules.Here.LeastOf(kind);

    /// <summary>What is needed first for it: three that lie there, else what comes most surely. The words of a wish tell of it, and "Show me" leads to it.</summary>
    internal static MatchObjectDefinition? PartFor(MatchObjectDefinition wanted)
    {
        var parts = Before(wanted).ToList();
        return parts.Find(HasThree)
            ?? parts.Find(Sources.IsCertain)
            ?? parts.Find(static part => Sources.Tell(part) != null)
            ?? parts.Find(static part => Sources.TellWhereItWaits(part) != null);
    }

    /// <summary>Where that is bought, and for how many gems.</summary>
    internal static (ShopTab Tab, int Gems)? ShopFor(MatchObjectDefinition wanted) =>
        PartFor(wanted) is { } part && !HasThree(part) && Sources.GiverHere(part) == null ? Sources.ShopOf(part) : null;

    /// <summary>That part, or who gives it; else where any part comes from, or a beginning.</summary>
    static DrawnObject? ToMake(MatchObjectDefinition wanted)
    {
        if (Game.InDemonIsland) return ToBuild(wanted);

        var part = PartFor(wanted);
        if (part != null && HasThree(part)) return ClosestFirst(DrawnObject.GetDefObject(part.PrefabName)!.FindAll(IsFindable))[0];
        if (part != null && Sources.GiverHere(part) is { } giver) return FirstSeen(DrawnObject.GetDefObject(giver.PrefabName), static one => one is { InFog: false, Dead: false, m_metaCell: not null });

        var parts = Before(wanted).ToList();
        return SourceOf(parts).Alive() ?? FirstOf(parts.Where(static kind => !kind.HasCategory(CategoryID.Dragons))).Alive() ?? (parts.Count == 0 ? FirstOf([wanted]) : null);
    }

    /// <summary>From the one that has two others closest to it.</summary>
    internal static List<DrawnObject> ClosestFirst(List<DrawnObject> alike) =>
        alike.Select(one => alike.OrderBy(other => Vector2.DistanceSquared(one.Position2D, other.Position2D)).ToList()).MinBy(Reach)!;

    /// <summary>Of the three that begin such a list.</summary>
    internal static float Reach(List<DrawnObject> closestFirst) =>
        Vector2.Distance(closestFirst[0].Position2D, closestFirst[Math.Min(DrawnObject.EnoughPartners, closestFirst.Count - 1)].Position2D);

    /// <summary>What brings a building nearer most: its site, what merges into one, or the place where parts are found.</summary>
    static DrawnObject? ToBuild(MatchObjectDefinition wanted)
    {
        foreach (var kind in Before(wanted).Prepend(wanted))
        {
            var things = DrawnObject.GetDefObject(kind.PrefabName);
            if (kind != wanted && things != null && Free(things) > (CanBeMerged(kind) ? DrawnObject.EnoughPartners : 0)) return FindObj(things);
            var givers = DrawnObject.DrawnObjectLists.Where(all => Free(all.Value) > 0 && Sources.ShareOf([kind], all.Key) >= Sources.Often);
            if (givers.OrderByDescending(all => Sources.ShareOf([kind], all.Key)).Select(static all => all.Value).FirstOrDefault() is { } best) return FindObj(best);
        }
        return FirstOf(Before(wanted));
    }

    static DrawnObject? FirstOf(IEnumerable<MatchObjectDefinition> kinds) => kinds.Select(static kind => FindObj(DrawnObject.GetDefObject(kind.PrefabName))).FirstOrDefault(static found => found);

    internal static IEnumerable<MatchObjectDefinition> Before(MatchObjectDefinition? kind)
    {
        while (kind is { HasChain: true, ChainPosition: > 1 } && kind.ChainObj?.GetPreNotNullBegin(kind) is { } before) yield return kind = before;
    }

    /// <summary>Somebody who gives one of them, often if possible, then what sleeps and is worth waking, and at last what shows through the next mist: what can be done now comes first.</summary>
    static DrawnObject? SourceOf(List<MatchObjectDefinition> parts, bool mayBeUnderMist = true)
    {
        var onLand = DrawnObject.DrawnObjectLists.Where(all => parts.Contains(all.Key) || Sources.ShareOf(parts, all.Key) >= Sources.Sometimes).OrderByDescending(all => Sources.ShareOf(parts, all.Key))
            .SelectMany(static all => all.Value).Where(static thing => thing is { m_metaCell: not null, InFog: false }).ToList();
        if (onLand.Find(thing => !thing.Dead && Sources.ShareOf(parts, thing.Definition!) >= Sources.Often) is { } giver) return giver;
        if (onLand.Find(thing => thing.Dead && (parts.Contains(thing.Definition!) || Sources.ShareOf(parts, thing.Definition!) >= Sources.Often)) is { } asleep) return asleep;
        if (onLand.Where(thing => Sources.ShareOf(parts, thing.Definition!) >= Sources.Sometimes).MinBy(static thing => thing.Dead) is { } rarely) return rarely;

        return !mayBeUnderMist ? null : Board.Instance.FindMinFirstFogAreaInAHomeArea().Alive()?.Guess(kind => parts.Contains(kind) || Sources.ShareOf(parts, kind) >= Sources.Often);
    }

    public static DrawnObject? FindObj(List<DrawnObject>? things) => FirstSeen(things, IsFindable);

    /// <summary>If there is one that nothing hides.</summary>
    static DrawnObject? FirstSeen(List<DrawnObject>? things, Predicate<DrawnObject> isMeant)
    {
        var meant = things?.FindAll(isMeant) ?? [];
        return meant.Find(HiddenThings.IsSeen).Alive() ?? meant.FirstOrDefault();
    }

    static bool IsFindable(DrawnObject thing) => thing is { InFog: false, Dead: false }
        && (thing is Monster one ? one.CanBeClaimed : thing.m_metaCell is not null && (Game.InDemonIsland || thing.IsInADraggableState()));
}
