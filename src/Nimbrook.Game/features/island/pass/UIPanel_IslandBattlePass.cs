namespace Nimbrook;

/// <summary>The pass of the shore. Whoever comes after its end is given what he had reached, and sees the next half begin.</summary>
public sealed class UIPanel_IslandBattlePass : HalfWeekPassPanel
{
    const float SecondsUntilNext = 2.5f;

    bool isOpen, isEnding;

    protected override IHalfWeekPass Pass => System;
    static IslandBattlePassSystem System => IslandBattlePassSystem.Instance;

    public static void BuySucceedCallBack() => System.BuySucceed();

    /// <summary>It stays when gifts were taken: the next half may have begun.</summary>
    public override void InitPanel()
    {
        base.InitPanel();
        ShipSetting!.closeToCollectToShipImmediately = false;
    }

    protected override string TextBelow => System.ReclaimReady ? LanguageManager.GetText("IslandPass/Over") : base.TextBelow;

    public override void OnShowEnd()
    {
        isOpen = true;
        if (System.ReclaimReady) End();
    }

    /// <summary>The half may end while one looks.</summary>
    protected override void EachSecond()
    {
        if (isOpen && isShowUI && System.ReclaimReady) End();
    }

    /// <summary>The golden row can still be bought before the gifts are handed out.</summary>
    void End()
    {
        if (isEnding) return;

        isEnding = true;
        if (System.IsFinishAllTaskThisBP && !Pass.isBuyVip && System.TaskFinishedButNotReceived)
        {
            UIPanel_BuyIslandBP_Tips.Left = Settle;
            Pass.OfferVip("fulllevel_purchasevip");
        }
        else Settle();
    }

    /// <summary>One sees what one is given, and then what comes next.</summary>
    async void Settle()
    {
        if (!this) return;

        System.IsShowingEnd = true;
        ReceiveAllUnlockedReward();
        await Wait.Seconds(SecondsUntilNext);
        isEnding = System.IsShowingEnd = false;
        System.CheckReclaim();
    }

    protected override void OnDestroyed() => System.IsShowingEnd = false;
}

/// <summary>The pass of the shore on its HUD.</summary>
public sealed class UI_IslandBattlePass_Btn : HalfWeekPassButton
{
    protected override IHalfWeekPass Pass => IslandBattlePassSystem.Instance;
    protected override UICollectEffectType Points => UICollectEffectType.IslandBattlePass;
}

/// <summary>Offers the golden row of the shore.</summary>
public sealed class UIPanel_BuyIslandBP_Tips : PassTips
{
    /// <summary>Once, after it was bought here. It goes with its panel.</summary>
    public static Action? BuyIslandBPTipsCallBack;

    /// <summary>Once, when the player has decided.</summary>
    internal static Action? Left;

    static IslandBattlePassSystem Pass => IslandBattlePassSystem.Instance;

    protected override IEnumerable<GoodsData> Rewards => Pass.IslandBattlePassTasks.SelectMany(static task => task.RewardList(isVip: true)).Select(static reward => new GoodsData(reward.name, reward.count));
    protected override int BillingId => Pass.BillingId;
    protected override bool IsBought => Pass.isBuyVip;
    protected override DateTime Ends => Pass.ReclaimTime;

    protected override void Pay()
    {
        BuyIslandBPTipsCallBack = () =>
        {
            ClickCloseBtnEvent();
            (UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_IslandBattlePass) as UIPanel_IslandBattlePass).Alive()?.ReceiveAllUnlockedReward();
        };
        Billing.Instance.PayWithPayload(new(Pass.BillingId));
    }

    public override void OnRemove()
    {
        BuyIslandBPTipsCallBack = null;
        Once.Call(ref Left);
    }
}
