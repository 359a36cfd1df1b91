namespace Nimbrook;

/// <summary>What a new castle gives.</summary>
public static class DemonIslandCastleDefinition
{
    static readonly Dictionary<string, RewardItemSystem.RewardGroup?> castleUnlockReward = [];

    public static void LoadDemonIslandCastleConfig() => Load(new ExcelTextDatabase().InitByResources("DemonIslandCastle").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        castleUnlockReward.Clear();
        foreach (var row in rows)
            if (row.Cell("Castle Name").String is var castle
                && !castleUnlockReward.TryAdd(castle, RewardItemSystem.ParseRewardGroup(row.Cell("Reward").String, GroupLibUseType.IslandCastleUnlock)))
                Log.Error($"the castle {castle} has two rewards");
    }

    public static RewardItemSystem.RewardGroup? GetCastleUnlockReward(string castleName) => castleUnlockReward.GetValueOrDefault(castleName);
}
