namespace Nimbrook;

/// <summary>What a pass brings at once and on each of thirty days, before it is bought.</summary>
public sealed class UIPanel_MonthlyCard : PackPanel
{
    sealed class Data(PremiumCurrencyPackDefinition pack, Action? bought) : PopupUIBaseData
    {
        public readonly PremiumCurrencyPackDefinition Pack = pack;
        public readonly Action? Bought = bought;
    }

    const float RoomInTotal = 66;

    // from the template
    public Label title = null!, price = null!, says = null!, _label_totalGain = null!;
    public UICommonIconItem today = null!, everyDay = null!;
    public List<UICommonIconItem> extras = [];
    public Image total = null!;

    Data data = null!;

    protected override bool IsOffered => true;
    protected override int DaysItLasts => ConcentrateWorkC.DaysOfPass;

    /// <param name="bought">After it was given; it may show something.</param>
    public static void Open(PremiumCurrencyPackDefinition pack, Action? bought = null) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MonthlyCard, UILayer.PopupNear, hideOpenUI: false, afferentData: new Data(pack, bought));

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        this.data = (Data)data;
        var pack = this.data.Pack;
        bool isEggs = pack.FirstTag == Consts.PremiumShop_Tag_Subscription;
        var things = pack.BundleItems.ConvertAll(static item => new GoodsData(item.BundleItemID, item.Amount));
        var daily = isEggs ? things[0] : new("gems", pack.NumberOfGems);

        title.Text = LanguageManager.GetText(pack.PackNameKey);
        price.ShowPrice(pack.BillingId);
        today.Show(daily);
        everyDay.Show(daily);
        extras.ShowGoods(isEggs ? [] : things);
        if (isEggs) total.ShowFitted(PrefabDB.PictureOf(daily.goodsName), RoomInTotal);
        _label_totalGain.Text = $"{daily.goodsCount * ConcentrateWorkC.DaysOfPass:n0}";
        says.Text = LanguageManager.GetText(pack.FirstTag switch { Consts.PremiumShop_Tag_ConcentrateWork => "Passes/SaysFocus", Consts.PremiumShop_Tag_Subscription => "Passes/SaysEggs", _ => "Passes/SaysGems" });
    }

    protected override void Refresh() { }

    public void ClickBuyBtn() => Buy(data.Pack.BillingId, [], today.Node);

    protected override void OnBought()
    {
        data.Bought?.Invoke();
        if (isShowUI) ClickCloseBtnEvent();
    }
}
