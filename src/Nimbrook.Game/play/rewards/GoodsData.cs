using System.Globalization;
using System.Text.Json.Serialization;
using CorvaneGames.Nimbrook.Activity;

namespace Nimbrook;

/// <summary>What kind of thing a reward gives. Stored rewards keep the numbers.</summary>
public enum GoodsType
{
    None, Item, Emblems, Premium, Energy, Life, UnlimitedWork, EventObjectData, Billing, IslandEnergy, IslandPower, Special_OtherCurrency,
    Special_ElfRetrieve = 101, EventMythicFragment, HalloweenHammer, ThanksgivingHammer,
}

/// <summary>One entry of a reward: its kind, its name and how many.</summary>
[method: JsonConstructor]
public sealed record GoodsData(GoodsType goodsType, string goodsName, int goodsCount)
{
    /// <summary>Opens a mystery box.</summary>
    public const string TicketForBox = "MysteryBoxTicket";
    const int ShortWork = 900, LongWork = 3600;             // seconds

    /// <summary>The name says the kind. Where that is no thing of its own, the thing that shows it takes the name's place.</summary>
    public GoodsData(string goodsName, int goodsCount) : this(KindOf(goodsName), ThingFor(goodsName, goodsCount), goodsCount) { }

    /// <summary>The goods of a text such as "gems,2;Mystery_Egg_1,1".</summary>
    public static List<GoodsData> GetGoodsData(string? rewardsStr)
    {
        var goods = new List<GoodsData>();
        string[] parts = string.IsNullOrEmpty(rewardsStr) ? [] : rewardsStr.Split(',', ';');
        for (int i = 0; i + 1 < parts.Length; i += 2)
        {
            int.TryParse(parts[i + 1], NumberStyles.Integer, CultureInfo.InvariantCulture, out int count);
            goods.Add(new(BattlePassElfConfig.GetCurMonthBattlePassElfName(parts[i]), count));
        }
        return goods;
    }

    static GoodsType KindOf(string name) => name switch
    {
        "UnlimitedWork" => GoodsType.UnlimitedWork,
        "Energy" => GoodsType.Energy,
        "Premium" or "gems" => GoodsType.Premium,
        "Emblems" => GoodsType.Emblems,
        ADTicketManager.TicketObjectPrefabName or TicketForBox => GoodsType.Special_OtherCurrency,
        "HalloweenHammer" => GoodsType.HalloweenHammer,
        "ThanksgivingHammer" => GoodsType.ThanksgivingHammer,
        _ => name.StartsWith("WonderFragment", StringComparison.Ordinal) ? GoodsType.EventMythicFragment : GoodsType.Item,
    };

    /// <summary>The thing that shows it in lists.</summary>
    [JsonIgnore] public string IconName => goodsType switch { GoodsType.Emblems => "Element_ElvesCoins_0", GoodsType.IslandEnergy => "UI_DemonIslandVigorCollect", _ => goodsName };

    /// <summary>What shows that creatures work without a break for so many seconds.</summary>
    public static string ThingForWork(int seconds) => "Element_UnlimitedElfEnergy_" + (seconds <= ShortWork ? 1 : seconds <= LongWork ? 2 : 3);

    static string ThingFor(string name, int count) => KindOf(name) switch
    {
        GoodsType.UnlimitedWork => ThingForWork(count),
        GoodsType.Energy => PrefabDB.kPrefabName_Currency_Energy,
        GoodsType.Premium => Currencies.CurrencyIconPrefabs[CurrencyID.Premium],
        GoodsType.Emblems => "none",
        _ => name,
    };
}
