namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        MiniBattlePassWithoutLeafBillingID = 422,
        MiniBattlePassPlusBillingID = 438,
        MiniBattlePassGiftBillindIDLeft = -33,
        MiniBattlePassGiftBillindIDRight = -34;
}
