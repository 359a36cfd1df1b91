namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        DeluxeChestBillingID1 = 415,
        DeluxeChestBillingID2 = 416,
        DeluxeChestBillingID3 = 579,
        DeluxeOptionalChestBillingID1 = 417,
        DeluxeOptionalChestBillingID2 = 418,
        DeluxeOptionalChestBillingID3 = 419;
}
