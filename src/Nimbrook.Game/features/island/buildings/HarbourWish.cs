using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>Whoever has begun to build on the Far Shore has its greatest house among the wishes of his camp.</summary>
static class HarbourWish
{
    const string HarbourHall = "DI_A_StormPort_7", LocalID = "HarbourHall";
    const int Star = 2;                                 // from 0: as for the last goals of a camp

    static MatchObjectDefinition Hall => MatchObjectDefinition.Definitions[HarbourHall]!;

    static int Steps => Hall.ChainObj!.Chain.Count(static house => house is { IsKnownOnIsland: true } && house.ChainPosition <= Hall.ChainPosition);

    /// <summary>It has as many steps as its chain.</summary>
    public static IEnumerable<Goal> Goals() =>
    [
        new()
        {
            LevelID = Consts.LEVEL_HOME, LocalID = LocalID, ChainID = GoalChainID.B, IsFind = true,
            GoalType = GameActionTypeID.IslandBuild, PrefabName = HarbourHall, TimesToComplete = Hall.ChainPosition, textKey = "Goals/Text/Find", OverrideStarRewardIndex = Star,
            Errand = new("Level/FarShore", static () => DemonIslandManager.Instance.CanCrossOver && Steps > 0, DemonIslandManager.Instance.CrossOver),
        },
    ];

    /// <summary>Back at home one sees how far it has come.</summary>
    public static void Look()
    {
        if (Game.InHomeCampArea && !Game.Visiting) DrawnObject.CurrentLevel!.Data!.AllGoalsIDMap[LocalID].SetSatisfactionCount(Steps);
    }
}
