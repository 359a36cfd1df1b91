namespace Nimbrook;

public sealed partial class Level
{
    const string ChallengeSuffix = "_Challenge";
    const int Rounds = 3;                           // of a challenge

    const float SecondsUntilRewards = 0.5f;         // what waits for this place

    int exitsAtEntry;

    /// <summary>A challenge has a map for each round: "Level_1_4_Round2". All of them are of one size. Without one it is played on that of its level.</summary>
    public static string GetLevelResourceName(string levelName)
    {
        string map = "Levels/" + BaseNameOf(levelName);
        if (!levelName.EndsWith(ChallengeSuffix, StringComparison.Ordinal) || !LevelDataManager.LevelData.TryGetValue(levelName, out var level)) return map;

        string round = $"{map}_Round{Math.Min(level.TimesWon, Rounds - 1) + 1}";
        return ShippedText.Has(round) ? round : map;
    }

    internal static string BaseNameOf(string levelName) => levelName.EndsWith(ChallengeSuffix, StringComparison.Ordinal) ? levelName[..^ChallengeSuffix.Length] : levelName;

    /// <summary>Builds the board from the save of the level, or from its map when there is none.</summary>
    /// <param name="neighbours">Is taken in place of the player's own.</param>
    public static async Task<Level> Load(string levelName, SaveData_Level? neighbours = null)
    {
        Game.Instance.DeleteCurrentLevel = false;
        if (!LevelDataManager.LevelData.TryGetValue(levelName, out var data)) throw new ArgumentException($"there is no level {levelName}");

        var level = new Level { ID = levelName, Data = data, exitsAtEntry = EarlierExits(data) };
        Game.Instance.SetLevel(level);

        var save = neighbours ?? Game.Instance.TakeEarlierSave() ?? await Tasks.Run(() => QmSaveLoad.LoadLevelData(levelName));
        SaveData_Level.CurrentLoadedData = save;
        try
        {
            var map = levelName == Consts.LEVEL_HOME ? await Game.Instance.HomeMap() : await MapData.Load(GetLevelResourceName(levelName));
            if (NeedsMigrationForPremiumLand(levelName, save)) MigrateCampForPremiumLand(save!, map);
            if (!await Board.Instance.LoadNewBoard(level, map)) throw new InvalidOperationException($"the board of {levelName} could not be built");

            level.TakeOver(save);
        }
        finally { SaveData_Level.DisposeLoadedData(); }
        level.LoadComplete = true;
        UnlockedAnyCamps |= data.IsAHomeArea;
        return level;
    }

    /// <summary>The program that starts where it was closed goes on with the visit, which has been counted.</summary>
    static int EarlierExits(LevelData data) =>
        LevelManager.Entering == data.LevelID ? data.TimesExitedWithoutEnd : Math.Max(0, data.TimesExitedWithoutEnd - 1);

    void TakeOver(SaveData_Level? save)
    {
        GoalManager.Instance.InitLevelGoals(Data!, save?.m_goals);
        ChallengeLevelController.Instance.Enter(Data!, save);
        if (save == null)
        {
            exitsAtEntry = 0;
            return;
        }

        Points = save.m_currentPoints;
        PlayerTime = save.m_playTimeData?.m_timeLeft ?? 0;
        RewardsSavedToFile = save.m_rewardsSavedToFile;
        LevelComplete = save.m_levelComplete;
        if (!LevelComplete) Win = LevelWin.Load(ID);        // he had stayed for the stars
        LeafPoints = save.curLeafPoints;
        if (save.m_enemyDirectorData != null) EnemyDirector.Instance.Alive()?.InitFromSaveData(save.m_enemyDirectorData);
        if (save.m_cameraData != null) CameraManager.Instance.InitFromSaveData(save.m_cameraData);
    }

    /// <summary>The game calls it when the HUD is ready, too.</summary>
    public void LoadComplete_StartPlaying()
    {
        m_state = LevelStateID.Playing;
        PlaceRecords.Prepare(DrawnObject.GuidMap.Count, Board.Instance.AllCells.Count);
        if (!ReloadIntoLevelAllowed) GoOnWithVictory();
        else if (!Data!.IsDemonIsland && Board.Instance.LivingCells.Count == 0) SetState(LevelStateID.Defeat);
        else
        {
            BringHomeItems_CheckForAndDrop().Forget();
            DelayInvoke.DelayDo(GoodsShipManager.Instance.ShowOnArrival, SecondsUntilRewards);
            DelayInvoke.DelayDo(TakeWhatWaitsHere, SecondsUntilRewards);
        }
    }
}
