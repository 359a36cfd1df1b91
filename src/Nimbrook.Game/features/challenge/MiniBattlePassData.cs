using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>A reward step of the merge challenge: a row of the sheet "MiniBattlePassData".</summary>
public sealed class MiniBattlePassDataItem(ExcelRow row, int id)
{
    const string UsualReward = "Premium_1_Root,1";

    public readonly int BattleItemID = id;              // its place, from 0
    public readonly int ScoreToFinish = row["ScoreToFinish"].Int32;

    readonly IReadOnlyList<RewardItemSystem.RewardID> freeReward = Read(row, "freeReward"), vipReward = Read(row, "vipReward");

    /// <summary>While the leaf season runs, those of the leaf season.</summary>
    public IReadOnlyList<RewardItemSystem.RewardID> RewardList(bool isVip) =>
        MiniBattlePassSystem.IsLeafActivityNow ? Read(row, isVip ? "leafVipReward" : "leafFreeReward") : isVip ? vipReward : freeReward;

    static IReadOnlyList<RewardItemSystem.RewardID> Read(ExcelRow row, string column)
    {
        string reward = row.Cell(column).String;
        if (reward == "") Log.Error($"a step of the merge challenge has no {column}");
        return RewardItemSystem.ParseRewardGroup(reward == "" ? UsualReward : reward, GroupLibUseType.MiniBattlePass)?.groupData ?? [];
    }
}

/// <summary>What one half of a week is about: a row of the sheet "MiniBattlePassGroups".</summary>
public sealed class MiniBattlePassDataGroup(ExcelRow row, List<MiniBattlePassDataItem> items)
{
    public readonly int VIPCost = row["VIPCost"].Int32;             // gems
    public readonly GameActionTypeID GoalType = row["GoalType"].Enum<GameActionTypeID>();
    public readonly CategoryID TargetCategory = row["TargetCategory"].Enum<CategoryID>();
    public readonly string Key_Title = row["Key_Title"].String;
    public readonly List<MiniBattlePassDataItem> MiniBattlePassDataItems = items;
}

/// <summary>All that the merge challenge can be about. Each week has one of each list.</summary>
public static class MiniBattlePassData
{
    public static List<MiniBattlePassDataGroup> MiniBattlePassDataGroups { get; private set; } = [];
    public static List<MiniBattlePassDataGroup> MiniBattlePassPlusDataGroups { get; private set; } = [];       // of the first half of the week

    public static void Load()
    {
        var items = new ExcelTextDatabase().InitByResources(nameof(MiniBattlePassData)).Rows.ToLookup(IsPlus);
        var groups = new ExcelTextDatabase().InitByResources("MiniBattlePassGroups").Rows.ToLookup(IsPlus);
        MiniBattlePassDataGroups = Read(isPlus: false);
        MiniBattlePassPlusDataGroups = Read(isPlus: true);

        List<MiniBattlePassDataGroup> Read(bool isPlus)
        {
            List<MiniBattlePassDataItem> steps = [.. items[isPlus].Select(static (row, place) => new MiniBattlePassDataItem(row, place))];
            return [.. groups[isPlus].Select(row => new MiniBattlePassDataGroup(row, steps))];
        }
    }

    static bool IsPlus(ExcelRow row) => row["Plus"].HasValue;
}
