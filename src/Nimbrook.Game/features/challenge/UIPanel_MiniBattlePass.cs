namespace Nimbrook;

/// <summary>The merge challenge. The ranks have a page of their own.</summary>
public sealed class UIPanel_MiniBattlePass : HalfWeekPassPanel
{
    public Node _area_stage = null!, rankLock = null!;
    public UI_RankArea _area_rank = null!;
    public Label rankText = null!;

    protected override IHalfWeekPass Pass => MiniBattlePassSystem.Instance;

    protected override void EachSecond() => rankLock.IsOn = !RisingOnTheChartsManager.Instance.GetRankState(RankType.MergeChallenge);

    /// <summary>The first time that something else counts he is told why.</summary>
    public override void OnShowEnd()
    {
        base.OnShowEnd();
        if (LocalSaveManager.GetInt(Consts.MBP_NewBPUpdateReady, 0) == 0) return;

        LocalSaveManager.SetInt(Consts.MBP_NewBPUpdateReady, 0);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MiniBPUpdate, hideOpenUI: false);
    }

    /// <summary>Who has looked in on the last day hears of its offer.</summary>
    public override void OnRemove()
    {
        base.OnRemove();
        PaymentPackManager.Instance.TryOpenPanelAuto_MergeChallenge(level: 0);
    }

    /// <summary>The gifts make room for the ranks, and come back.</summary>
    public void RankTapped()
    {
        if (!RisingOnTheChartsManager.Instance.GetRankState(RankType.MergeChallenge))
        {
            Toast.ShowTip("UI/NotOpenTips", InfoTextColorID.Blue, Toast.TextTypeID.LocKey);
            return;
        }

        (_area_stage.IsOn, _area_rank.Node.IsOn) = (!_area_stage.IsOn, _area_stage.IsOn);
        rankText.Text = LanguageManager.GetText(_area_stage.IsOn ? "Challenge/Ranks" : "Challenge/Gifts");
        if (_area_stage.IsOn) return;

        _area_rank.Show(RankType.MergeChallenge);
        RisingOnTheChartsManager.Tell(RankType.MergeChallenge, QmAnalyticsHelper.ActionType.PanelShow, "point", MiniBattlePassSystem.Instance.MiniBattlePassScore);
    }
}
