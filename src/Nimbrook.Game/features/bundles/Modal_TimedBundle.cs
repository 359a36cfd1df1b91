namespace Nimbrook;

/// <summary>What Odda sells for a while.</summary>
public sealed class UIPanelData_TimedBundle(PremiumCurrencyPackDefinition? pack, Func<double> secondsLeft, Func<bool> isOpen) : PopupUIBaseData
{
    public PremiumCurrencyPackDefinition? Pack => pack;
    public double SecondsLeft => secondsLeft();
    public bool IsOpen => isOpen();
    public Action? Bought { get; init; }
}

/// <summary>Odda's basket: what lies in it, what it costs, and how long she stays.</summary>
public sealed class Modal_TimedBundle : PopupUIBase
{
    public UI_Basket basket = null!;
    public Label title = null!, buttonLabel = null!, timer = null!;

    UIPanelData_TimedBundle? offer;

    public override void InitPanel() => InitAsPopup(UIPriority.Unique);

    public override void InitFromAfferentData(PopupUIBaseData data) => offer = data as UIPanelData_TimedBundle;

    public override void OnShowBegin()
    {
        if (offer?.Pack is not { } pack) return;

        title.Text = LanguageManager.GetText(pack.PackNameKey);
        buttonLabel.ShowPrice(pack.BillingId);
        basket.Show(pack.BundleItems.Select(static item => new GoodsData(item.BundleItemID, item.Amount)));
        OnFrame();
    }

    protected override void OnFrame() => timer.Text = LanguageManager.GetText("Script/Daily_Quest _Giver_UI_TimeLeft").With(UIGlobal.GetFormatTime((int)(offer?.SecondsLeft ?? 0)));

    /// <summary>It stays open until the player has it: he may change his mind in the shop.</summary>
    public void OnPurchase()
    {
        if (offer is { IsOpen: true, Pack: { } pack, Bought: var bought })
        {
            Billing.SellUntil(TimeC.Cn.Now.AddSeconds(offer.SecondsLeft), pack.BillingId);
            Billing.Instance.MainPayWithCallBack(pack.BillingId, null, () =>
            {
                if (this.Alive() != null) ClickCloseBtnEvent();
                bought?.Invoke();
            });
        }
        else ClickCloseBtnEvent();
    }
}
