namespace Nimbrook;

/// <summary>A pack for money, as whoever sells it wants it shown.</summary>
public sealed class UIPanel_CommonPackData : PopupUIBaseData
{
    public BillingData? BillingInfo;                    // without goods the catalogue knows them …
    public List<GoodsData>? Shows;                      // … and these are seen
    public Action? PayCallBack;                         // after the goods were given; it may show something
    public string Title = "", Body = "";
    public string Off = "";                             // on a badge; empty hides it
    public string View = "";                            // behind the basket; empty: the market
    public string BigImageItemName = "";                // some thing of the world
    public DateTime? EndTime;                           // by the server's clock; then the panel closes
    public string Counted = "";                         // how a press on its button is counted
    public bool HasQuitConfirm;                         // leaving it loses it
    public bool HasBuy;                                 // only to be looked at
}

/// <summary>Sells a single pack for money, for any feature that has a billing id and goods. Its templates differ in their looks, and in which of the parts they have.</summary>
public sealed class UIPanel_CommonPack : PackPanel
{
    public Label _label_header = null!, _label_body = null!, _label_price = null!, _label_off = null!;
    public Node _btn_buy = null!, _sp_hasBuy = null!;
    public Component_Vexa_DrawnObjectIcon? _drawnObjectIcon;
    [MayBeEmpty] public List<UICommonIconItem> _itemList = [];
    public UI_Basket? basket;                           // in place of the list

    UIPanel_CommonPackData _data = null!;

    protected override bool IsOffered => !(_data.EndTime <= TimeC.Cn.Now);
    protected override DateTime Ends => _data.EndTime ?? DateTime.MaxValue;

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        _data = (UIPanel_CommonPackData)data;
        (_label_header.Text, _label_body.Text) = (_data.Title, _data.Body);
        _label_off.ShowWorth(_data.BillingInfo!.billingId, _data.Off);
        countDown.Alive()?.Node.Parent!.IsOn = _data.EndTime != null;
        _label_price.ShowPrice(_data.BillingInfo.billingId);
        if (_drawnObjectIcon && _data.BigImageItemName != "") DrawnObject.MakeIcon(_data.BigImageItemName, _drawnObjectIcon, false);
        var shown = _data.Shows ?? _data.BillingInfo.goodsList ?? [];
        basket.Alive()?.Show(shown);
        if (_data.View != "") basket.Alive()?.place.PictureName = _data.View;
        _itemList.ShowGoods(shown);
    }

    protected override void Refresh()
    {
        _sp_hasBuy.IsOn = _data.HasBuy || Billing.HasOpenOrder(_data.BillingInfo!.billingId);
        _btn_buy.IsOn = !_sp_hasBuy.IsOn;
    }

    public void ClickBuyBtn()
    {
        if (_data.Counted != "") QmAnalyticsHelper.SendPlain(_data.Counted, ("click", 1));
        Buy(_data.BillingInfo!.billingId, _data.BillingInfo.goodsList ?? [], [.. (basket.Alive()?.items ?? _itemList).Select(static item => item.Node)]);
    }

    protected override void OnBought()
    {
        _data.HasBuy = true;
        _data.PayCallBack?.Invoke();
        if (isShowUI) ClickCloseBtnEvent();
    }

    /// <summary>Whoever says no has said it. A touch beside is asked about, unless the offer is over or his already.</summary>
    public override void TapBeside()
    {
        if (!_data.HasQuitConfirm || !IsOffered || _sp_hasBuy.IsOn || _data.HasBuy) base.TapBeside();
        else UIPanel_SecondConfirm.Ask(this, UIPanel_SecondConfirm.KeyType.ResourcePack);
    }
}
