namespace Nimbrook;

// Packs for the island, each in its own time.
public sealed partial class DemonIslandManager
{
    static GoodsData Vigour(int count) => new(GoodsType.IslandEnergy, "IslandEnergy", count);
    static GoodsData Helper => new(GoodsType.Item, "DI_Item_MagicCraftsman", 1);

    public static readonly BillingData
        IslandVigorOnceBillingID = new(Billing.IslandVigorOnceBillingID, [Vigour(500)]),
        IslandDailyVigorBilling1 = new(Billing.IslandDailyVigorBilling1, [Vigour(70)]),
        IslandDailyVigorBilling2 = new(Billing.IslandDailyVigorBilling2, [Vigour(150)]),
        IslandDailyVigorBilling3 = new(Billing.IslandDailyVigorBilling3, [Vigour(310)]),
        IslandWorkdayVigorBillingID = new(Billing.IslandWorkdayVigorBillingID, [Helper, Vigour(400)]),
        IslandWeekendVigorBillingID = new(Billing.IslandWeekendVigorBillingID, [Vigour(300), Helper, new(GoodsType.Item, "Treasure_Gem_1", 2)]),
        IslandQuickBuildBillingID = new(Billing.IslandQuickBuildBillingID, [Helper, Vigour(150)]);

    public void TryShowDailyEnergyBillingPanel() => NotBuilt.Yet("packs for the island");
    public void TryShowWeekendEnergyBillingPanel() => NotBuilt.Yet("packs for the island");
    public void TryShowWorkdayEnergyBillingPanel() => NotBuilt.Yet("packs for the island");
    public void TryShowQuickEnergyBillingPanel() => NotBuilt.Yet("packs for the island");

    /// <summary>After vigour was spent on a rock.</summary>
    public void TryShowOnceEnergyBillingPanel() => NotBuilt.Yet("packs for the island");

    /// <summary>When all craftsmen are busy.</summary>
    public void TryShowWorkerBillingPanel() => NotBuilt.Yet("packs for the island");
}
