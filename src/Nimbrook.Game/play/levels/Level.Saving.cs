namespace Nimbrook;

public sealed partial class Level
{
    public SaveData_Level GetSaveDataObject() => new()
    {
        m_currentPoints = Points,
        m_boardData = Board.Instance.GetSaveDataObject(),
        m_drawnObjectsData = DrawnObject.GetSaveDataForAllDrawnObjects(),
        m_cameraData = CameraManager.Instance.GetSaveDataObject(),
        m_goals = GoalManager.Instance.GetSaveDataObjects(Data!),
        m_playTimeData = new() { m_timeLeft = PlayerTime },
        m_enemyDirectorData = Data!.EnemyScenario == null ? null : EnemyDirector.Instance.Alive()?.GetSaveDataObject(),
        m_rewardsSavedToFile = RewardsSavedToFile,
        m_mapVersion = Data!.MapVersion,
        m_levelComplete = LevelComplete,
        m_timeRemaining = ChallengeLevelController.IsCounting ? ChallengeLevelController.Instance.TimeLeftInSeconds : 0,
        m_numTimePurchases = ChallengeLevelController.IsCounting ? ChallengeLevelController.Instance.NumPurchasesMade : 0,
        curLeafPoints = LeafPoints,
    };

    /// <summary>It is over and its record was deleted: nothing writes it again.</summary>
    internal bool IsDeleted;

    /// <summary>Counts one stay once, however often it is saved.</summary>
    public void CountExit() => Data!.TimesExitedWithoutEnd = exitsAtEntry + 1;

    /// <summary>Energy, for whoever leaves now.</summary>
    public int CostOfWayBack => Data!.EnergyCost > 0 ? LevelManager.GetFreshCost(Data, exitsAtEntry + 1) : 0;

    public static bool LevelSaveFileExists(string levelId) => QmSaveLoad.HasGameData(levelId);

    /// <summary>For a save that does not fit today's map.</summary>
    public static void DeleteSaveFileAndBackup(string levelId)
    {
        LevelWin.Settle(levelId);
        QmSaveLoad.ClearLevelData(levelId);
    }

    /// <summary>Whether the level can be gone on with: it was saved, and on today's map.</summary>
    public static bool IsSaveFileMapVersionCurrent(string levelId) =>
        LevelSaveFileExists(levelId) && LevelDataManager.LevelData.TryGetValue(levelId, out var level) && QmSaveLoad.LoadLevelVersion(levelId).version == level.MapVersion;
}
