using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>A book that sells the passes of the season: on the left the gold pass, on the right the VIP pass, which holds it and more.</summary>
public sealed class UIPanel_BattlePass_Purchase : PopupUIBase
{
    public Node LeftBtn_Buy = null!, LeftBtn_SoldOut = null!, RightBtn_Buy = null!, RightBtn_SoldOut = null!, levelsRow = null!, badgeRow = null!, badge = null!;
    public Label LeftCost = null!, RightCost = null!, levels = null!, vipLevelUpgrade = null!, badgeLevel = null!;
    public Clips BookAnimation = null!;
    public TimeLeft timeLeft = null!;                               // of both
    public Component_Vexa_DrawnObjectIcon[] gifts = [];             // of the golden row, the best in the middle

    static BattlePassActivity Pass => BattlePassActivity.Instance;
    static GoodsData[] Best => [.. new[] { BattlePassData.LEVEL_MAX, 1, 20 }.Select(static level => Pass.GetRewardPay(level)!).Select(static gift => new GoodsData(gift.PrefabName, gift.Num))];

    public override void InitPanel() => InitAsPopup(speed: UITweenSpeed.Slow);

    public override void OnRefresh()
    {
        (LeftBtn_Buy.IsOn, LeftBtn_SoldOut.IsOn) = (!Pass.m_isPayGoldPass, Pass.m_isPayGoldPass);
        (RightBtn_Buy.IsOn, RightBtn_SoldOut.IsOn) = (!Pass.m_isPayGoldPass_Vip, Pass.m_isPayGoldPass_Vip);
        timeLeft.Ends = CompetitionSeason.Instance.Ends;
        LeftCost.ShowPrice(PremiumCurrencyPackDefinition.GetBattlePassDefinition()?.BillingId ?? BattlePassSystem.BillingID);
        RightCost.ShowPrice(BattlePassSystem.BillingIDGold);

        levelsRow.IsOn = Pass.LevelsWithVip > 0;
        levels.Text = LanguageManager.GetText("Season/Vip/Levels").With(Pass.LevelsWithVip);
        badgeRow.IsOn = Pass.vipLevel < BattlePassData.VIP_LEVEL_MAX;
        int level = Math.Min(Pass.vipLevel + (Pass.m_isPayGoldPass_Vip ? 0 : 1), BattlePassData.VIP_LEVEL_MAX);     // that comes with the next one
        vipLevelUpgrade.Text = LanguageManager.GetText("UI/BattlePass/Unlock/AddPassLevelsTips").With(level);
        BattlePassBadge.Show(badge, badgeLevel, level);
        foreach (var (place, gift) in gifts.Zip(Best)) place.Show(gift.goodsName);
    }

    public override void OnShowBegin()
    {
        QmAnalyticsHelper.TrackEvent("battlepass", $"purchase_show,1,{QmAnalyticsHelper.premiumUser}{(InnerMetrics.NumPurchasesMade > 0 ? "1" : "0")}");
        AudioPlayer.PlaySound("BpBook_Open");
        BookAnimation.Play("turn");
    }

    public void ClickBuyBtn() => Buy(Pass.m_isPayGoldPass, static () => BuyGoldPass());
    public void ClickGoldVIPBuyBtn() => Buy(Pass.m_isPayGoldPass_Vip, static () =>
    {
        TellOf(BattlePassSystem.BillingIDGold);
        Billing.Instance.PayWithPayload(new(BattlePassSystem.BillingIDGold));
    });

    void Buy(bool isOwned, Action pay)
    {
        if (isOwned) Toast.ShowTip("TaskResult/AlreadyPay", InfoTextColorID.Blue, Toast.TextTypeID.LocKey);
        else pay();
        ClickCloseBtnEvent();
    }

    internal static void BuyGoldPass()
    {
        var pack = PremiumCurrencyPackDefinition.GetBattlePassDefinition();
        TellOf(pack?.BillingId ?? BattlePassSystem.BillingID);
        if (pack != null) Billing.Instance.TryMakePurchase(pack);
        else Billing.Instance.PayWithPayload(new(BattlePassSystem.BillingID));
    }

    /// <summary>The gifts stand there as in the book.</summary>
    static void TellOf(int billingId)
    {
        var best = Best;
        Billing.SellPassUntil(CompetitionSeason.Instance.Ends, billingId, [best[0], best[2], best[1]]);
    }
}
