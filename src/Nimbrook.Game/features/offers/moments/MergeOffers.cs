namespace Nimbrook;

/// <summary>What a merge in the camp can bring besides. Everything it made lies on the board already.</summary>
public static class MergeOffers
{
    /// <param name="merged">The kind that was merged, or that a soul egg stood for.</param>
    /// <param name="count">How many were merged.</param>
    public static void Consider(MatchObjectDefinition merged, DrawnObject made, Vector2 place, int count, bool withSoulEgg)
    {
        if (!Game.InAHomeArea) return;

        if (withSoulEgg) PaymentPackManager.Instance.TryOpenPanelAuto_SoulEgg();
        if (merged.HasDragonPower && merged.ChainPosition is >= 2 and <= 4) ResourcePack.Consider(made.Definition!, count);
        Component_AirShop_Item.CreateAirShop(made, place);
    }
}
