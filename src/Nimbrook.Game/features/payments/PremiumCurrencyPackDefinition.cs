namespace Nimbrook;

/// <summary>One thing in a pack, or an amount of a currency.</summary>
public sealed record BundleItem(string BundleItemID, int Amount);

/// <summary>Something that is sold for money.</summary>
public sealed class PremiumCurrencyPackDefinition
{
    public List<BundleItem> BundleItems = [];
}
