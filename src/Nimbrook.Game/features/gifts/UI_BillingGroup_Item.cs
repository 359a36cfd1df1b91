namespace Nimbrook;

/// <summary>The page of an offer in the gift centre.</summary>
public abstract class UI_BillingGroup_Item : UIBase
{
    public UIPanel_BillingGroup BillingGroup = null!;

    /// <summary>It is the one in front.</summary>
    public bool isShowing => Node.IsOn;

    /// <summary>Once, before it is seen: pictures and prices. What changes is for OnRefresh, which follows each second and after each purchase.</summary>
    public override void InitPanel() => base.InitPanel();

    /// <summary>The open panel shows at once what the purchase has changed.</summary>
    protected static void Buy(BillingData pack) => Billing.Instance.MainPayWithCallBack(pack, UIPanel_BillingGroup.RefreshOpen);
}
