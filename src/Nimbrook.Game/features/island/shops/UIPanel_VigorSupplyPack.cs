namespace Nimbrook;

/// <summary>Vigour for the day, in three sizes.</summary>
public sealed class UIPanel_VigorSupplyPack : PackPanel
{
    static readonly BillingData[] sizes = [DemonIslandManager.IslandDailyVigorBilling1, DemonIslandManager.IslandDailyVigorBilling2, DemonIslandManager.IslandDailyVigorBilling3];

    // from the template, the smallest first
    public List<Label> counts = [], prices = [];

    protected override bool IsOffered => DemonIslandManager.Daily.WhyClosed == null;
    protected override DateTime Ends => DemonIslandManager.Daily.Ends;

    int choose;

    public override void OnShowBegin()
    {
        for (int i = 0; i < sizes.Length; i++)
        {
            counts[i].Text = $"+{CountOf(i)}";
            prices[i].ShowPrice(sizes[i].billingId);
        }
        base.OnShowBegin();
        QmAnalyticsHelper.SendPlain("daily_potionpack", ("show", 1));
    }

    static int CountOf(int size) => sizes[size].goodsList![0].goodsCount;

    protected override void Refresh() { }

    public void Event_OnBtnBuyClicked1() => Buy(0);
    public void Event_OnBtnBuyClicked2() => Buy(1);
    public void Event_OnBtnBuyClicked3() => Buy(2);

    void Buy(int size)
    {
        choose = size;
        QmAnalyticsHelper.SendPlain("daily_potionpack", ($"click_id{size + 1}1", 1));
        Buy(sizes[size].billingId, sizes[size].goodsList!);
    }

    protected override void OnBought()
    {
        DemonIslandManager.GetIslandEnergyEffect(counts[choose].Node, CountOf(choose));
        if (isShowUI) ClickCloseBtnEvent();
    }
}
