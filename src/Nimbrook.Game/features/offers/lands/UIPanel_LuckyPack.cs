namespace Nimbrook;

/// <summary>The offer of a lucky day: a land for less, or gems on top of a purchase.</summary>
public sealed class UIPanel_LuckyPack : PackPanel
{
    // filled by the template
    public Node Land = null!, Gems = null!, GemsWithLand = null!, _go_exPrice = null!, PriceIcon = null!, OldPriceIcon = null!, _mainBtn = null!;
    public LandPreview LandPreviewNew = null!;
    public Label _label_tip1 = null!, _tf_tip2 = null!, _label_main_landWithGem_gem = null!, _label_main_other_tip = null!, _label_exPrice_origin = null!, _label_exPrice_current = null!;

    int pushFlag;

    static LuckyPackManager Pack => LuckyPackManager.Instance;

    protected override bool IsOffered => Pack.IsOpen && (pushFlag == Pack.PushFlag || !isShowUI);
    protected override DateTime Ends => LuckyPackManager.Ends;

    public override void OnShowBegin()
    {
        pushFlag = Pack.PushFlag;
        int gems = Pack.GetRewardGemAmount(pushFlag, Pack.Addition);
        var land = ExLandC.Find(Pack.GetLandIdByPushFlag(pushFlag));
        (Land.IsOn, Gems.IsOn) = (land != null, land == null);
        if (land != null) ShowLand(land, gems);
        else
        {
            _label_main_other_tip.Text = $"+{gems}";
            _tf_tip2.Text = LanguageManager.GetText("LuckyPack/FirstPurchase").With(NameOf(pushFlag), gems);
        }
        base.OnShowBegin();
    }

    /// <summary>The gems that cost so much.</summary>
    static string NameOf(int price) =>
        PremiumCurrencyPackDefinition.Definitions.Find(pack => pack.IsCurrencyPack && UIGlobal.GetOrrinIdRMB(pack) == $"{price}") is { } gems
            ? LanguageManager.GetText(gems.PackNameKey)
            : CnConst.Common.RMB.With(price);

    void ShowLand(ExLandC.Land land, int gems)
    {
        bool isForGems = land.BillingId == 0;
        LandPreviewNew.Show(land);
        _label_tip1.Text = gems > 0 ? CnConst.LuckPack.MainTip1 : isForGems || UIGlobal.IsForMoney(land.BillingId) ? CnConst.LuckPack.MainTip2 : LanguageManager.GetText("Goals/Title/RichLand");
        GemsWithLand.IsOn = gems > 0;
        _label_main_landWithGem_gem.Text = $"+{gems}";
        _go_exPrice.IsOn = gems == 0;
        (PriceIcon.IsOn, OldPriceIcon.IsOn) = (isForGems, isForGems);
        string before = ExLandC.Instance.GetPrice(origin: true, land.Id), now = _label_exPrice_current.Text = ExLandC.Instance.GetPrice(origin: false, land.Id);
        _label_exPrice_origin.Text = before == now || !isForGems && !UIGlobal.IsForMoney(land.BillingId) ? "" : $"[s]{before}[/s]";
        if (!isForGems && UIGlobal.IsGift(land.BillingId)) UIGlobal.SetButtonLook(_label_exPrice_current.Node.Above<Image>()!, _label_exPrice_current, UIBtnType.Green);
    }

    protected override void Refresh() { }

    public void BuyLand()
    {
        if (Pack.IsOpen) ExLandC.Instance.PurchaseLucky(Pack.GetLandIdByPushFlag(pushFlag));
    }

    public void ClickGoto()
    {
        ClickCloseBtnEvent();
        PremiumShopSystem.ShowPanel();
    }
}
