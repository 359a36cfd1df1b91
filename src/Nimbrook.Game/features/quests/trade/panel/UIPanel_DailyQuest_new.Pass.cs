namespace Nimbrook;

// The pass below the trade.
public sealed partial class UIPanel_DailyQuest_new
{
    const float SecondsUntilThanks = 0.3f, SecondsUntilOffer = 1.5f;

    static bool isNewRow;                               // one was reached that nobody has seen

    public ScrollView scrollView = null!;
    public Node UiGrid = null!, BuyVipButton = null!, VipTipContainer = null!, BuyVipTipContainer = null!;
    public UI_DailyQuest_Item cloneItem = null!;
    public Label BuyVipPrice = null!, timeRemainingLabel = null!;

    readonly List<UI_DailyQuest_Item> UiDailyQuestItems = [];
    int shownPeriod = -1;
    Vector3[]? givesFrom;

    /// <summary>Another period has other rewards.</summary>
    void UpdateRewardItems()
    {
        if (shownPeriod != Manager.VipRewardGroupIndex)
        {
            shownPeriod = Manager.VipRewardGroupIndex;
            foreach (var item in UiDailyQuestItems) item.Node.Destroy();
            UiDailyQuestItems.Clear();
            for (int i = 0; i < Manager.RewardDataItems.Count; i++)
            {
                UiDailyQuestItems.Add(cloneItem.Node.Copy(UiGrid).Get<UI_DailyQuest_Item>()!);
                UiDailyQuestItems[i].SetItemInfo(i, this, Manager.RewardDataItems, Manager.VipRewardDataItems);
            }
            scrollView.ContentChanged();
        }
        foreach (var item in UiDailyQuestItems) item.UpdateItemInfo();
    }

    void UpdateBuying()
    {
        BuyVipButton.IsOn = BuyVipTipContainer.IsOn = !Manager.IsBuyVip;
        VipTipContainer.IsOn = Manager.IsBuyVip;
        BuyVipPrice.ShowPrice(DailyQuestManager.BillingID);
    }

    /// <summary>Where the next reward lies.</summary>
    void ShowWay()
    {
        if (Manager.FinishedRewardCount > 0 && UiDailyQuestItems.ElementAtOrDefault(Math.Min(Manager.FinishedRewardCount, UiDailyQuestItems.Count) - 1) is { } last) scrollView.GlideTo(last.Node);
    }

    void CelebrateRow()
    {
        isNewRow = false;
        ShowWay();
        UiDailyQuestItems.ElementAtOrDefault(Manager.FinishedRewardCount - 1).Alive()?.Celebrate();
        if (Manager is { IsBuyVip: false, FinishedRewardCount: DailyQuestManager.BP_RewardItem_Count }) OfferOtherRow().Forget();
    }

    /// <summary>Once a period, to whoever has reached its end: the golden row would be all his.</summary>
    async Task OfferOtherRow()
    {
        await Wait.Seconds(SecondsUntilOffer);
        if (!IsDestroyed && UIManager.Instance.GetLastShowingUI() == this) UIManager.Instance.OpenUIPanel(Consts.UIPanel_BuyDailyQuestBP_Tips, UILayer.Tip, hideOpenUI: false);
    }

    /// <summary>Everything that waits, of both sides.</summary>
    public void ReceiveAllReward()
    {
        givesFrom = [.. Manager.Waiting().DistinctBy(static one => one.Item.First.goodsName)
            .Select(one => (one.IsVip ? UiDailyQuestItems[one.Row].VipRewardItem : UiDailyQuestItems[one.Row].RewardItem).Node.WorldPosition)];
        if (!GoodsShipManager.Instance.LetHop(Manager.ReceiveAll)) return;

        AudioManager.Play(AudioManager.SFX_Razu_TapCollectReward);
        Manager.CheckReclaim();
    }

    public override Vector3[]? GetRewardItemsPos() => givesFrom;

    public void Event_Buy_Pressed_New()
    {
        var best = Manager.VipRewardDataItems.Reverse().Select(static row => row.First).DistinctBy(static gift => gift.goodsName);
        Billing.SellPassUntil(Manager.End, DailyQuestManager.BillingID, best);
        Billing.Instance.PayWithPayload(new(DailyQuestManager.BillingID));
    }

    /// <summary>Billing has confirmed it, perhaps after a restart. What is shown comes after its step.</summary>
    public static void BuySucceedCallBack()
    {
        Manager.OwnVip();
        int times = LocalSaveManager.GetInt(Consts.DailyQuest_BuyVipTime, 0) + 1;
        LocalSaveManager.SetInt(Consts.DailyQuest_BuyVipTime, times);
        if (UIPanel_BuyDailyQuestBP_Tips.BuyDailyQuestBPTipsCallBack != null) DailyQuestManager.Tell(("full_purchase_vip", 1));
        DailyQuestManager.Tell(("purchase_vip", 1));
        DailyQuestManager.Tell(("purchase_time", times));
        DelayInvoke.DelayDo(static () =>
        {
            AudioPlayer.PlaySound("SFX_BuyFromShop");
            Once.Call(ref UIPanel_BuyDailyQuestBP_Tips.BuyDailyQuestBPTipsCallBack);
        }, SecondsUntilThanks);
    }
}
