namespace Nimbrook;

public static partial class Features
{
    static Feature Craftsmen() => new()
    {
        Buttons = [new("Craftsmen") { Shows = static place => place.IsDemonIsland }],
        Purchases = { [Billing.IslandExtraWorkerBillingID] = static (_, _) => UIPanel_Worker.BuySucceedCallBack() },
    };
}
