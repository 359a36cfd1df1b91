using System.Globalization;

namespace Nimbrook;

/// <summary>Cards in the order in which they can be taken. Pool 0 comes first; of the others the player gets the first one that is for him.</summary>
public sealed class InfinityConfigData
{
    public Dictionary<string, InfinityItemPool> packDict = [];      // by number

    public InfinityItemPool? GetItemPool(int number) => packDict.GetValueOrDefault(number.ToString(CultureInfo.InvariantCulture)) is { itemList.Count: > 0 } pool ? pool : null;
}

public sealed class InfinityItemPool
{
    public ConfigTypeData? configType;          // null: for everybody
    public List<InfinityItem> itemList = [];
    public bool isLoopPool;                     // whoever is in it stays
}

public sealed class InfinityItem
{
    public string ID = "", reward = "";
    public int cost, billingID;                 // cost 0: free. The price itself is the shop's

    public bool IsFree => cost == 0;
}
