namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        IslandUberShopBillingID1 = 453,
        IslandUberShopBillingID2 = 454,
        IslandUberShopBillingID3 = 455,
        IslandExtraWorkerBillingID = 456,
        IslandVigorOnceBillingID = 457,
        IslandDailyVigorBilling1 = 458,
        IslandDailyVigorBilling2 = 459,
        IslandDailyVigorBilling3 = 460,
        IslandWorkdayVigorBillingID = 461,
        IslandWeekendVigorBillingID = 462,
        IslandQuickBuildBillingID = 463;
}
