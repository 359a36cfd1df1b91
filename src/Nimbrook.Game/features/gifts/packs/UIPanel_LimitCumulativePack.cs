namespace Nimbrook;

/// <summary>The pack on the left, and on the right the gifts that its purchases open.</summary>
public sealed class UIPanel_LimitCumulativePack : PackPanel
{
    // filled by the template
    public Label price = null!, leftBuyTime = null!, percent = null!;
    public Node btn_Buy = null!, soldOut = null!;
    public List<UICommonIconItem> icons = [], rightIcons = [];
    public Slider slider = null!;
    public List<Node> rightBtnList = [], IconEffectList = [], FinishMaskList = [], lockList = [];

    protected override bool IsOffered => LimitCumulativeManager.IsOpenLimitCumulativePack;
    protected override DateTime Ends => LimitCumulativeManager.GetCurrentPackEndTime;

    public override void OnShowBegin()
    {
        if (LimitCumulativeManager.GetConfig is { } pack)
        {
            price.ShowPrice(pack.billingID);
            percent.ShowWorth(pack.billingID, LanguageManager.Percent(pack.percent));
            icons.ShowGoods(GoodsData.GetGoodsData(pack.rewards));
            rightIcons.ShowGoods(GoodsData.GetGoodsData(pack.cumulativeRewards));
        }
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        int left = LimitCumulativeManager.GetLeftTimes;
        btn_Buy.IsOn = left > 0;
        soldOut.IsOn = left == 0;
        leftBuyTime.Text = LanguageManager.GetText("Packs/Left").With(left);
        slider.Value = (float)LimitCumulativeManager.buyTimes / LimitCumulativeManager.MostPurchases;
        for (int i = 0; i < rightBtnList.Count; i++)
        {
            rightBtnList[i].IsOn = IconEffectList[i].IsOn = LimitCumulativeManager.CanClaim(i);
            FinishMaskList[i].IsOn = LimitCumulativeManager.IsClaimed(i);
            lockList[i].IsOn = i >= LimitCumulativeManager.buyTimes;
        }
    }

    public void ClickBuyBtnEvent()
    {
        if (LimitCumulativeManager.GetLeftTimes > 0 && LimitCumulativeManager.GetConfig is { } pack) Buy(pack.billingID, GoodsData.GetGoodsData(pack.rewards), [.. icons.Select(static icon => icon.Node)]);
    }

    public void ClaimFirst() => ClaimRightReward(0);
    public void ClaimSecond() => ClaimRightReward(1);
    public void ClaimThird() => ClaimRightReward(2);

    void ClaimRightReward(int gift)
    {
        GivesFrom = [rightIcons[gift].Node];
        if (!LimitCumulativeManager.ClaimRightReward(gift)) return;

        Follow();
        Icon_BasePack.RefreshState();
    }
}
