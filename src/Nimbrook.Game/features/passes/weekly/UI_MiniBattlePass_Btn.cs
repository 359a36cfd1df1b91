/*
 * Keeps the HUD button in step with the pass: once a second OnFrame calls CheckStats for the
 * clock, the notices and the bar. Fly starts a flight of points and Arrive ends it; the count they
 * share holds the bar back while points are in the air.
 */
namespace Nimbrook;

/// <summary>The merge challenge on the HUD: what counts now, how far it is to the next gift and how long it goes on. Points fly here.</summary>
public sealed class UI_MiniBattlePass_Btn : Component
{
    const float Growth = 0.12f, PunchSeconds = 0.5f;

    public Label Time = null!, comingSoonText = null!, notOpenYetText = null!, num = null!;
    public Slider processBar = null!;
    public Node processGo = null!, pictures = null!, Flash = null!, Pip = null!, completeObj = null!;

    /// <summary>
    /// Flights begun and not yet arrived. Each Fly needs its Arrive, or the refresh by the second
    /// leaves the bar alone for good.
    /// </summary>
    int flying, shownSecond = -1;

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    public void Event_BtnClicked()
    {
        Pass.Open();
        // Makes the next frame refresh at once, so what opening has changed does not wait for the
        // next second.
        shownSecond = -1;
    }

    /// <summary>They show on the bar when they have arrived.</summary>
    internal void Fly(Vector3 from, int score)
    {
        flying++;
        UICollectEffect.StartPlay(UICollectEffectType.MiniBattlePass, from, pictures.WorldPosition, score, Arrive);
    }

    void Arrive()
    {
        // A flight can outlast the button, and then there is nothing left to update.
        if (!this) return;

        flying--;
        AudioPlayer.PlaySound("get_xp");
        Tween.PunchScale(Node, new(Growth, Growth, 0), PunchSeconds);
        UpdateProcess();
    }

    protected override void OnFrame()
    {
        // The full name is needed because the label called Time hides the engine's class here.
        if (shownSecond == (int)Nimbrook.Engine.Time.RealNow) return;

        shownSecond = (int)Nimbrook.Engine.Time.RealNow;
        CheckStats();
    }

    void CheckStats()
    {
        Time.Text = Pass.TimeLeftString;
        Pass.ShowKind(pictures);
        Pip.IsOn = LocalSaveManager.GetInt(Consts.MBP_MainPanelBtnClickedBefore, 0) == 0;
        comingSoonText.Node.IsOn = MiniBattlePassSystem.VerifyForecast;
        // IsNoticeTime is true during the forecast too, so the forecast is ruled out first and
        // only one of the two texts shows.
        notOpenYetText.Node.IsOn = !comingSoonText.Node.IsOn && MiniBattlePassSystem.IsNoticeTime;
        processGo.IsOn = !MiniBattlePassSystem.IsNoticeTime;
        // The score may already hold points that are still flying; Arrive draws them.
        if (flying == 0) UpdateProcess();
    }

    void UpdateProcess()
    {
        Flash.IsOn = Pass.UIFlashOpen;
        completeObj.IsOn = Pass.IsFinishAllTaskThisBP && !Pass.isBuyVip;
        processBar.Value = Pass.GetScoreProgressNextLevel;
        num.Text = Pass.ProgressText;
    }
}
