namespace Nimbrook;

public enum ForestLootRarity { General, Common, Uncommon, Rare, Epic, Legendary, Activity }

/// <summary>What may be in one of the four chests: a loot table or a single kind, and a better one for the lucky.</summary>
/// <param name="chanceNum">In a thousand.</param>
public sealed record ForestLoot(ForestLootRarity rarity, string loot, string lootPlus, int chanceNum)
{
    const int Deepest = 6;
    static readonly int[] glowOfTables = [60, 140, 300];

    /// <summary>One kind out of it, or "" when its own chance does not hit.</summary>
    public string RandReward(out bool isLucky, bool force)
    {
        isLucky = false;
        if (!force && !ForestManager.Hits(chanceNum)) return "";

        isLucky = ForestManager.Hits(ForestManager.Instance.GetCurLevelLuckyChance());
        return GetShowReward(isLucky);
    }

    /// <summary>What it would have held.</summary>
    public string GetShowReward(bool islucky) => LootTable.GetLoot_CreateIfNecessary(ForCamp(islucky ? lootPlus : loot)).DropPrefab() ?? "";

    /// <summary>"Wood_1_Rare" is "Wood_2_Rare" for a camp that has outgrown the first: what one has hundreds of at home is no find.</summary>
    static string ForCamp(string table)
    {
        int grown = glowOfTables.Count(static glow => LocalDB.TryGetHomeDragonPower() >= glow);
        return table.Split('_') is ["Wood", var depth, var kind] && int.TryParse(depth, out int step) ? $"Wood_{Math.Min(step + grown, Deepest)}_{kind}" : table;
    }
}
