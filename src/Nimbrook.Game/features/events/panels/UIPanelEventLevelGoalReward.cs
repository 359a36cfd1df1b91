namespace Nimbrook;

/// <summary>The gifts for who has done everything that a driftland asks for.</summary>
public sealed class UIPanelEventLevelGoalReward : PopupUIBase
{
    const float SecondsOfTaking = 1.8f;                     // until the gifts are aboard

    // From the template.
    public Node claimBtn = null!, ReceiveText = null!, shipPlace = null!;
    public Label title = null!, progressTxt = null!;
    public Slider progressBar = null!;
    public UICommonIconItem[] rewardItemList = [];

    public override void InitPanel() => InitAsPopup(new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace });

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { ClickCloseBtnEvent(); return; }

        rewardItemList.ShowGoods(EventLevelGoalRewardConfigData.For(area));
        UpdateProgress(area);
    }

    void UpdateProgress(EventArea area)
    {
        var (done, total) = UIEventLevelGoalRewardInfo.Progress;
        title.Text = LanguageManager.GetText(done < total ? "Event/AllGoals" : "Event/PhasesDone");
        progressTxt.Text = $"{done} / {total}";
        progressBar.Value = total == 0 ? 0 : done / (float)total;
        claimBtn.IsOn = UIEventLevelGoalRewardInfo.CanClaim(area);
        ReceiveText.IsOn = area.IsGoalRewardClaimed;
    }

    public void OnClaimReward()
    {
        if (EventArea.Here is not { } area || !UIEventLevelGoalRewardInfo.CanClaim(area) || !OfferClaim.Run(() =>
            {
                area.IsGoalRewardClaimed = true;
                Rewards.Give(EventLevelGoalRewardConfigData.For(area), area.GoalSource, RewardPlace.Home);
            })) return;

        QmAnalyticsHelper.TrackRemains(area, "task_finished", 1);
        UpdateProgress(area);
        UIEventLevelGoalRewardInfo.Refresh();
        DelayInvoke.DelayDo(() => { if (this.Alive() is { isShowUI: true }) ClickCloseBtnEvent(); }, SecondsOfTaking);
    }
}
