namespace Nimbrook;

public enum IslandDiscoveryItemType { None, Build2, Dig, Chest, Res2 }

// What only the island knows.
public partial class MatchObjectDefinition
{
    public string Template = "";                        // under which its tables list it
    public float Delay;                                 // seconds of building, or of endless energy
    public string DelayFinishTo = "";                   // what a building site becomes
    public bool IsUnique;                               // there may be one only
    public int MKExp, Score;
    public bool CollectVFX;

    public IslandDiscoveryItemType IslandDiscoveryItemType;
    public DiscoveryItemStateID m_islandDiscoveryState = DiscoveryItemStateID.Undiscovered;

    public bool IsBoostCR => PrefabName == "DI_Item_CraftsmanGem_5";
    public bool IsBoostWR => PrefabName == "DI_Item_MagicCraftsman";
    public bool IsBuild => ContainsKey(DelayFinishTo) && !HasCategory(CategoryID.booster);

    internal void ReadIsland(ExcelRow row)
    {
        Template = row.Cell("Template").String;
        Delay = row.Cell("Delay").Float;
        DelayFinishTo = row.Cell("Delay_FinishTo").String;
        IsUnique = row.Cell("Is Unique?").Bool;
        MKExp = row.Cell("MK_A_EXP").Int32;
        Score = row.Cell("Score").Int32;
        CollectVFX = row.Cell("Collect VFX").Bool;
        if (!HasChain) return;

        if (Prediscovered) m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        IslandDiscoveryItemType = row.Cell("DemonIsland Discover Tag").String switch
        {
            "build2" => IslandDiscoveryItemType.Build2, "dig" => IslandDiscoveryItemType.Dig, "chest" => IslandDiscoveryItemType.Chest, "res2" => IslandDiscoveryItemType.Res2,
            _ => IslandDiscoveryItemType.None,
        };
    }
}
