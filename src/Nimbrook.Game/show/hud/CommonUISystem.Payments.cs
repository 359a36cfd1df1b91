namespace Nimbrook;

public sealed partial class CommonUISystem
{
    partial void PreparePayments() => Globals.InitPayWithPayloadBillingDics();
}
