/*
 * Shows the board of jars, breaks the one that is tapped and leads from one level to the next. The
 * manager holds the board, the level and the hammers; each event asks it to act and then draws
 * everything anew through RefreshThis. A tap ends in one of two callbacks, one for ordinary goods
 * and one for the great prize. While isFinding is set, the board stays as it is, and only closing
 * the prize lets CheckNext go on to the next level.
 */
namespace Nimbrook;

/// <summary>Lantern Night: twelve jars on their shelves, and whoever waits in one of them.</summary>
public sealed class UIPanel_HalloweenActivity2024 : JarPanel
{
    const float LeastSecondsBetweenHops = 1.1f, MostSecondsBetweenHops = 2.6f, SecondsUntilFound = 0.9f;
    const float ShareOfLevel = 0.33f;                   // of the bar

    public Node _panel_chooseLevel = null!, _panel_finalReward = null!;
    public List<Node> _activeLvList = [];
    public Slider _slider = null!;
    public Component_Vexa_DrawnObjectIcon _bigIcon = null!, _finalRewardIcon = null!;
    public Label _label_finalRewardName = null!, _label_levelChooseCost = null!;
    public List<UI_H2024_JarItem> _jarList = [];

    float untilHop = LeastSecondsBetweenHops;
    bool isFinding;                                     // the great one was found and has not been looked at yet

    static Halloween2024Manager Night => Halloween2024Manager.Instance;
    protected override JarActivity Party => Night;

    public override void InitPanel()
    {
        base.InitPanel();
        // A jar's place in this list is its index on the manager's board, for tapping as well as
        // for refreshing.
        for (int i = 0; i < _jarList.Count; i++) _jarList[i].SetInfo(i, Event_BreakJar);
    }

    public override void OnShowBegin()
    {
        // Reset before the base call, which refreshes: with the flag still set, a board finished
        // earlier would not move on.
        isFinding = _panel_finalReward.IsOn = _panel_rule.IsOn = false;
        base.OnShowBegin();
        if (!UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_HalloweenActivity)) return;

        if (Night.GetHammerAmount == 0) Night.GainHammer(1, "tutor");
        // The board is already drawn, so the base version is enough to show the hammer that was
        // just given.
        base.RefreshThis();
        UI_TutorManager.Instance.RunTutorWithTutorStep(TutorStep.Tip_HalloweenActivity);
    }

    protected override void RefreshThis()
    {
        base.RefreshThis();
        // Must come before the jars are drawn, since it can raise the level and with it change the
        // board they show.
        if (!isFinding) CheckNext();
        for (int i = 0; i < _jarList.Count; i++) _jarList[i].Refresh(isBroken: Night.GetJars.ElementAtOrDefault(i) != 0);
        SetSliderAndLevel(Night.GetJars);
    }

    /// <summary>Behind the one that was found new jars are waiting. After the greatest the player chooses.</summary>
    void CheckNext()
    {
        if (Night.IsBoardOver && !Night.IsMaxJarsLevel) Night.TryJarLevelUp();
        _panel_chooseLevel.IsOn = Night.IsBoardOver;
        _label_levelChooseCost.Text = $"{Halloween2024Manager.LevelStayCost}";
        _bigIcon.Show(Night.GetCurLevelFinishReward.goodsName);
    }

    void SetSliderAndLevel(IReadOnlyList<int> jars)
    {
        for (int i = 0; i < _activeLvList.Count; i++) _activeLvList[i].IsOn = i <= Night.GetJarsLevel;
        // A finished or empty board counts as full, which also avoids dividing zero by zero. At
        // level 1 with half the jars broken, the bar stands at 1.5 * 0.33 = 0.495.
        float broken = Night.IsBoardOver || jars.Count == 0 ? 1 : jars.Count(static jar => jar != 0) / (float)jars.Count;
        _slider.Value = Math.Min(1, (Night.GetJarsLevel + broken) * ShareOfLevel);
    }

    void Event_BreakJar(int jar)
    {
        if (Night.GetHammerAmount == 0) PointToHammers();
        Night.SmashingJar(jar, found => Find(jar, found), goods =>
        {
            _jarList[jar].Break(() => Fly(goods, _jarList[jar].Node));
            RefreshThis();
        });
    }

    void Find(int jar, GoodsData found)
    {
        isFinding = true;
        _finalRewardIcon.Show(found.goodsName);
        _label_finalRewardName.Text = MatchObjectDefinition.GetDefinition(found.goodsName)?.Name ?? "";
        // The flag is asked again after the wait: if the panel was opened anew meanwhile,
        // OnShowBegin has cleared it and the old prize does not pop up.
        _jarList[jar].Break(() => DelayInvoke.DelayDo(() => { if (!IsDestroyed && isFinding) Event_ShowFinalReward(); }, SecondsUntilFound));
        RefreshThis();
    }

    void Event_ShowFinalReward()
    {
        _panel_finalReward.IsOn = true;
        AudioPlayer.PlaySound("SFX_WheelCollectPremiumReward");
    }

    public void Event_HideFinalReward()
    {
        // The prize must fly before RefreshThis, which may raise the level, and
        // GetCurLevelFinishReward would then be read for the new one.
        Fly(Night.GetCurLevelFinishReward, _finalRewardIcon.Node);
        isFinding = _panel_finalReward.IsOn = false;
        RefreshThis();
    }

    public void Event_LevelRestart()
    {
        Night.JarLevelReset();
        RefreshThis();
    }

    public void Event_LevelStay()
    {
        if (Night.TryStay()) RefreshThis();
    }

    /// <summary>Now and then one of the closed jars cannot keep still.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        untilHop -= Time.Delta;
        if (untilHop > 0) return;

        untilHop = Globals.Random(LeastSecondsBetweenHops, MostSecondsBetweenHops);
        _jarList[Globals.RandomInt(0, _jarList.Count - 1)].Hop();
    }
}
