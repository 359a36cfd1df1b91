namespace Nimbrook;

public static partial class QmSaveLoad
{
    /// <summary>Only for testers: all that was played, but for the camp itself. Nobody is asked.</summary>
    public static void ClearAllCache()
    {
        if (DebugSetting.Instance is not { DebugGuideFlag: true }) return;

        App.Settings.Transaction(() =>
        {
            foreach (var record in Records)
                if (record.GoesWithGame) LocalSaveManager.DeleteKey(record.Key);
            foreach (var level in LevelDataManager.LevelData.Values)
            {
                if (level.LevelID == Consts.LEVEL_HOME) continue;

                ClearLevelData(level.LevelID);
                LocalSaveManager.DeleteKey(GetLevelStatsFileName(level.LevelID));
            }
        });
    }
}
