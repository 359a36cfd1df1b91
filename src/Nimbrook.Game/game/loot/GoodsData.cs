namespace Nimbrook;

/// <summary>What kind of thing a reward gives. Stored rewards keep the numbers.</summary>
public enum GoodsType
{
    None, Item, Emblems, Premium, Energy, Life, UnlimitedWork, EventObjectData, Billing, IslandEnergy, IslandPower, Special_OtherCurrency,
    Special_ElfRetrieve = 101, EventMythicFragment, HalloweenHammer, ThanksgivingHammer,
}

/// <summary>One entry of a reward: its kind, its name and how many.</summary>
public sealed record GoodsData(GoodsType goodsType, string goodsName, int goodsCount);
