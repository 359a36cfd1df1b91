namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        BattlePassBillindIDDefault = 23,
        BattlePassDLCBillingID = 29,
        BattlePassBillindIDTest1 = 31,
        BattlePassBillindIDTest2 = 32;
}
