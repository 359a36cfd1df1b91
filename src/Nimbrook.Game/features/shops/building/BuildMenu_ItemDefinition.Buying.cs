/*
 * Tells how many of a build item can still be bought, what is delivered for it, and how a purchase
 * is counted. Left reads the count that CountPurchase raises, so both must use PrefabName with
 * today: false.
 */
namespace Nimbrook;

// What is bought comes as a building site, or as it is.
public sealed partial class BuildMenu_ItemDefinition
{
    bool IsSite => BuildSitePrefabName != "" && BuildSitePrefabName != PrefabName;

    /// <summary>
    /// Null means no limit, which 0 and the default of -1 both give. A limit of 2 with 3 counted
    /// gives 0, not -1.
    /// </summary>
    public override int? Left => BuyLimitOneCycle > 0 ? Math.Max(0, BuyLimitOneCycle - ShopSaveManager.GetPurchased(PrefabName, today: false)) : null;
    public override DateTime? ComesBack => IsIsland && Left == 0 ? UberShopSystem.IslandItemsRenewed : base.ComesBack;
    public override ShipCollectData Delivered => new(BuildSitePrefabName == "" ? PrefabName : BuildSitePrefabName, SaveID, false);
    public override string Gain => IsSite ? $"+ {LanguageManager.GetText("Obj/Name/DI_Build_Build").With(ObjectDef?.Name)}" : base.Gain;

    protected override GemSpendTo Shop => GemSpendTo.BuildShop;

    protected override void CountPurchase()
    {
        base.CountPurchase();
        if (BuyLimitOneCycle > 0) ShopSaveManager.CountPurchase(PrefabName, today: false);
    }
}
