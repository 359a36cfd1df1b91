namespace Nimbrook;

/// <summary>What a merge in the camp can bring besides. Everything it made lies on the board already.</summary>
public static class MergeOffers
{
    public static void Consider(Merge merge)
    {
        if (!Game.InAHomeArea) return;

        if (merge.WithSoulEgg) PaymentPackManager.Instance.TryOpenPanelAuto_SoulEgg();
        if (merge.Kind is { HasDragonPower: true, ChainPosition: >= 2 and <= 4 }) ResourcePack.Consider(merge.Made.Definition!, merge.Count);
        Component_AirShop_Item.CreateAirShop(merge.Made, merge.Place);
    }
}
