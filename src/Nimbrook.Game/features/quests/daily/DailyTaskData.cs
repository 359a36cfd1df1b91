using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>What a task of the day looks like, and where it leads. Templates use the names.</summary>
public enum TaskType { MergeItem, MagicOrbs, PlayLevel, GetEgg, WatchVideo, BuyItem, Diamond, Harvest, Heal, Five }

/// <summary>A task that days can bring: a row of the sheet "DailyTaskData".</summary>
public sealed class DailyTaskDataItem(ExcelRow row)
{
    const string UsualReward = "Premium_1_Root,1";

    public readonly int TaskID = row.Cell("Id").Int32;  // what is done of it is stored under this, wherever the row stands
    public readonly TaskType TaskType = row.Cell("TaskType").Enum<TaskType>();
    public readonly GameActionTypeID GoalType = row.Cell("GoalType").Enum<GameActionTypeID>();
    public readonly string PrefabName = row.Cell("PrefabName").String;
    public readonly CategoryID TargetCategory = row.Cell("TargetCategory").Enum<CategoryID>();
    public readonly string Key_Title = row.Cell("Key_Title").String;
    public readonly int TimesToComplete = Math.Max(1, row.Cell("TimesToComplete").Int32);
    public readonly IReadOnlyList<RewardItemSystem.RewardID> rewardList = ReadReward(row.Cell("reward").String);

    /// <summary>What has to be done, for whoever compares it with other tasks.</summary>
    public GameActionTypeID Deed => TaskType == TaskType.PlayLevel ? GameActionTypeID.CompleteLevel : GoalType;

    /// <summary>That its reward holds.</summary>
    public int Energy => rewardList.Where(static reward => reward.type == nameof(RewardItemSystem.RewardType.Energy)).Sum(static reward => reward.count);

    /// <summary>What it asks for; of a kind the last one that the player knows. Empty when anything counts.</summary>
    public string Thing => PrefabName == "" && MatchObjectDefinition.CategoryObjects.GetValueOrDefault($"{TargetCategory}") is { Count: > 0 } kind
        ? (kind.FindLast(static one => one.IsKnown) ?? kind[0]).PrefabName : PrefabName;

    static IReadOnlyList<RewardItemSystem.RewardID> ReadReward(string reward)
    {
        if (reward == "") Log.Error("a task of the day has no reward");
        return RewardItemSystem.ParseRewardGroup(reward == "" ? UsualReward : reward)?.groupData ?? [];
    }
}

/// <summary>The tasks of a day, for camps from this glow on.</summary>
public sealed record DailyTaskDataGroup(int DragonPower, List<DailyTaskDataItem> DailyTaskDataItems);

/// <summary>The tasks that days can bring, and the chests for whoever does them all.</summary>
public static class DailyTaskData
{
    /// <summary>One for each such day, then again from the first.</summary>
    public static List<GoodsData> DayRewards { get; private set; } = [];

    public static List<DailyTaskDataGroup> DailyTaskDataGroups { get; private set; } = [];

    public static void Load()
    {
        DailyTaskDataGroups = Read(new ExcelTextDatabase().InitByResources(nameof(DailyTaskData)));
        DayRewards = new ExcelTextDatabase().InitByResources("DailyTaskChests").Rows.ConvertAll(static row => new GoodsData(row.Cell("DayReward").String, row.Cell("DayCount").Int32));
    }

    internal static List<DailyTaskDataGroup> Read(ExcelTextDatabase table) => [.. table.Rows.GroupBy(static row => row.Cell("DragonPower").Int32).OrderBy(static group => group.Key)
        .Select(static group => new DailyTaskDataGroup(group.Key, [.. group.Select(static row => new DailyTaskDataItem(row))]))];

    public static int GetTaskGroupIndexByDragonPower(int power) => Math.Max(0, DailyTaskDataGroups.FindLastIndex(group => group.DragonPower <= power));
}
