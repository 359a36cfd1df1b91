namespace Nimbrook;

public sealed partial class Game
{
    public const string LevelScene = "Assets/Scene/Scenes/Scene_Level";
    const float SecondsAfterPanels = 0.3f, SecondsBeforeScene = 0.1f, PlaceProgress = 0.2f;
    const float LongestDrawing = 90;                    // of what the player's things look like

    bool isChangingPlace;
    string? nextRequest;                            // asked for while a place was loading
    int failedHomes;
    SaveData_Level? earlierSave;                    // of a home whose last one leads to nothing

    /// <summary>Leaves this place and enters another. While one is loading, the last request waits for it.</summary>
    public void LoadLevel(string levelId)
    {
        if (isChangingPlace) { nextRequest = levelId; return; }

        ChangePlace(levelId, () => GoTo(levelId), () => RecoverFrom(levelId)).Forget();
    }

    public void Request_LoadHome(bool fallbackToWorld)
    {
        m_mostRecentHomeID = Consts.LEVEL_HOME;
        LoadLevel(Consts.LEVEL_HOME);
    }

    public void Request_LoadWorldMap() => Request_LoadHome(false);

    public void LevelCompleted() => End(LevelStateID.Complete);
    public void Defeated() => End(LevelStateID.Defeat);

    void End(LevelStateID state)
    {
        if (CurrentLevel is { m_state: not (LevelStateID.Complete or LevelStateID.Defeat) }) CurrentLevel.SetState(state);
    }

    async Task ChangePlace(string name, Func<Task<bool>> go, Action recover)
    {
        isChangingPlace = true;
        try { if (!await go()) recover(); }
        catch (Exception error)
        {
            Log.Error(error, $"entering {name}:");
            recover();
        }
        finally { isChangingPlace = BlockSaveAndUpload = IsChangingScenes = false; }
        if (nextRequest is not { } next) return;

        nextRequest = null;
        LoadLevel(next);
    }

    async Task<bool> GoTo(string levelId)
    {
        bool isHome = LevelDataManager.LevelData.TryGetValue(levelId, out var level) && level.IsAHomeArea;
        ShowScreenTransition(LanguageManager.GetText(isHome ? "Script/Load_EnteringCamp" : "Script/Load_EnteringLevel"), islandStyle: levelId == Consts.LEVEL_ISLAND);
        var leaving = Leave(GameStateID.LoadingLevel, saves: CurrentLevelID != levelId);
        if (levelId == Consts.LEVEL_HOME) HomeMap().Forget();       // is read while that waits
        await leaving;
        await OpenLevelScene();
        EndVisit();
        return await Enter(levelId);
    }

    partial void EndVisit();

    async Task Leave(GameStateID towards, bool saves)
    {
        IsChangingScenes = true;
        TomeTip.ForceComplete();
        if (saves) SaveCurrentSceneAndPlayerData(false, false);
        GoodsShipManager.Instance.PreChangeLevelClearData();
        if (!Visiting) GoalManager.Instance.DisableGoalProgression();       // it waits until he is back
        isVisiting |= towards == GameStateID.LoadingFriendCamp;
        GameState = towards;

        if (UIManager.HasUI()) await Wait.Seconds(UIManager.Instance.CloseAllUI() + SecondsAfterPanels);
        await Wait.Seconds(SecondsBeforeScene);
        await Wait.Until(() => m_gameDataLoaded);
        UserStartPlay = true;
    }

    async Task OpenLevelScene()
    {
        BlockSaveAndUpload = true;
        UpdateSceneLoading = false;
        CurrentLevel = null;
        var before = Scene.All.FirstOrDefault(static scene => scene.Name == "Scene_Level");
        if (before != null) _ = Scene.Remove(before);
        Features.Run(static feature => feature.LeavePlace);
        var scene = await Scene.Add(LevelScene);
        if (scene != null) Scene.Active = scene;
        UpdateSceneLoading = true;
        App.Mark("level scene");
        GameStartUIC.AddLoadProgress(PlaceProgress);
    }

    async Task<bool> Enter(string levelId)
    {
        await Wait.Until(static () => GameLoader.initedFinishPart1);
        var level = await Level.Load(levelId);
        await ThingsAreDrawn();
        BlockSaveAndUpload = IsChangingScenes = false;
        if (level.Data == null) return false;

        App.Mark("board");
        GameStartUIC.AddLoadProgress(PlaceProgress);
        m_mostRecentLevelID = levelId;
        GameState = GameStateID.InLevel;
        InputManager.allowDrag = true;
        AudioBundle.ResetSequentialPlayIndicesForAllBundles();
        CameraManager.Instance.PrepareForLevel(ScrollLockActive);
        GoalManager.Instance.HomeLoaded_RefreshHaveObjectGoals();
        await Wait.Until(static () => GameLoader.initedFinishPart2);

        await InLevel_UIEventHandler.Instance.CurrentLevelReady();
        level.LoadComplete_StartPlaying();
        Features.Run(static feature => feature.PlaceBegun);
        GoalManager.Instance.EnableGoalProgression();
        if (InAHomeArea) EnterHome(levelId);
        else LevelManager.Instance.SetLastEnterLevelData(level.Data);
        await Monster.LevelLoadComplete();
        GameStartUIC.AddLoadProgress(1);
        App.Hurry(0);
        if (InAHomeArea) App.Mark("home");
        return true;
    }

    /// <summary>Who brings a camp into a fresh clone would else see empty land, and believe that all is lost. A newcomer has a story to hear.</summary>
    static async Task ThingsAreDrawn()
    {
        if (GameStartUIC.Instance == null || ChangeAnimation.IsDue) return;

        for (float waited = 0; waited < LongestDrawing && Assets.AwaitsPictures && DrawnObject.GetAllDrawnObjects().Exists(IsAwaited); waited += AppLoader.SecondsBetweenLooks)
        {
            GameStartUIC.DestroySelf();                 // below it a boat is on its way
            await Wait.Seconds(AppLoader.SecondsBetweenLooks);
        }

        static bool IsAwaited(DrawnObject thing) => !thing.InFog && PrefabDB.PictureOf(thing.Definition!.PrefabName) is { IsDrawn: false };
    }

    void EnterHome(string levelId)
    {
        failedHomes = 0;
        m_mostRecentHomeID = levelId;
        GoalManager.Instance.HomeLoaded_RefreshHaveObjectGoals();
        LevelManager.Instance.OnEnterCamp();
        if (LocalDB.IsUserBeforeUpgradeMap) LocalDB.CheckFreeHealDragonPower();
        LevelDataManager.ReTallyNumStarsEarned();
        LocalDB.LevelDataLoadTime = Math.Min(LocalDB.LevelDataLoadTime, Time.RealNow);
    }

    /// <summary>
    /// A level that cannot be built sends the player home. A home that cannot be built is tried with the save before the last. The last
    /// one stays in the store until the home is saved again: the fault may lie elsewhere.
    /// </summary>
    void RecoverFrom(string levelId)
    {
        if (CurrentLevel is { LoadComplete: false, Data: { } unbuilt }) LevelManager.Instance.CouldNotBuild(unbuilt);
        (CurrentLevel, earlierSave) = (null, null);
        GoalManager.Instance.EnableGoalProgression();
        LevelManager.Instance.GiveBackEntryCost(levelId);
        if (levelId != Consts.LEVEL_HOME) { nextRequest ??= Consts.LEVEL_HOME; return; }

        if (++failedHomes == 1 && (earlierSave = QmSaveLoad.LoadBefore<SaveData_Level>(QmSaveLoad.GetLevelFileName(levelId))) != null) { nextRequest = levelId; return; }

        App.ShowError(LanguageManager.GetText("Home/NotOpened"), (LanguageManager.GetText("Home/TryAgain"), () => LoadLevel(levelId)), (LanguageManager.GetText("Script/Button_Exit"), App.Quit));
    }

    /// <summary>To be used for the next place in the stead of its last save.</summary>
    internal SaveData_Level? TakeEarlierSave()
    {
        var save = earlierSave;
        earlierSave = null;
        return save;
    }

    public void SetLevel(Level? level) => CurrentLevel = level;

    /// <summary>The camp's map is read once, and kept.</summary>
    public async Task<MapData> HomeMap() => homeMapData ??= await MapData.Load(Level.GetLevelResourceName(LevelManager.HomeMap));

    /// <summary>Another log-in will replace the running game: what guides the player through it ends.</summary>
    public static void ReadyReload()
    {
        TomeTip.ForceHide();
        UI_TutorManager.Instance.GameReload();
        NewTutorTaskSystem.Instance.Reload();
    }

    // The curtain. During the start there is none yet.
    static InLevel_UIEventHandler? Curtain => InLevel_UIEventHandler.Exists ? InLevel_UIEventHandler.Instance : null;
    public static void ShowScreenTransition(string text, bool islandStyle = false) => Curtain.Alive()?.ShowLoadTransition(text.Replace("…", ""), islandStyle);
    public static void HideScreenTransition() => Curtain.Alive()?.HideLoadTransition();
    public static void SetScreenTransitionProgress(float progress, string? text = null) => Curtain.Alive()?.SetLoadTransitionProgress(progress);
}
