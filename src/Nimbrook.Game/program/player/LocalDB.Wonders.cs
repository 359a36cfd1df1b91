namespace Nimbrook;

// The wonders of the camp, for those who ask while the player is away.
public static partial class LocalDB
{
    const int Item = 1;                                 // the kind of goods
    const string KnownWonders = "WonderItm";

    /// <summary>How many of each there were when the player left the camp: on the land, in loot orbs and on ships.</summary>
    public static readonly Dictionary<string, int> AllWondersInHomeDict = [];

    static List<MatchObjectDefinition> Wonders => MatchObjectDefinition.CategoryObjects.GetValueOrDefault(nameof(CategoryID.Wonders)) ?? [];

    public static void UpdateHomeWondersBeforeEnterLevel()
    {
        var packed = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        foreach (var orb in XUtils.Tools.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs) ?? [])
            if (orb is { Dead: false, HasCustomLoot: true })
                foreach (string name in orb.CustomLootBundle.GetAllListPrefabNames()) packed[name] = packed.GetValueOrDefault(name) + 1;

        AllWondersInHomeDict.Clear();
        foreach (var wonder in Wonders)
        {
            int count = packed.GetValueOrDefault(wonder.PrefabName) + (XUtils.Tools.GetDefAvailableObject(wonder.PrefabName)?.Count ?? 0);
            if (count > 0) AllWondersInHomeDict[wonder.PrefabName] = count;
        }
    }

    /// <summary>The discovered wonders as goods, for others who see the player's card.</summary>
    public static string GetWonderItemJsonData() => LocalSaveManager.GetString(KnownWonders, "");

    public static void UpdateWonderItemJsonData()
    {
        if (Game.InAHomeArea) LocalSaveManager.SetString(KnownWonders, TextOfWonders(GetDiscoveredWonders()));
    }

    /// <summary>How many of each stand in the camp, as it is now or as the player left it. One that is gone still counts as one.</summary>
    public static List<GoodsData> GetDiscoveredWonders() => !Game.InAHomeArea ? WondersIn(GetWonderItemJsonData())
        : [.. Wonders.Where(static wonder => wonder.IsKnown).Select(static wonder => new GoodsData(GoodsType.Item, wonder.PrefabName, Math.Max(1, DrawnObject.GetDefObject(wonder.PrefabName)?.Count ?? 0)))];

    public static string TextOfWonders(List<GoodsData> wonders) =>
        JsonText.Of(wonders.ConvertAll(static wonder => new Dictionary<string, object?> { ["type"] = Item, ["name"] = wonder.goodsName, ["count"] = wonder.goodsCount }));

    public static List<GoodsData> WondersIn(string? text) => QuenbyJson.Deserialize(text) is not List<object?> list ? []
        : [.. list.OfType<Dictionary<string, object?>>().Select(static wonder => new GoodsData(GoodsType.Item, ServerUtils.GetString(wonder, "name"), ServerUtils.GetInt(wonder, "count")))];
}
