namespace Nimbrook;

/// <summary>What the fund gives back, step by step, and what it costs.</summary>
public sealed class UIPanel_GrowthFund : PackPanel
{
    // filled by the template
    public Label descLabel1 = null!, curElfPower = null!, buyLabel = null!;
    public Node btn_Buy = null!, bought = null!, grid = null!;
    public UI_GrowthFundCard cardItemPrefab = null!;

    readonly List<UI_GrowthFundCard> cards = [];

    protected override bool IsOffered => GrowthFundManager.IsOpen;

    public override void OnShowBegin()
    {
        GrowthFundManager.WasSeen();
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        var fund = GrowthFundManager.Config!;
        descLabel1.Text = LanguageManager.GetText("Packs/GrowthFund/Total").With(GrowthFundManager.GetTotalGem);
        curElfPower.Text = CnConst.GrowthFund.CurElfPower.With(GameUtil.GetCampDragonPower());
        buyLabel.ShowPrice(fund.billingID);
        btn_Buy.IsOn = !GrowthFundManager.IsBought;
        bought.IsOn = GrowthFundManager.IsBought;

        while (cards.Count < fund.dataList.Count) cards.Add(cardItemPrefab.Node.Copy(grid).Get<UI_GrowthFundCard>()!);
        for (int i = 0; i < cards.Count; i++) cards[i].SetInfo(fund.dataList.ElementAtOrDefault(i), this);
    }

    public void ClickBuyBtn()
    {
        if (!GrowthFundManager.IsBought && GrowthFundManager.Config is { } fund) Buy(fund.billingID, []);
    }

    public void Receive(GrowthFundConfigData phase, Node from)
    {
        if (!GrowthFundManager.IsBought) Toast.ShowTip(CnConst.GrowthFund.BuyFundFirst, InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        else if (GrowthFundManager.Receive(phase))
        {
            UICollectEffect.StartPlay(UICollectEffectType.Premium, from, UIPanel_MainPanel.Current!.Bar_Premium.Node, phase.gemNum);
            Follow();
            Icon_BasePack.RefreshState();
        }
    }
}
