using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// Which book shows a kind. The first member of its chain decides for all.
public static partial class Menu_ItemsDiscovered
{
    const int StarOfFind = 2;                           // from 0: as for the last goals of a camp

    public static MatchObjectDefinition? GetFirstChainDefinition(MatchObjectDefinition kind) => DiscoveryChain.DiscoveryChains.GetValueOrDefault(kind.EnglishChainName)?.Chain[0];

    public static bool ShouldDisplayInDiscovery(MatchObjectDefinition kind) => GetFirstChainDefinition(kind) is { itemType: not DiscoveryItemType.None };
    public static bool ShouldDisplayInIslandDiscovery(MatchObjectDefinition kind)
    {
        bool isThere = false;
        if (GetFirstChainDefinition(kind) is { } first) LookIntoIslandBook(first, ref isThere);
        return isThere;
    }

    static partial void LookIntoIslandBook(MatchObjectDefinition first, ref bool isThere);

    /// <summary>A family as the book of this place shows it: first where something is left to find, then what is whole, and at last what nobody has met.</summary>
    public static List<DiscoveryChain> ChainsOf(DiscoveryItemType type) =>
    [
        .. DiscoveryChain.DiscoveryChains.Values.Where(chain => type != DiscoveryItemType.None && chain.Chain[0] is { } first && first.itemType == type && BelongsHere(first))
            .OrderBy(static chain => chain.Chain.OfType<MatchObjectDefinition>().ToList() is var members && members.TrueForAll(IsFound) ? 1 : members.Exists(IsFound) ? 0 : 2),
    ];

    static bool BelongsHere(MatchObjectDefinition first) => Game.InAFestivalArea ? first.IsFestivalChain : Game.InAnEventArea ? first.IsEventChain : IsOfCamp(first);

    /// <summary>Brooklings of events are at home everywhere, their things are not.</summary>
    static bool IsOfCamp(MatchObjectDefinition first) =>
        !first.IsFestivalEventChainTag || first.itemType is DiscoveryItemType.Elf or DiscoveryItemType.EventElf or DiscoveryItemType.DemonElf;

    /// <summary>What is missing in the camp's book and can be merged is a goal, once the goals of the first months are done.</summary>
    public static IEnumerable<Goal> Finds() =>
        from chain in DiscoveryChain.DiscoveryChains.Values
        where chain.Chain[0] is { itemType: not DiscoveryItemType.None } first && IsOfCamp(first)
        from kind in chain.Chain.OfType<MatchObjectDefinition>().Skip(1)
        select new Goal
        {
            LevelID = Consts.LEVEL_HOME, LocalID = $"Find/{kind.PrefabName}", ChainID = GoalChainID.C, IsFind = true,
            GoalType = GameActionTypeID.Have, PrefabName = kind.PrefabName, textKey = "Goals/Text/Find", helpKey = "Goals/Help/CampMake",
            OverrideStarRewardIndex = StarOfFind,
        };

    /// <summary>As they were saved. A kind that no book shows any more keeps no gift back.</summary>
    public static void InitFromSavedStates()
    {
        NewDiscoveryList.Clear();
        NewIslandDiscoveryList.Clear();
        foreach (var kind in MatchObjectDefinition.Definitions.Values)
        {
            Restore(ref kind.m_discoveryState, ShouldDisplayInDiscovery(kind), NewDiscoveryList);
            Restore(ref kind.m_islandDiscoveryState, ShouldDisplayInIslandDiscovery(kind), NewIslandDiscoveryList);

            void Restore(ref DiscoveryItemStateID state, bool isShown, List<MatchObjectDefinition> waiting)
            {
                if (state != DiscoveryItemStateID.JustDiscoveredAndUnlockable) return;
                if (kind.HasChain && isShown) waiting.Add(kind);
                else state = DiscoveryItemStateID.Undiscovered;
            }
        }
        LoadNames();
        Changed?.Invoke();
    }
}
