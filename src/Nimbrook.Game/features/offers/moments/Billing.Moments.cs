namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        ResourceBillingID1 = 308,
        ResourceBillingID2 = 309,
        ResourceBillingID3 = 310,
        ResourceBillingID4 = 311,
        ResourceBillingID5 = 312,
        ResourceBillingID6 = 313;
}
