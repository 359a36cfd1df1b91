namespace Nimbrook;

/// <summary>A pack for money, as whoever sells it wants it shown.</summary>
public sealed class UIPanel_CommonPackData : PopupUIBaseData
{
    public BillingData? BillingInfo;
    public Action? PayCallBack;                         // after the goods were given; it may show something
    public string Title = "", Body = "";
    public string Off = "";                             // on a badge; empty hides it
    public string BigImageItemName = "";                // some thing of the world
    public DateTime? EndTime;                           // by the server's clock; then the panel closes
}

/// <summary>Sells a single pack for money, for any feature that has a billing id and goods.</summary>
public sealed class UIPanel_CommonPack : PopupUIBase
{
    public Label _label_header = null!, _label_body = null!, _label_price = null!, _label_off = null!, _label_time = null!;
    public Node _grid_itemRoot = null!;
    public UI_ItemCard _prefab_item = null!;
    public Component_Vexa_DrawnObjectIcon _drawnObjectIcon = null!;

    readonly List<UI_ItemCard> _itemList = [];

    UIPanel_CommonPackData _data = null!;
    int shownSecond = -1;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
    }

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        _data = (UIPanel_CommonPackData)data;
        (_label_header.Text, _label_body.Text, _label_off.Text) = (_data.Title, _data.Body, _data.Off);
        _label_off.Node.Parent!.IsOn = _data.Off != "";
        _label_price.Text = UIGlobal.GetOrrinIdPrice(_data.BillingInfo!.billingId);
        if (_data.BigImageItemName != "") DrawnObject.MakeIcon(_data.BigImageItemName, _drawnObjectIcon, false);
        foreach (var item in _itemList) item.Node.Destroy();
        _itemList.Clear();
        foreach (var goods in _data.BillingInfo.goodsList ?? [])
        {
            _itemList.Add(_prefab_item.Node.Copy(_grid_itemRoot).Get<UI_ItemCard>()!);
            _itemList[^1].Node.IsOn = true;
            _itemList[^1].InitIcon(goods);
            _itemList[^1].SetSpItemBgForPaymentPackItem(goods);
        }
    }

    protected override void OnFrame()
    {
        if (_data?.EndTime is not { } end || (int)(end - TimeC.Cn.Now).TotalSeconds is var left && left == shownSecond) return;

        shownSecond = left;
        _label_time.Text = UIGlobal.GetFormatTime(left);
        if (left <= 0 && isShowUI) ClickCloseBtnEvent();
    }

    public void ClickBuyBtn() => Billing.Instance.MainPayWithCallBack(_data.BillingInfo!.billingId, _data.BillingInfo.goodsList ?? [], () =>
    {
        _data.PayCallBack?.Invoke();
        if (!IsDestroyed) ClickCloseBtnEvent();
    });
}
