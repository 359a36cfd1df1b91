namespace Nimbrook;

/// <summary>What one day brings to somebody who has come back.</summary>
/// <param name="Index">From 1.</param>
public sealed record ReturnRewardDataItem(int Index, IReadOnlyList<RewardItemSystem.RewardID> RewardList);

/// <summary>The gifts for those who come back: a row of days for each size of camp.</summary>
public static class ReturnRewardData
{
    const string UsualReward = "Premium_1_Root,1";

    static readonly int[] glowOfGroups = [200, 2500, int.MaxValue];       // up to there
    static readonly List<List<ReturnRewardDataItem>> ReturnRewardDataGroups = [];

    /// <summary>For the camp as it is now.</summary>
    public static IReadOnlyList<ReturnRewardDataItem> Days => ReturnRewardDataGroups.Count == 0 ? [] : ReturnRewardDataGroups[GroupFor(LocalDB.TryGetHomeDragonPower())];

    public static void Load()
    {
        ReturnRewardDataGroups.Clear();
        foreach (var days in new ExcelTextDatabase().InitByResources(nameof(ReturnRewardData)).Rows.GroupBy(static row => row.Cell("Group").Int32).OrderBy(static group => group.Key))
            ReturnRewardDataGroups.Add([.. days.OrderBy(static row => row.Cell("Index").Int32).Select(Read)]);
    }

    /// <summary>The first one also stands for those that are missing.</summary>
    public static int GroupFor(int glow)
    {
        int group = Array.FindIndex(glowOfGroups, most => glow <= most);
        return group < ReturnRewardDataGroups.Count ? group : 0;
    }

    static ReturnRewardDataItem Read(ExcelRow row)
    {
        int day = row.Cell("Index").Int32;
        string goods = row.Cell("RewardPrefabName").String;
        if (goods == "") Log.Error($"nothing for day {day} of those who come back");
        return new(day, RewardItemSystem.ParseRewardGroup(goods == "" ? UsualReward : goods)?.groupData ?? []);
    }
}
