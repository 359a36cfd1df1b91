namespace Nimbrook;

/// <summary>The last days of a pass: what the next thirty cost, and what comes on top.</summary>
public sealed class UIPanel_PayRecharge : PackPanel
{
    // from the template
    public UI_Basket basket = null!;
    public Label title = null!, body = null!, price = null!;

    PayRechargeManager.PanelType type;
    int daysBefore;

    protected override bool IsOffered => PayRechargeManager.GetRemainDay(type) <= daysBefore;       // more once it is paid

    protected override int DaysItLasts => ConcentrateWorkC.DaysOfPass;

    public override void OnShowBegin()
    {
        type = PayRechargeManager.CurPanelType;
        daysBefore = PayRechargeManager.GetRemainDay(type);
        title.Text = type == PayRechargeManager.PanelType.DailyPass ? CnConst.PayRecharge.Title.DailyPass : CnConst.PayRecharge.Title.Subscription;
        body.Text = CnConst.PayRecharge.Body.Rewards.With(daysBefore);
        if (PayRechargeManager.GetPack(type) is { } pack) price.ShowPrice(pack.BillingId);
        basket.Show(PayRechargeManager.GetRewardList(type));
        base.OnShowBegin();
    }

    protected override void Refresh() { }

    public void Recharge()
    {
        if (PayRechargeManager.GetPack(type) is { } pack) Buy(pack.BillingId, [], [.. basket.items.Select(static item => item.Node)]);
    }
}
