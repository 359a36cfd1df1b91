using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>The camp wishes for the greatest house of the Far Shore: until it stands for whoever goes there, for some days for others.</summary>
static class HarbourWish
{
    const string HarbourHall = "DI_A_StormPort_7", LocalID = "HarbourHall";
    const int Star = 2;                                 // from 0: as for the last goals of a camp
    const int DaysOfInterest = 14;                      // since the last visit
    const float LongWay = 1;                            // evenings: other wishes have their turn, too

    static MatchObjectDefinition Hall => MatchObjectDefinition.Definitions[HarbourHall]!;

    /// <summary>It has as many steps as its chain.</summary>
    public static IEnumerable<Goal> Goals() =>
    [
        new()
        {
            LevelID = Consts.LEVEL_HOME, LocalID = LocalID, ChainID = GoalChainID.B, GoalType = GameActionTypeID.IslandBuild, PrefabName = HarbourHall, TimesToComplete = Hall.ChainPosition,
            textKey = "Goals/Text/Find", OverrideStarRewardIndex = Star, Errand = new("Level/FarShore", Evenings, DemonIslandManager.Instance.CrossOver),
        },
    ];

    static int Steps => Hall.ChainObj!.Chain.Count(static house => house is { IsKnownOnIsland: true } && house.ChainPosition <= Hall.ChainPosition);

    static float Evenings() => !DemonIslandManager.Instance.CanCrossOver || Steps == 0 ? float.PositiveInfinity : LocalDB.DaysSinceIsland <= DaysOfInterest ? 0 : LongWay;

    /// <summary>Back at home one sees how far it has come.</summary>
    public static void Look()
    {
        if (Game.InHomeCampArea && !Game.Visiting) DrawnObject.CurrentLevel!.Data!.AllGoalsIDMap[LocalID].SetSatisfactionCount(Steps);
    }
}
