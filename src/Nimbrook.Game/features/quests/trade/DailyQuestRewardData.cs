namespace Nimbrook;

/// <summary>What a finished trade brings, on one side of the pass.</summary>
public sealed class DailyQuestRewardDataItem(string reward)
{
    const string UsualReward = "Premium_1_Root,1";

    public readonly RewardItemSystem.RewardGroup rewardList = Read(reward);

    /// <summary>It stands for all of them on a card.</summary>
    public GoodsData First => rewardList.groupData[0].ToGoods();

    static RewardItemSystem.RewardGroup Read(string reward)
    {
        if (RewardItemSystem.ParseRewardGroup(reward, GroupLibUseType.DailyQuest) is { groupData.Count: > 0 } read) return read;

        Log.Error($"a row of the trader's pass has no reward: \"{reward}\"");
        return RewardItemSystem.ParseRewardGroup(UsualReward)!;
    }
}

/// <summary>The rows of one period.</summary>
public sealed record DailyQuestRewardDataGroup(int GroupIndex, List<DailyQuestRewardDataItem> DailyQuestRewardDataItems);

/// <summary>What the trader's pass gives, from the sheet of that name. The periods take the groups in turn.</summary>
public static class DailyQuestRewardData
{
    public static List<DailyQuestRewardDataGroup> DataGroups { get; private set; } = [];

    /// <summary>For whoever has paid for them.</summary>
    public static List<DailyQuestRewardDataGroup> VipDataGroups { get; private set; } = [];

    public static void Load()
    {
        var groups = new ExcelTextDatabase().InitByResources(nameof(DailyQuestRewardData)).Rows.GroupBy(static row => row.Cell("GroupIndex").Int32).ToList();
        DataGroups = Side("reward");
        VipDataGroups = Side("vipReward");

        List<DailyQuestRewardDataGroup> Side(string column) => groups.ConvertAll(group => new DailyQuestRewardDataGroup(group.Key, [.. group.Select(row => new DailyQuestRewardDataItem(row.Cell(column).String))]));
    }
}
