namespace Nimbrook;

/// <summary>Odda's barge from near: what she wants today, and her pass.</summary>
public sealed partial class UIPanel_DailyQuest_new : PopupUIBase
{
    const float SecondsOfJoy = 1, SecondsUntilRow = 0.35f;

    public Label questTextLabel = null!, neededName = null!, requestedItemProgressLabel = null!, numCanGive = null!, noItemButton = null!, CDButtonText = null!, itemProgressCount = null!;
    public Slider requestedItemProgressBarImage = null!;
    public UICommonIconItem neededIconItem = null!;
    public Node giveNowButton = null!, progressObj = null!, ItemCDMask = null!, FlyObjectIcon = null!, particleObj = null!, shipPlace = null!;
    public Clips oldMan = null!;

    int shownChanges, shownCanGive;
    long shownSecond = -1;
    string greeting = "";
    bool isGiving;                                      // pictures fly: what is seen follows them

    static DailyQuestManager Manager => DailyQuestManager.Instance;

    static UIPanel_DailyQuest_new? Open => UIManager.Instance.Alive()?.GetUIByPrefabName(Consts.UIPanel_DailyQuest_new) as UIPanel_DailyQuest_new;
    internal static bool IsOpen => Open is { IsDestroyed: false };

    public static void Show()
    {
        if (!Manager.IsEnabled || !Game.InHomeCampArea) return;

        Manager.CheckReclaim();
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_DailyQuest_new);
        Manager.OnQuestPopupOpen();
        QmAnalyticsHelper.TrackBillStatistics("DailyQuest", QmAnalyticsHelper.ActionType.Open, Billing.GetBillingTitle($"{DailyQuestManager.BillingID}"), $"{DailyQuestManager.BillingID}");
    }

    /// <summary>A trade has ended at the barge. Its gift comes at once; the new row is celebrated when the player looks in.</summary>
    /// <param name="from">The place on the land from where it hops.</param>
    internal static void ReceiveFinished(Vector2? from = null)
    {
        if (IsOpen) return;

        isNewRow = true;
        GoodsShipManager.Instance.LetHop(static () => Task.FromResult(Manager.ReceiveAll()), from).Forget();
    }

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique);
        ShipSetting = new() { homeShipPos = shipPlace, closeToCollectToShipImmediately = false };
    }

    public override void OnRefresh()
    {
        greeting = DailyQuestManager.GetRandomQuestText;
        Refresh();
    }

    public override void OnShowBegin()
    {
        if (LocalSaveManager.GetInt(Consts.DailyQuest_OpenThisTime, 0) > 0) return;

        LocalSaveManager.SetInt(Consts.DailyQuest_OpenThisTime, 1);
        DailyQuestManager.Tell(("open_player", 1));
    }

    public override void OnShowEnd()
    {
        ShowWay();
        if (isNewRow) CelebrateRow();
    }

    /// <summary>Brooklings bring more while one looks, a purchase is confirmed, midnight comes.</summary>
    protected override void OnFrame()
    {
        if (!IsInit || isGiving) return;
        if (shownChanges != Manager.Changes || shownCanGive != Manager.GetCountOfRequestedItemAvailableInCamp) Refresh();

        long second = Manager.GetBPTimeRemaining;
        if (second == shownSecond) return;

        shownSecond = second;
        Manager.CheckAndChooseNewQuest();
        CDButtonText.Text = LanguageManager.GetText("Trade/NewIn").With(DailyQuestManager.GetTimeRemainingFormatted);
        timeRemainingLabel.Text = UIGlobal.GetFormatTime((int)Math.Max(0, second));
    }

    void Refresh()
    {
        (shownChanges, shownCanGive) = (Manager.Changes, Manager.GetCountOfRequestedItemAvailableInCamp);
        ShowTrade();
        UpdateRewardItems();
        UpdateBuying();
    }

    void ShowTrade()
    {
        bool wants = Manager.HasQuest;
        progressObj.IsOn = wants;
        ItemCDMask.IsOn = !wants;
        questTextLabel.Text = wants ? greeting : LanguageManager.GetText("UI/DailyQuest/NoTaskTips");
        itemProgressCount.Text = LanguageManager.GetText("Trade/Number").With(Math.Min(Manager.FinishedRewardCount + (wants ? 1 : 0), DailyQuestManager.BP_RewardItem_Count), DailyQuestManager.BP_RewardItem_Count);
        if (!wants) return;

        neededIconItem.InitIconAsync(Manager.GetRequestItemPrefab, 0);
        neededName.Text = Manager.GetRequestedItemDefinition?.Name ?? "";
        SetProgress(Manager.GetCollectedItemCount, Manager.GetRequestItemCount);
        giveNowButton.IsOn = shownCanGive > 0;
        noItemButton.Node.IsOn = shownCanGive == 0;
        if (shownCanGive == 0 && Manager.GetRequestedItemDefinition is { } wanted && GoalText.WayTo(wanted) is { } way) noItemButton.Text = way;
        ShowHelp();
        numCanGive.Text = LanguageManager.GetText("Trade/Give").With(shownCanGive);
    }

    partial void ShowHelp();

    void SetProgress(int given, int requested)
    {
        requestedItemProgressLabel.Text = given >= requested ? LanguageManager.GetText("Script/Daily_Quest_Complete") : $"{given}/{requested}";
        requestedItemProgressBarImage.Value = given / Math.Max(1f, requested);
    }

    /// <summary>Whom he has asked may have finished it meanwhile: then nothing of his is taken.</summary>
    public void OnGiveNow() => Manager.BeforeGiving(() => { if (this) GiveNow(); });

    void GiveNow()
    {
        if (isGiving || !Manager.HasQuest) return;

        QmAnalyticsHelper.FirebaseTrackEvent("dailytrade_give_click");
        var (thing, requested, given) = (Manager.GetRequestItemPrefab, Manager.GetRequestItemCount, Manager.GetCollectedItemCount);
        int count = Manager.CollectAvailableItemsFromCamp();
        if (count > 0) GiveNowAnim(thing, count, given + count, requested).Forget();
    }

    /// <summary>They have counted before the first one flies.</summary>
    async Task GiveNowAnim(string thing, int count, int given, int requested)
    {
        isGiving = true;
        giveNowButton.IsOn = false;
        try
        {
            bool hasArrived = false;
            UICollectEffect.StartPlay(thing, FlyObjectIcon, neededIconItem.Node, count, () => hasArrived = true);
            await Wait.Until(() => hasArrived || IsDestroyed);
            if (IsDestroyed) return;

            SetProgress(given, requested);
            particleObj.IsOn = false;
            particleObj.IsOn = true;
            neededIconItem.drawnObjectIcon.Punch();
            oldMan.Trigger("Happy");
            AudioPlayer.PlaySound("oldman_haha");
            await Wait.Seconds(SecondsOfJoy);
        }
        finally { isGiving = false; }
        if (IsDestroyed || given < requested) return;

        Refresh();
        await Wait.Seconds(SecondsUntilRow);
        if (!IsDestroyed) CelebrateRow();
    }

    public void Click_ShowRule() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_DailyQuest_Rule, UILayer.Tip, hideOpenUI: false);
}
