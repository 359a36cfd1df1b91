namespace Nimbrook;

// What others may know of the camp and the island without loading them.
public sealed partial class Level
{
    public SaveData_HomeStats? GetHomeStatsSaveDataObject()
    {
        if (!Data!.IsAHomeArea) { GuiManager.ErrorMessage("Trying to save Home Stats, but this isn't a home level."); return null; }

        var stats = Figures();
        stats.m_dragonPower = DrawnObject.TotalDragonPower;
        (stats.m_bestDragon1, stats.m_bestDragon2, stats.m_bestDragon3) = Monster.GetBestDragons();
        return Data.HomeStats = stats;
    }

    public SaveData_HomeStats? GetIslandStatsSaveDataObject() => Data!.IsDemonIsland ? Data.HomeStats = Figures() : null;

    SaveData_HomeStats Figures()
    {
        var stats = new SaveData_HomeStats { m_runningScore = Points, m_starsEarned = Data!.GoalsCompleteInAllChains };
        Board.Instance.SetLandHealthStats(out stats.m_unhealedLand, out stats.m_healedLand, out stats.m_fogTilesLeft);
        return stats;
    }

    /// <summary>For those who ask while the player is away.</summary>
    public void NoteFigures()
    {
        Features.Run(static feature => feature.NoteFigures);
        LocalDB.UpdateHomeDataBeforeEnterLevel(
            DrawnObject.TotalDragonPower, Points, TryGetCampHealLand(), XUtils.Tools.GetMapCoinValue(), FreeAreas,
            Board.Instance.m_fogMap?.GetLeafMapUnlockedCellCount ?? 0, LevelDataManager.TotalStarsEarned, XUtils.Tools.GetMapHornValue());
    }

    /// <summary>Of the land under the mist, without what was bought.</summary>
    public int FreeAreas => Data!.FogGoals.Values.Count(IsFreeAndComplete);

    static bool IsFreeAndComplete(Goal goal) => goal.Complete && !GoalManager.IsAboutRichLand(goal.GoalType);

    /// <summary>As it is now, or as the player left it.</summary>
    public static int TryGetCampHighScore() => Game.CurrentLevelID == Consts.LEVEL_HOME && !Game.Visiting ? Game.Instance.CurrentLevel!.Points
        : LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_HOME, out var camp) ? camp.HomeStats?.m_runningScore ?? 0
        : 0;
    public static int TryGetCampHealLand() => HealedLand(Consts.LEVEL_HOME);
    public static int TryGetIslandHealLand() => HealedLand(Consts.LEVEL_ISLAND);

    static int HealedLand(string id) =>
        Game.CurrentLevelID == id && !Game.Visiting ? Board.Instance.LivingCells.Count : LevelDataManager.LevelData.TryGetValue(id, out var place) ? place.HomeStats?.m_healedLand ?? 0 : 0;
}
