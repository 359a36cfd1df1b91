namespace Nimbrook;

public enum IslandDiscoveryItemType { None, Build2, Dig, Chest, Res2 }

// What only the island knows.
public partial class MatchObjectDefinition
{
    public string Template = "";                        // under which its tables list it
    public bool IsUnique;                               // there may be one only
    public int MKExp;
    public bool CollectVFX;

    public IslandDiscoveryItemType IslandDiscoveryItemType;
    public bool IsBuild => ContainsKey(DelayFinishTo) && !HasCategory(CategoryID.booster);

    internal void ReadIsland(ExcelRow row)
    {
        Template = row.Cell("Template").String;
        IsUnique = row.Cell("Is Unique?").Bool;
        MKExp = row.Cell("MK_A_EXP").Int32;
        CollectVFX = row.Cell("Collect VFX").Bool;
        if (!HasChain) return;

        IslandDiscoveryItemType = row.Cell("DemonIsland Discover Tag").String switch
        {
            "build2" => IslandDiscoveryItemType.Build2, "dig" => IslandDiscoveryItemType.Dig, "chest" => IslandDiscoveryItemType.Chest, "res2" => IslandDiscoveryItemType.Res2,
            _ => IslandDiscoveryItemType.None,
        };
    }
}
