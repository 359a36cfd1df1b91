namespace Nimbrook;

/// <summary>One step into the wood. All chances are in a thousand.</summary>
public sealed class ForestLevelData
{
    const int Chests = 4;

    public readonly int index;                              // from 1 to 50
    public readonly List<ForestLoot> rewardLootList;        // always four; the first is what every chest holds when nothing better hits
    public readonly int defaultDropCount, luckyDropCount, luckyDropChance;
    public readonly int extraRewardPrice;                   // in gems, for a second chest; only safe levels have one
    public readonly int LuckyRewardChanceUp, LuckyRewardChanceDown, LuckyRewardMaxChance;
    public readonly int MonsterChanceUp1, MonsterChanceDown1, MonsterMaxChance1;    // in the first run of a day
    public readonly int MonsterChanceUp2, MonsterChanceDown2, MonsterMaxChance2;    // in later ones

    public ForestLevelData(ExcelRow row)
    {
        index = row["ForestID"].Int32;
        (defaultDropCount, luckyDropCount, luckyDropChance) = (row["DefaultNum"].Int32, row["LootNum"].Int32, Thousandths("LootNumChance"));
        extraRewardPrice = row["ChestPrice"].Int32;
        (LuckyRewardChanceUp, LuckyRewardChanceDown, LuckyRewardMaxChance) = (Thousandths("RewardChanceUp"), Thousandths("RewardChanceDown"), Thousandths("RewardChanceHighest"));
        (MonsterChanceUp1, MonsterChanceDown1, MonsterMaxChance1) = (Thousandths("MonsterChanceUp1"), Thousandths("MonsterChanceDown1"), Thousandths("MonsterChanceHighest1"));
        (MonsterChanceUp2, MonsterChanceDown2, MonsterMaxChance2) = (Thousandths("MonsterChanceUp2"), Thousandths("MonsterChanceDown2"), Thousandths("MonsterChanceHighest2"));

        var first = Loot(1, 1000);
        rewardLootList = [first, .. Enumerable.Range(2, Chests - 1).Select(i => row[$"Item{i}Rarity"].HasValue ? Loot(i, Thousandths($"Item{i}LootChance")) : first)];

        int Thousandths(string column) => (int)(row[column].Float * 1000);
        ForestLoot Loot(int i, int chance) => new(row[$"Item{i}Rarity"].Enum<ForestLootRarity>(), row[$"Item{i}Loot"].String, row[$"Item{i}LootPlus"].String, chance);
    }

    public bool IsSafeLevel => extraRewardPrice > 0;

    /// <summary>Whether the player gets past it without meeting the hushling.</summary>
    public bool DuJie() => ForestManager.Instance.SafeLevelCount > 0 || IsSafeLevel || !ForestManager.Hits(ForestManager.Instance.GetMonsterChance());

    /// <summary>The better chests are tried first. The second one that is opened never repeats the first, and is a better one when that was not.</summary>
    /// <param name="excludeIndex">The first, or -1.</param>
    /// <returns>Null only when the sheet is broken.</returns>
    public (string Name, int Count)? GetReward(int excludeIndex, out int idx, out bool isLucky)
    {
        string thing = "";
        isLucky = false;
        for (idx = 1; idx < Chests; idx++)
        {
            if (idx == excludeIndex) continue;

            thing = rewardLootList[idx].RandReward(out isLucky, force: excludeIndex == 0 && idx == Chests - 1);
            if (thing != "") break;
        }
        if (thing == "")
        {
            idx = 0;
            thing = rewardLootList[0].RandReward(out isLucky, force: true);
        }
        if (thing == "") return null;

        int count = ForestManager.Hits(luckyDropChance) ? luckyDropCount : defaultDropCount;
        return (ForestPrefabConfig.GetForestObjPrefabName(ForestManager.Instance.Theme, thing), count);
    }
}
