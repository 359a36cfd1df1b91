namespace Nimbrook;

/// <summary>
/// The clock of a challenge. It runs while the world does, and its time is saved with the level. When it is over, the player buys more or
/// begins anew; he is asked again until he has answered.
/// </summary>
public sealed partial class ChallengeLevelController : Singleton<ChallengeLevelController>
{
    public enum LevelState { Running, Finished, Disabled }

    const float Nothing = 0.01f;                        // seconds that are no time any more
    const float ShareForTip = 0.3f;                    // of the time: then more can be had by a tap, and somebody says so once
    const float SecondsOfQuiet = 10;
    const float SecondsOfBanner = 1.2f, MusicSeconds = 1;

    public LevelState levelState { get; private set; } = LevelState.Disabled;
    public float TotalTimeInSeconds { get; private set; }
    public float TimeLeftInSeconds { get; private set; }
    public int NumPurchasesMade { get; private set; }   // of more time, in this round
    public int trackEventSpendDiamond;                  // gems, in this visit

    float untilAsked;
    bool hasToldOfMoreTime;

    static Level? Playing => Game.Instance ? Game.Instance.CurrentLevel : null;

    public static bool IsCounting => Exists && Instance.levelState != LevelState.Disabled;
    public static bool IsTimeUp => IsCounting && Instance.TimeLeftInSeconds <= Nothing;

    /// <summary>A first round is there to find out how it goes, and in the last seconds nobody listens: no tip, and no way to the shop.</summary>
    public static bool WantsQuiet => IsCounting && Instance is { levelState: LevelState.Running, TimeLeftInSeconds: var left } && (left < SecondsOfQuiet || Playing?.Data is { TimesWon: 0 });

    public float TotalTimeTaken => MathF.Max(0, TotalTimeInSeconds - TimeLeftInSeconds);

    /// <summary>Into any place: only a challenge has a clock. One that was begun goes on with the time that was left.</summary>
    public void Enter(LevelData level, SaveData_Level? save)
    {
        levelState = level.IsChallenge ? LevelState.Running : LevelState.Disabled;
        TotalTimeInSeconds = level.GetChallengeTimeLimit(level.TimesWon);
        TimeLeftInSeconds = save?.m_timeRemaining ?? TotalTimeInSeconds;
        NumPurchasesMade = save?.m_numTimePurchases ?? 0;
        (untilAsked, hasToldOfMoreTime, trackEventSpendDiamond) = (0, false, 0);
    }

    protected override void OnFrame()
    {
        if (levelState == LevelState.Disabled || Playing is not { m_state: LevelStateID.Playing } level) return;

        bool isPaused = !level.ShouldSimulateLevel(false) || TomeTip.IsBeingRead, wasLong = TimeLeftInSeconds >= SecondsOfQuiet;
        if (levelState == LevelState.Running && !isPaused && (TimeLeftInSeconds = MathF.Max(0, TimeLeftInSeconds - Time.Delta)) <= Nothing) RunOut();
        else if (levelState == LevelState.Finished && !UIManager.HasUI() && (untilAsked -= Time.Delta) <= 0) InLevel_UIEventHandler.Instance.ShowBuyTimePopup();
        else if (!isPaused && !hasToldOfMoreTime && !WantsQuiet && TimeLeftInSeconds < TotalTimeInSeconds * ShareForTip)
        {
            hasToldOfMoreTime = true;
            if (TomeTip.ShowGameTip(GameTipTypeID.Tip_Challenge_Levels_Shop)) Run(LeadToShop());
        }
        if (wasLong && TimeLeftInSeconds < SecondsOfQuiet) TomeTip.ForceComplete();
        UIPanel_MainPanel.Current?.TopLevelTime.Alive()?.SetTimerValue(TimeLeftInSeconds, TotalTimeInSeconds, isPaused && levelState == LevelState.Running);
    }

    /// <summary>Once in a life, when that has been read: where more than time can be had.</summary>
    static IEnumerator<Wait> LeadToShop()
    {
        yield return Wait.Until(static () => !TomeTip.IsShowing && !UIManager.HasUI() && !MasterObjectMover.IsDraggingObject);
        if (IsCounting && !IsTimeUp && !WantsQuiet && InLevel_UIEventHandler.HasShop) UIManager.Show(Consts.UIPanel_UberShopTutorial);
    }

    void RunOut()
    {
        (levelState, untilAsked) = (LevelState.Finished, SecondsOfBanner);
        InLevel_UIEventHandler.Instance.ShowBanner(LanguageManager.GetText("Challenge/TimeUp"));
        AudioPlayer.PlaySound("SFX_Challenge_OutOfTime");
        MusicManager.FadeOut(MusicSeconds);
    }

    /// <summary>The player wants no more time. Without any left the round begins anew.</summary>
    public void OnExtraTimeCancelled()
    {
        if (!IsTimeUp || Playing is not { m_state: LevelStateID.Playing } level) return;

        AudioPlayer.PlaySound("SFX_Challenge_ExitFail");
        LevelManager.Instance.isResetLevelCB = true;
        level.SetState(LevelStateID.Resetting);
    }
}
