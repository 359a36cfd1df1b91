namespace Nimbrook;

public enum LevelDefeatedStateID { NONE, SummonOnslaught, ShowDefeatHeadline, CameraFade, ReturnToWorldMap }

public sealed partial class Level
{
    const float SecondsToHeadline = 6, SecondsToFade = 4, SecondsToHome = 1, FadeSeconds = 5;

    LevelDefeatedStateID defeat;
    float untilNextStep, sinceAutoSave;

    /// <summary>The only way to victory, defeat and a new beginning. A won level stays won.</summary>
    public void SetState(LevelStateID newState)
    {
        if (IsStaying) newState = LevelStateID.Complete;
        if (newState == m_state || m_state == LevelStateID.Complete) return;
        if (newState == LevelStateID.Complete && m_state != LevelStateID.Playing) return;

        m_state = newState;
        switch (newState)
        {
            case LevelStateID.Complete: BeginVictory(); break;
            case LevelStateID.Defeat: defeat = LevelDefeatedStateID.SummonOnslaught; break;
            case LevelStateID.Resetting: BeginAgain(); break;
        }
    }

    public void Update()
    {
        sinceAutoSave += Time.Delta;
        if (sinceAutoSave > NimbrookAppConfig.AUTO_SAVE_INTERVAL && !LevelComplete)
        {
            sinceAutoSave = 0;
            QmSaveLoad.AutoSaveLevel();
        }
        switch (m_state)
        {
            case LevelStateID.Playing: CountTime(); break;
            case LevelStateID.Complete: UpdateVictory(); break;
            case LevelStateID.Defeat: UpdateDefeat(); break;
        }
    }

    void CountTime()
    {
        trackEventUsedSeconds += Time.Delta;
        if (!ShouldSimulateLevel(false) || TomeTip.IsBeingRead) return;

        PlayerTime += Time.Delta;
        SessionDuration += Time.Delta;
    }

    /// <summary>Whether the world runs. Panels, tips and the guide hold it.</summary>
    public bool ShouldSimulateLevel(bool ignoreUI)
    {
        if (m_state == LevelStateID.Complete && IsLeavingAfterVictory) return false;
        if (!ignoreUI && (ActivePausers.Count > 0 || UIManager.HasUI() && !IDeck.IsInFront)) return false;
        return !Game.IsChangingScenes && !TomeTip.AnyTutorialShowing() && !GuidePlayManager.PauseSimulate;
    }

    public bool AllowGoalProgress => m_state == LevelStateID.Playing || m_state == LevelStateID.Complete && !IsHealingAfterVictory;

    void UpdateDefeat()
    {
        untilNextStep -= Time.Delta;
        if (untilNextStep > 0) return;

        // The step is advanced before its effects: one that fails is not repeated every frame.
        switch (defeat)
        {
            case LevelDefeatedStateID.SummonOnslaught:
                (defeat, untilNextStep) = (LevelDefeatedStateID.ShowDefeatHeadline, SecondsToHeadline);
                MusicManager.FadeOut(1);
                if (Data!.EnemyScenario != null) EnemyDirector.Instance.Alive()?.SummonLastOnslaught();
                break;
            case LevelDefeatedStateID.ShowDefeatHeadline:
                (defeat, untilNextStep) = (LevelDefeatedStateID.CameraFade, SecondsToFade);
                InLevel_UIEventHandler.Instance.ShowDefeat(true);
                AudioPlayer.PlaySound("SFX_Defeated_BannerAppears");
                SendHelpersHome();
                break;
            case LevelDefeatedStateID.CameraFade:
                (defeat, untilNextStep) = (LevelDefeatedStateID.ReturnToWorldMap, SecondsToHome);
                InLevel_UIEventHandler.Instance.ShowDefeat(false);
                BrevinTween.FadeCameraOut(FadeSeconds);
                break;
            case LevelDefeatedStateID.ReturnToWorldMap:
                defeat = LevelDefeatedStateID.NONE;
                Data!.TimesLost++;
                LeaveForGood();
                break;
        }
    }

    /// <summary>Goes home and opens the chooser there, at this level.</summary>
    void BeginAgain()
    {
        LevelManager.Instance.ShowChooserAtHome(Data!);
        LeaveForGood();
    }

    /// <summary>The board is not kept: the next visit begins anew.</summary>
    void LeaveForGood()
    {
        Data!.TimesExitedWithoutEnd = 0;
        QmSaveLoad.SaveLevelStats(Data.GetSaveDataObject(), ID);
        AndroidBackPathItem.LevelJustWonOrLost(ID);
        Game.Instance.DeleteCurrentLevel = true;
        Game.Instance.Request_LoadHome(false);
    }
}
