using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>A reward step of the pass of the shore: a row of the sheet "IslandBattlePassData".</summary>
public sealed class IslandBattlePassDataItem(ExcelRow row, int id)
{
    const string UsualReward = "Premium_1_Root,1";

    public readonly int BattleItemID = id;              // its place, from 0
    public readonly int ScoreToFinish = row["ScoreToFinish"].Int32;
    public readonly bool sendToHome = row["sendToHome"].HasValue;       // what lives has no place on the shore

    public IReadOnlyList<RewardItemSystem.RewardID> freeRewardList { get; private set; } = [];
    public IReadOnlyList<RewardItemSystem.RewardID> vipRewardList { get; private set; } = [];

    /// <summary>With each new half: some gifts follow what the player has found by then.</summary>
    public void InitRewardData() => (freeRewardList, vipRewardList) = (Read("freeReward"), Read("vipReward"));

    IReadOnlyList<RewardItemSystem.RewardID> Read(string column)
    {
        string reward = row.Cell(column).String;
        if (reward == "") Log.Error($"a step of the pass of the shore has no {column}");
        return RewardItemSystem.ParseRewardGroup(reward == "" ? UsualReward : string.Join(';', reward.Split(';').Select(WithRealName)), GroupLibUseType.IslandBattlePass)?.groupData ?? [];
    }

    static string WithRealName(string goods) => goods.Split(',') is [var name, var count] ? $"{IslandBattlePassData.MatchRealRewardID(name)},{count}" : goods;
}

/// <summary>What one half of a week is about on the shore: a row of the sheet "IslandBattlePassGroups".</summary>
public sealed class IslandBattlePassDataGroup(ExcelRow row, List<IslandBattlePassDataItem> items)
{
    public readonly GameActionTypeID GoalType = row["GoalType"].Enum<GameActionTypeID>();
    public readonly CategoryID TargetCategory = row["TargetCategory"].Enum<CategoryID>();
    public readonly string Key_Title = row["Key_Title"].String;
    public readonly List<IslandBattlePassDataItem> IslandBattlePassDataItems = items;
}

/// <summary>All that the pass of the shore can be about. Each week has one of each list.</summary>
public static class IslandBattlePassData
{
    public static List<IslandBattlePassDataGroup> IslandBattlePassDataGroups { get; private set; } = [];
    public static List<IslandBattlePassDataGroup> IslandBattlePassPlusDataGroups { get; private set; } = [];       // of the first half of the week

    static ILookup<string, (string Found, string Reward)> customRewards = Enumerable.Empty<(string, string)>().ToLookup(static one => one.Item1);

    public static void Load()
    {
        List<IslandBattlePassDataItem> items = [.. new ExcelTextDatabase().InitByResources(nameof(IslandBattlePassData)).Rows.Select(static (row, place) => new IslandBattlePassDataItem(row, place))];
        var groups = new ExcelTextDatabase().InitByResources("IslandBattlePassGroups").Rows.ToLookup(static row => row["Plus"].HasValue, row => new IslandBattlePassDataGroup(row, items));
        (IslandBattlePassDataGroups, IslandBattlePassPlusDataGroups) = ([.. groups[false]], [.. groups[true]]);
        customRewards = new ExcelTextDatabase().InitByResources("IslandBattlePassRewards").Rows
            .ToLookup(static row => row["customRewardName"].String, static row => (row.Cell("ProgressPrefabName").String, row["RewardPrefabName"].String));
    }

    /// <summary>A name that stands for several things is the first of them for which the player has come far enough, else the last.</summary>
    public static string MatchRealRewardID(string name) =>
        customRewards[name].ToList() is [.., var last] all ? all.Find(static one => MatchObjectDefinition.GetDefinition(one.Found) is { IsKnownOnIsland: true }).Reward ?? last.Reward : name;
}

/// <summary>A step of the running half.</summary>
public sealed class IslandBattlePassTask(IslandBattlePassDataItem data) : PassStep(data.BattleItemID, Consts.IBP_ItemReceived, Consts.IBP_ItemVipReceived)
{
    public readonly IslandBattlePassDataItem Data = data;

    public override int ScoreToFinish => Data.ScoreToFinish;
    public override bool Complete => IslandBattlePassSystem.Instance.IslandBattlePassScore >= Data.ScoreToFinish;
    public override bool HasVip => IslandBattlePassSystem.Instance.isBuyVip;
    public override IReadOnlyList<RewardItemSystem.RewardID> RewardList(bool isVip) => isVip ? Data.vipRewardList : Data.freeRewardList;
}
