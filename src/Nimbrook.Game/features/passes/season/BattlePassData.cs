using CorvaneGames.Nimbrook.Goals;
using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>A level of the season pass: what it asks for, and what it gives. Each badge has a column of paid rewards.</summary>
public sealed class BattlePassData
{
    public const int LEVEL_MAX = 30, VIP_LEVEL_MAX = 12;

    /// <summary>What stands for the brookling of the month and its ages, a list of twelve each.</summary>
    static readonly Dictionary<string, List<string>> customConfig = [];
    static readonly Dictionary<int, BattlePassData> dataConfig = [];

    static readonly string[] ofMonth = ["BattlePass_Elf_0", "BattlePass_Elf_1", "BattlePass_Elf_2", "BattlePass_Elf_3", "BattlePass_Elf_4", "BattlePass_Elf_Nest", "BattlePass_Icon", "BattlePass_ElfRigel"];

    /// <param name="Blessing">What it makes better, for what is no thing.</param>
    readonly record struct PaidReward(string Item, int Count, bool IsOfMonth, bool HasTip, string Blessing);

    readonly PaidReward[] payRewards = new PaidReward[VIP_LEVEL_MAX];

    public int level { get; private init; }
    public GameActionTypeID levelTaskType { get; private init; }
    public CategoryID TargetCategory { get; private init; }
    public int levelTimesToComplete { get; private init; }
    public string levelTasklocKeyText { get; private init; } = "";
    public RewardItem normalRewardMonthly { get; private init; } = null!;

    public static void LoadBattlePassDataNew()
    {
        customConfig.Clear();
        foreach (string name in ofMonth) customConfig[name] = [];
        foreach (var month in new ExcelTextDatabase().InitByResources("BattlePassPrefabs_IndexTable").Rows)
            foreach (string name in ofMonth) customConfig[name].Add(month[name].String);

        dataConfig.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources("BattlePassNew").Rows)
            if (Read(row) is var data && !dataConfig.TryAdd(data.level, data)) Log.Error($"level {data.level} of the season pass is there twice");
        if (dataConfig.Count != LEVEL_MAX) Log.Error($"the season pass has {dataConfig.Count} levels");
    }

    static BattlePassData Read(ExcelRow row)
    {
        var data = new BattlePassData
        {
            level = row["Level"].Int32,
            levelTaskType = row["Objective Type"].Enum<GameActionTypeID>(),
            TargetCategory = row["Object Target Category"] is { HasValue: true } category ? category.Enum<CategoryID>() : CategoryID.NONE,
            levelTimesToComplete = Math.Max(1, row["Count"].Int32),
            levelTasklocKeyText = row["Key - Text"].String,
            normalRewardMonthly = new(row["FreeItem"].String, row["FreeItemCount"].Int32, RewardFromType.Default),
        };
        for (int badge = 1; badge <= VIP_LEVEL_MAX; badge++)
            data.payRewards[badge - 1] = row.HasColumnAndHasValue($"BattlePassItem{badge}")
                ? new(
                    row[$"BattlePassItem{badge}"].String, row[$"BattlePassItemCount{badge}"].Int32, row.HasColumnAndHasValue($"Custom{badge}"),
                    row.HasColumnAndHasValue($"Tip{badge}"), row.HasColumnAndHasValue($"Blessing{badge}") ? row[$"Blessing{badge}"].String : "")
                : badge > 1 ? data.payRewards[badge - 2] : default;         // a badge without rewards of its own gets those of the one before
        return data;
    }

    /// <summary>Null beyond the last one.</summary>
    public static BattlePassData? GetData(int level) => dataConfig.GetValueOrDefault(level);

    public RewardItem PayReward(int badge, int month)
    {
        var reward = payRewards[badge - 1];
        if (reward.Blessing != "") return new RewardItemBuff(reward.Item, reward.Count, reward.Blessing);

        return new(reward.IsOfMonth ? GetCustomReward(month, reward.Item) : reward.Item, reward.Count, RewardFromType.Default);
    }

    public bool PayRewardHasTip(int badge) => payRewards[badge - 1].HasTip;

    /// <summary>The picture of the month's brookling.</summary>
    public static string GetCustomIcon(int month) => GetCustomReward(month, "BattlePass_Icon");

    /// <summary>The month's brookling as it is shown, fully grown.</summary>
    public static string GetCustomRigel(int month) => GetCustomReward(month, "BattlePass_ElfRigel");

    public static string GetCustomReward(int month, string item)
    {
        if (customConfig.GetValueOrDefault(item)?.ElementAtOrDefault(month - 1) is { } name) return name;

        Log.Error($"nothing stands for {item} in month {month}");
        return "";
    }
}
