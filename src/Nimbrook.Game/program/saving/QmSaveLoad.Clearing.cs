namespace Nimbrook;

// Deleting records. Nobody is asked.
public static partial class QmSaveLoad
{
    static readonly string[] ofTheGame =
    [
        PLAYER, TUTORIAL, OBJECT_STATES, METRICS, SETTINGS, EGG_BANK, PURCHASE_HISTORY, HOME_STATS, BRING_HOME, DRAGON_BOOK, Activity_BattlePass, CompetitionSeason,
        HOME_REWARD_LIST, EventLevelScoreFileName, FestivalLevelScoreFileName,
    ];

    public static void ClearTutorialData() => LocalSaveManager.DeleteKey(TUTORIAL);
    public static void ClearBringHomeData() => LocalSaveManager.DeleteKey(BRING_HOME);

    /// <summary>What the player achieved there stays.</summary>
    public static void ClearLevelData(string levelId) => LocalSaveManager.DeleteKey(GetLevelFileName(levelId));

    /// <summary>Only for testers: all that was played, but for the camp itself.</summary>
    public static void ClearAllCache()
    {
        if (DebugSetting.Instance is not { DebugGuideFlag: true }) return;

        using (App.Settings.Transaction())
        {
            foreach (string key in ofTheGame) LocalSaveManager.DeleteKey(key);
            foreach (var level in LevelDataManager.LevelData.Values)
            {
                if (level.LevelID == Consts.LEVEL_HOME) continue;

                ClearLevelData(level.LevelID);
                LocalSaveManager.DeleteKey(GetLevelStatsFileName(level.LevelID));
            }
        }
    }
}
