namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        EnergyGiftBillindID1 = -35,
        EnergyGiftBillindID2 = -36,
        EnergyGiftBillindID3 = -37,
        PrimaryPackBillingID1 = 401,
        PrimaryPackBillingID2 = 402,
        PrimaryPackBillingID3 = 403,
        PrimaryPackBillingID4 = 404,
        PrimaryPackBillingID5 = 405,
        PrimaryPackBillingID6 = 406,
        PrimaryPackExtra3BillingID1 = 407,
        PrimaryPackExtra3BillingID2 = 408,
        PrimaryPackExtra4BillingID1 = 409,
        PrimaryPackExtra4BillingID2 = 410,
        PrimaryPackExtra5BillingID1 = 411,
        PrimaryPackExtra5BillingID2 = 412,
        PrimaryPackExtra6BillingID1 = 413,
        PrimaryPackExtra6BillingID2 = 414;
}
