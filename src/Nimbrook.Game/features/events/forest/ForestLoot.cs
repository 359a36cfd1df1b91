namespace Nimbrook;

public enum ForestLootRarity { General, Common, Uncommon, Rare, Epic, Legendary, Activity }

/// <summary>What may be in one of the four chests: a loot table or a single kind, and a better one for the lucky.</summary>
/// <param name="chanceNum">In a thousand.</param>
public sealed record ForestLoot(ForestLootRarity rarity, string loot, string lootPlus, int chanceNum)
{
    /// <summary>One kind out of it, or "" when its own chance does not hit.</summary>
    public string RandReward(out bool isLucky, bool force)
    {
        isLucky = false;
        if (!force && !ForestManager.Hits(chanceNum)) return "";

        isLucky = ForestManager.Hits(ForestManager.Instance.GetCurLevelLuckyChance());
        return GetShowReward(isLucky);
    }

    /// <summary>What it would have held.</summary>
    public string GetShowReward(bool islucky) => LootTable.GetLoot_CreateIfNecessary(islucky ? lootPlus : loot).DropPrefab() ?? "";
}
