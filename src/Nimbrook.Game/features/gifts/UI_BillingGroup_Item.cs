namespace Nimbrook;

/// <summary>The page of an offer in the gift centre. InitPanel fills what stays; OnRefresh follows each second, and after each purchase.</summary>
public abstract class UI_BillingGroup_Item : UIBase
{
    /// <summary>It is the one in front.</summary>
    public bool isShowing => Node.IsOn;

    /// <param name="timeLeft">Of the offer.</param>
    /// <param name="bought">Without it the page shows at once what the purchase has changed.</param>
    protected internal static void Buy(BillingData pack, TimeSpan timeLeft, Action? bought = null)
    {
        Billing.SellUntil(TimeC.Cn.Now + timeLeft, pack.billingId);
        Billing.Instance.MainPayWithCallBack(pack, bought ?? UIPanel_BillingGroup.RefreshOpen);
    }

    /// <summary>Nobody spends gems by mistake: asks first, or says that there are too few.</summary>
    protected internal static void AskForGems(string name, MatchObjectDefinition? focus, int price, Action buy)
    {
        if (Game.CanMakePurchase && !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) return;

        ModalConfirmPurchaseDefinition.Ask(UILayer.PopupFront, name, CurrencyID.Premium, price, focus, buy);
    }

    protected internal static void ShowPrice(Label label, int price)
    {
        label.Text = price.ToString("n0");
        Currencies.MarkPrice(label, Currencies.CanAfford(CurrencyID.Premium, price));
    }
}
