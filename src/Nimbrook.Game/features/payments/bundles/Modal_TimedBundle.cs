namespace Nimbrook;

/// <summary>Odda's basket: what lies in it, what it costs, and how long she stays.</summary>
public sealed class Modal_TimedBundle : PopupUIBase
{
    public UI_Basket basket = null!;
    public Label buttonLabel = null!, timer = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
    }

    public override void OnShowBegin()
    {
        if (BundleService.Pack is not { } pack) return;

        buttonLabel.ShowPrice(pack.BillingId);
        basket.Show(pack.BundleItems.Select(static item => new GoodsData(item.BundleItemID, item.Amount)));
        OnFrame();
    }

    protected override void OnFrame() => timer.Text = LanguageManager.GetText("Script/Daily_Quest _Giver_UI_TimeLeft").Replace("{0}", UIGlobal.GetFormatTime((int)BundleService.SecondsLeft));

    /// <summary>It stays open until the player has it: he may change his mind in the shop.</summary>
    public void OnPurchase()
    {
        if (BundleService.Status == BundleStatus.ACTIVE) Billing.Instance.MainPayWithCallBack(BundleService.BillingId, null, () => { if (this.Alive() != null) ClickCloseBtnEvent(); });
        else ClickCloseBtnEvent();
    }
}
