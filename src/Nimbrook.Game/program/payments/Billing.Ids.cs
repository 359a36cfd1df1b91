namespace Nimbrook;

// The numbers under which the shop knows what is sold stand with the features that sell it. Numbers below 0 are sold like all others.
public sealed partial class Billing
{
    public const int NoBillingID = -1, BattlePassBillindIDGold = 38;
}
