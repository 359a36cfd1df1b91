/*
 * Loads the game's data at the start and drives its work in each frame. Once loading has
 * succeeded, OnFrame starts WorkFrame while a level is played, which awaits level, guide and back
 * key in turn; isInFrame keeps two such runs from overlapping. The age check, saving and
 * LookAfterVisit don't wait for it.
 */
namespace Nimbrook;

public sealed partial class Game
{
    const float SecondsBetweenAgeChecks = 1;

    static readonly Func<Task>[] frameWork = [UpdateLevel, UpdateGuide, TakeBackKey];

    public bool m_gameDataLoaded;

    float untilAgeCheck = SecondsBetweenAgeChecks;
    bool isInFrame;                                 // a frame's work may wait; the next begins when it is done

    public static bool IsLoaded => Instance && Instance.m_gameDataLoaded;
    public static bool CanMakePurchase => !NoPurchaseModeOn && !NimbrookAppConfig.CHILD_MODE_ON;
    /// <summary>
    /// True with an active pauser in the level, or with any UI open unless the deck is in front.
    /// Without a level the count is null, and null &gt; 0 is false.
    /// </summary>
    public static bool IsModalShowingInLevel => Instance && Instance.CurrentLevel?.ActivePausers.Count > 0 || UIManager.HasUI() && !IDeck.IsInFront;

    public bool ScrollLockActive
    {
        // In the score puzzle area this reads true whatever was set; the setter changes only the
        // saved part.
        get => ScrollLock_SavedState || InAnEventArea_Type2_ScorePuzzle;
        set => ScrollLock_SavedState = value;
    }

    protected override void OnStarted()
    {
        QuenbySdk.Init();
        LoadGameData().Forget();
    }

    async Task LoadGameData()
    {
        // After a failed load m_gameDataLoaded stays false, and no level work ever starts from it.
        if (!await GameData.LoadAll()) return;

        RemoteCfgC.ReadyToReadConfig = true;
        LocalDB.CheckNewDay();
        QmAnalyticsHelper.TrackAppOpen();
        AdjustEvents.OnLaunch();
        // Set last, so that IsLoaded isn't true before the steps above are done.
        m_gameDataLoaded = true;
    }

    protected override void OnFrame()
    {
        CheckUnderage();
        SaveWhenDue();
        if (!isInFrame && m_gameDataLoaded && GameState == GameStateID.InLevel) WorkFrame().Forget();
        LookAfterVisit();
    }

    partial void LookAfterVisit();

    /// <summary>One that fails is told, and keeps none of the others from its work.</summary>
    async Task WorkFrame()
    {
        isInFrame = true;
        foreach (var work in frameWork)
            try { await work(); }
            catch (Exception error) { Log.Failure(error, this, work.Method.Name); }
        // Reached after failures too, as each piece of work has its own catch. If the flag stayed
        // set, no later frame would do any work.
        isInFrame = false;
    }

    static Task UpdateLevel()
    {
        Instance.CurrentLevel?.Update();
        return Task.CompletedTask;
    }

    static Task UpdateGuide() => GuidePlayManager.Instance ? GuidePlayManager.Instance.UpdatePlaying() : Task.CompletedTask;

    static Task TakeBackKey()
    {
        // The state is tested again, since the work awaited before may have left the level.
        if (GameState == GameStateID.InLevel && AndroidBackButtonOrESCPressed()) AndroidBackPathItem.AndroidBackButtonPressed();
        return Task.CompletedTask;
    }

    /// <summary>Who pulls at the locked view is shown a lock.</summary>
    protected override void OnLateFrame()
    {
        if (PlayingLockScreenTween || CameraManager.Instance.Alive() is not { IsPulledWhileLocked: true } || UIManager.HasUI()) return;
        if (UIPanel_MainPanel.Current is { LockScreenBtnLock.IsOn: true, ObjectInfoBar.NoSelectNow: true } panel) panel.ShowWhyLocked();
    }

    /// <summary>Minors may only play at certain hours.</summary>
    void CheckUnderage()
    {
        untilAgeCheck -= Time.Delta;
        if (untilAgeCheck >= 0) return;

        // Adding keeps the overshoot: from -0.2 it goes to 0.8, so the checks stay one second
        // apart on average.
        untilAgeCheck += SecondsBetweenAgeChecks;
        var now = TimeC.Cn.Now;
        if (!HasResetMainPanel || TimeC.Helper.CheckIfBirthdateAdult(now, GameLoginC.birthDate) || TimeC.Helper.IsInPlayTime(now)) return;

        const string panel = Consts.UIPanel_UnderagePanel;
        // Keeps the save and the opening from being repeated each second while the panel is up.
        if (UIManager.Instance.GetUIByPrefabName(panel)) return;

        SaveLevelOrCamp(0, force: true);
        UIManager.Instance.OpenUIPanel(panel, UILayer.MostTop);
    }

    /// <summary>
    /// While things are matched or sorted automatically, the key is used up by a floating text and
    /// the answer is false.
    /// </summary>
    public static bool AndroidBackButtonOrESCPressed()
    {
        if (!Input.WentUp(Key.Escape)) return false;

        string? busy = DrawnObject.autoMatching ? "UI/MergeAssist/Tips3" : DrawnObject.autoSorting ? "UI/MergeAssist/Tips4" : null;
        if (busy != null) UIManager.ShowUIFloatingText(LanguageManager.GetText(busy), UILayer.PopupFront);
        return busy == null;
    }
}
