namespace Nimbrook;

/// <summary>Today's trade alone, with the reward that was drawn for it. Only developers open it: what a trade brings is a row of the pass.</summary>
public sealed class Modal_DailyQuest : PopupUIBase
{
    public Label questTextLabel = null!, requestedItemProgressLabel = null!, bonusChanceLabel = null!, razuHelpCountLabel = null!, timeRemainingLabel = null!;
    public Slider requestedItemProgressBarImage = null!;
    public UICommonIconItem requestedItemIcon = null!, rewardItemIcon = null!;
    public Node giveNowButton = null!;

    int shownChanges;

    static DailyQuestManager Manager => DailyQuestManager.Instance;

    public static void Show()
    {
        if (Manager.GetRequestedItemDefinition == null || Manager.GetRewardItemDefinition == null) return;

        UIManager.Instance.OpenUIPanel(nameof(Modal_DailyQuest));
        Manager.OnQuestPopupOpen();
    }

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh() => Refresh();

    protected override void OnFrame()
    {
        if (!IsInit || shownChanges == Manager.Changes) return;
        if (Manager.HasQuest) Refresh();
        else ClickCloseBtnEvent();
    }

    void Refresh()
    {
        shownChanges = Manager.Changes;
        var trade = Manager.quest.activeQuestInfo!;
        questTextLabel.Text = Manager.GetQuestText;
        requestedItemIcon.InitIconAsync(trade.requestedItemId, trade.requestedItemCount);
        rewardItemIcon.InitIconAsync(trade.rewardedItemId, trade.rewardItemCount);
        requestedItemProgressLabel.Text = $"{trade.collectedItemCount}/{trade.requestedItemCount}";
        requestedItemProgressBarImage.Value = trade.collectedItemCount / Math.Max(1f, trade.requestedItemCount);
        bonusChanceLabel.Text = LanguageManager.Percent($"{Manager.GetBonusChance}%");
        razuHelpCountLabel.Text = LanguageManager.GetText("Script/Daily_Quest _Giver_UI_YourHelp").With(Manager.GetNumOfHelp);
        timeRemainingLabel.Text = LanguageManager.GetText("Script/Daily_Quest _Giver_UI_TimeLeft").With(DailyQuestManager.GetTimeRemainingFormatted);
        giveNowButton.IsOn = Manager.GetCountOfRequestedItemAvailableInCamp > 0;
    }

    public void OnGiveNow()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("dailytrade_give_click");
        Manager.CollectAvailableItemsFromCamp();
    }
}
