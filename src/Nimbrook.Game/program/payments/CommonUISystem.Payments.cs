namespace Nimbrook;

public sealed partial class CommonUISystem
{
    partial void PreparePayments()
    {
        Globals.InitPayWithPayloadBillingDics();
        UIGlobal.RequestAllPaymentDatas();
    }

    /// <summary>The shop names its orders again: whatever the player did not get so far comes now.</summary>
    partial void AskForPurchases(LevelData level)
    {
        if (level.IsAHomeArea) Billing.RestorePurchases();
    }
}
