namespace Nimbrook;

public sealed partial class Game
{
    const float SecondsForUpload = 1, SecondsToReadExit = 0.8f;
    const double Never = double.MaxValue;

    double saveDue = Never, lastSave;               // real seconds since the start
    bool isLeaving;                                 // the last save is on its way

    /// <summary>What a sudden end may cost the player.</summary>
    public static float SecondsBetweenSaves { get; set; } = 2;

    /// <summary>Asks for a save of this place. It follows at most <see cref="SecondsBetweenSaves"/> after the first change that is not saved yet; while saving is blocked, as soon as it can be.</summary>
    public void SaveLevelOrCamp(float delaySaveTime, bool force)
    {
        if (CurrentLevel == null || CurrentLevel.LevelComplete && !InAHomeArea || ChallengeLevelController.IsTimeUp) return;

        double due = Time.RealNow + Math.Min(delaySaveTime, SecondsBetweenSaves);
        if (!force) due = Math.Max(due, lastSave + SecondsBetweenSaves);
        saveDue = Math.Min(saveDue, due);
    }

    void SaveWhenDue()
    {
        if (Time.RealNow < saveDue || QmSaveLoad.BlockSave(true)) return;

        saveDue = Never;
        lastSave = Time.RealNow;
        if (CurrentLevel != null && (InAHomeArea || !CurrentLevel.LevelComplete)) SaveLevel(CurrentLevel);
    }

    static void SaveLevel(Level level)
    {
        if (InAHomeArea) QmSaveLoad.SaveCamp(level);
        else if (InDemonIsland) QmSaveLoad.SaveIsland(level);
        else QmSaveLoad.SaveLevel(level);
    }

    /// <summary>Saves at once, for instance before the place changes or the program ends.</summary>
    public void SaveCurrentSceneAndPlayerData(bool uploadCloud, bool newPlayerBlock)
    {
        if (QmSaveLoad.BlockSave(true)) return;

        TrySaveLevel_OrResetCompletedLevel();
        if (uploadCloud) QmSaveLoad.TrySaveOrUpload(true, newPlayerBlock);
    }

    void TrySaveLevel_OrResetCompletedLevel()
    {
        if (CurrentLevel?.Data == null) return;

        saveDue = Never;
        lastSave = Time.RealNow;
        if (DeleteCurrentLevel)
        {
            DeleteCurrentLevelNow();
            QmSaveLoad.SaveEssentials();
        }
        else if (CurrentLevel is { IsDeleted: false, Data.Saves: true })
        {
            CurrentLevel.CountExit();
            SaveLevel(CurrentLevel);
        }
    }

    void DeleteCurrentLevelNow()
    {
        DeleteCurrentLevel = false;
        if (InAHomeArea) { Log.Error("a home is never deleted"); return; }

        CurrentLevel!.IsDeleted = true;
        CurrentLevel.Data!.TimesExitedWithoutEnd = 0;
        QmSaveLoad.ClearLevelData(CurrentLevelID);
        GoalManager.Instance.ResetCurrentGoals();
    }

    protected override void OnPaused(bool paused)
    {
        CommonUISystem.lastBackgroundTime = TimeC.Cn.Now;
        if (isLeaving) { QuenbySdk.ForceQuit(); return; }        // no frame comes any more that could do it
        if (GameLoginC.ReadyRestartGame) return;

        if (paused)
        {
            TryTrackPlayTime();
            SaveBeforeEnd(newPlayerBlock: true);
        }
        else
        {
            AndroidBackPathItem.ResetAndInitStack();
            Component_MonsterHome.Application_UnSuspended();
            if (HasResetMainPanel) Features.Run(static feature => feature.Resumed);
        }
    }

    protected override void OnFocus(bool focused)
    {
        if (focused) NotificationManager.CancelAllNotification();
        else NotificationManager.CheckSendAllNotification();
        if (!focused) CommonUISystem.lastBackgroundTime = TimeC.Cn.Now;
        else if (CommonUISystem.CheckBackgroundTime() && InAHomeArea && HasResetMainPanel) CommonUISystem.Instance.BackgroundReturnPopUp();
    }

    protected override void OnQuit() => RunShutdownTasks();

    public void RunShutdownTasks()
    {
        SaveBeforeEnd(newPlayerBlock: false);
        if (HasResetMainPanel) QmAnalyticsHelper.TrackGemMonitor("game end", Currencies.Premium);
    }

    void SaveBeforeEnd(bool newPlayerBlock)
    {
        LocalDB.UpdateUserPlayTime(0);
        LocalDB.OnExitSaveData();
        SaveCurrentSceneAndPlayerData(true, newPlayerBlock);
    }

    /// <summary>Asks whether to leave the game.</summary>
    public void Quit()
    {
        if (App.Settings.Trouble is { } trouble)
        {
            AskUnsaved(trouble);
            return;
        }

        BeforeGoodbye();
        if (GameCfgC.GetAppId() is AppId.Yofun or AppId.Aligame)        // they ask themselves
        {
            AndroidQuitConfirmed();
            return;
        }

        var question = (ModalGeneric2ButtonDefinition)ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            LanguageManager.GetText("Script/Android_BackExitConfirm_Header"), LanguageManager.GetText(IsFirstEvening ? "Home/Promise" : "Script/Android_BackExitConfirm_Body"),
            LanguageManager.GetText("Script/Button_Exit"), LanguageManager.GetText("Account/Stay"), AndroidQuitConfirmed);
        (question.PrefabName, question.SecondsToRead) = (Consts.UIPanel_Goodbye, SecondsToReadExit);
        UIManager.Show(question, UILayer.MostTop, ShowUIType.ReplaceSameAndShow, hideOpenUI: false);
    }

    partial void BeforeGoodbye();

    /// <summary>Who leaves then is told what the morning brings: see <see cref="Lessons.NextMorning"/>.</summary>
    static bool IsFirstEvening => !Lessons.HasComeHome(Lessons.NextMorning) && LevelDataManager.Level1EverCompleted;

    static void AskUnsaved(string trouble)
    {
        string reason = LanguageManager.GetText("Home/Unsaved").With(trouble);
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            LanguageManager.GetText("Home/UnsavedTitle"), reason, LanguageManager.GetText("Home/TryAgain"), LanguageManager.GetText("Home/LeaveAnyway"),
            static () => TrySavingAgain().Forget(), App.QuitUnsaved), UILayer.MostTop, ShowUIType.ReplaceSameAndShow, hideOpenUI: false);
    }

    static async Task TrySavingAgain()
    {
        await Task.WhenAny(App.Settings.Flush());
        Instance.Quit();
    }

    void AndroidQuitConfirmed()
    {
        isLeaving = true;
        RunShutdownTasks();
        CloudSaveTipC.Instance.TryStartWhenExit();
        DelayInvoke.DelayDo(QuenbySdk.ForceQuit, SecondsForUpload, ignoreTimeScale: true);
    }
}
