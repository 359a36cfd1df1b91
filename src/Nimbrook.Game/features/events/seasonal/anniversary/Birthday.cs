using System.Globalization;
using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

/// <summary>Something that the birthday's shop takes star sticks for.</summary>
public sealed record AnniversaryShopItem(int index, string prefabName, int buyTimeLimit, int itemCost)
{
    public const int Unlimited = 999;

    public bool isInfinite => buyTimeLimit == Unlimited;
    public int buyTimesLeft => LocalSaveManager.GetInt(Consts.AnniversaryShop_BuyTime + index, buyTimeLimit);
}

/// <summary>
/// The camp has its birthday each year, for some days. Merges drop star sticks, tasks of the day bring more of them, and a shop takes them. With
/// the next birthday all begins anew; what the sticks that are left can buy comes by post.
/// </summary>
public static class Birthday
{
    public const string TokenPrefabName = "Element_Birthday_StarStick_1";

    const string WindOfBirthday = "Loot_WindBirthday_CoinGem";
    const int NormalTasks = 4, LeastFromStick = 3, MostFromStick = 5;
    const int First = 27, Days = 6;                                     // from that day of January on

    enum Pool { Normal = 1, Challenge, Regular }                        // the day of a task in its sheet

    /// <summary>How likely a merge drops a star stick after so many of today.</summary>
    static readonly (int Below, float Chance)[] chances = [(16, 1), (31, 0.8f), (46, 0.6f), (61, 0.5f), (76, 0.4f), (91, 0.3f), (106, 0.2f), (121, 0.1f), (int.MaxValue, 0.01f)];

    static readonly List<CommonTaskData> all = [];

    public static IReadOnlyList<AnniversaryShopItem> ShopItems { get; private set; } = [];

    /// <summary>Four of many, a hard one, and those of each day.</summary>
    public static List<CommonTaskData> Tasks { get; private set; } = [];

    public static bool IsOpen { get; private set; }

    public static DateTime StartTime => new(TimeC.Cn.Now.Year, 1, First);
    public static DateTime EndTime => StartTime.AddDays(Days);

    public static int Tokens
    {
        get => LocalSaveManager.GetInt(Consts.AnniversaryToken, 0);
        private set => LocalSaveManager.SetWithPlace(Consts.AnniversaryToken, value);
    }

    public static void Load()
    {
        all.AddRange(new ExcelTextDatabase().InitByResources("AnniversaryTasks").Rows.ConvertAll(static row => new CommonTaskData(row)));
        ShopItems = new ExcelTextDatabase().InitByResources("AnniversaryShop").Rows
            .ConvertAll(static row => new AnniversaryShopItem(row.Cell("Index").Int32, row.Cell("Item").String, row.Cell("Limit").Int32, row.Cell("Cost").Int32));
        GameTaskHandler.OnDefinitionAction += static (action, kind) => Count(action, 1, task => task.IsMatch(kind));
        GameTaskHandler.OnCountAction += static (action, count, _) => Count(action, count, static task => task.IsMatch());
        Billing.OnPaySuccessAction += static id => Count(GameActionTypeID.Billing, (int)Math.Round(UIGlobal.YuanFor(id)), static task => task.IsMatch());
    }

    /// <summary>Another day, or the camp glows more.</summary>
    public static void CheckStatus()
    {
        var now = TimeC.Cn.Now;
        IsOpen = now > StartTime && now <= EndTime && LocalDB.TryGetHomeDragonPower() >= EventLevelConfig.Instance.dragonPowerLimit && LevelDataManager.Level1EverCompleted;
        if (DateTime.TryParseExact(LocalSaveManager.GetString(Consts.AnniversaryStartTime, ""), DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var last)
            && last.AddDays(Days) < now)
            Endings.Run(EndLast);
        Open(StartTime, now);
    }

    /// <summary>For developers: whatever day it is, until the next look.</summary>
    public static void BeginNow()
    {
        IsOpen = true;
        Open(TimeC.Cn.Now, TimeC.Cn.Now);
    }

    static void Open(DateTime start, DateTime now)
    {
        if (LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_HOME, out var home)) home.WindLootData?.UpdateNewLoot(IsOpen ? WindOfBirthday : null);
        if (!IsOpen) return;

        Endings.Run(() =>
        {
            BeginYear(Day(start));
            BeginDay(Day(now));
        });
    }

    const string DayFormat = "yyyyMMdd";
    static string Day(DateTime time) => time.ToString(DayFormat, CultureInfo.InvariantCulture);

    static void EndLast()
    {
        ReadTasks();
        int left = Tokens + ScoreWaiting;
        var bought = new List<GoodsData>();
        foreach (var item in ShopItems.OrderByDescending(static item => item.itemCost))
        {
            int count = Math.Min(item.buyTimesLeft, left / item.itemCost);
            if (count > 0) bought.Add(new(item.prefabName, count));
            left -= count * item.itemCost;
        }
        Letter.SendLeftovers(bought, "Board/BirthdayShopBtn");
        LocalSaveManager.DeleteKey(Consts.AnniversaryStartTime);
        ForgetTasks();
    }

    static void ForgetTasks()
    {
        for (int i = 0; i < all.Count; i++)
            foreach (string key in (string[])[Consts.AnniversaryTask_ProgressTimes, Consts.AnniversaryTask_ItemReceived]) LocalSaveManager.SetInt(key + i, 0);
    }

    /// <summary>Star sticks that tasks have brought and nobody has taken.</summary>
    static int ScoreWaiting => Tasks.Where(static task => task.IsWaiting).Sum(static task => task.RewardScore);

    static void BeginYear(string start)
    {
        if (LocalSaveManager.GetString(Consts.AnniversaryStartTime, "") == start) return;

        LocalSaveManager.SetString(Consts.AnniversaryStartTime, start);
        LocalSaveManager.SetInt(Consts.AnniversaryToken, 0);
        foreach (var item in ShopItems) LocalSaveManager.DeleteKey(Consts.AnniversaryShop_BuyTime + item.index);
    }

    static void BeginDay(string today)
    {
        bool isNew = LocalSaveManager.GetString(Consts.AnniversaryTaskUpdateTime, "") != today;
        if (isNew)
        {
            ReadTasks();
            Tokens += ScoreWaiting;
            LocalSaveManager.SetString(Consts.AnniversaryTaskUpdateTime, today);
            LocalSaveManager.SetString(Consts.AnniversaryTaskOrder, UpdateRandomTaskToday());
            LocalSaveManager.SetInt(Consts.AnniversaryShop_TokenMergeTimes, 0);
            ForgetTasks();
        }
        ReadTasks();
    }

    static void ReadTasks()
    {
        string[] drawn = LocalSaveManager.GetString(Consts.AnniversaryTaskOrder, "").Split(',');
        Tasks = [.. all.Where(task => drawn.Contains(task.TaskId)), .. In(Pool.Regular)];
        for (int i = 0; i < Tasks.Count; i++)
            Tasks[i].ParseSaveData($"{LocalSaveManager.GetInt(Consts.AnniversaryTask_ProgressTimes + i, 0)},{(LocalSaveManager.GetInt(Consts.AnniversaryTask_ItemReceived + i, 0) > 0 ? 'y' : 'n')}");
    }

    static IEnumerable<CommonTaskData> In(Pool pool) => all.Where(task => task.Day == (int)pool);

    static string UpdateRandomTaskToday()
    {
        var normal = In(Pool.Normal).ToList();
        while (normal.Count > NormalTasks) normal.RemoveAt(Globals.RandomInt(0, normal.Count - 1));
        var challenges = In(Pool.Challenge).ToList();
        if (challenges.Count > 0) normal.Add(challenges[Globals.RandomInt(0, challenges.Count - 1)]);
        return string.Join(',', normal.Select(static task => task.TaskId));
    }

    static void Keep(int task, int progress, bool isTaken)
    {
        LocalSaveManager.SetWithPlace(Consts.AnniversaryTask_ProgressTimes + task, progress);
        LocalSaveManager.SetWithPlace(Consts.AnniversaryTask_ItemReceived + task, isTaken ? 1 : 0);
    }

    static void Count(GameActionTypeID action, int count, Func<CommonTaskData, bool> isMeant)
    {
        if (!IsOpen || count <= 0) return;

        for (int i = 0; i < Tasks.Count; i++)
            if (Tasks[i].TaskType == action && isMeant(Tasks[i]))
            {
                Tasks[i].SatisfyCount(count, isTotal: false);
                Keep(i, Tasks[i].TimesDoneSoFar, false);
            }
    }

    /// <summary>For developers: all that is left is to take what they bring.</summary>
    internal static void LightCandles()
    {
        foreach (var task in Tasks) Count(task.TaskType, task.TimesToComplete, one => one == task);
    }

    /// <summary>False when there is nothing to take, or while the game may not save.</summary>
    public static bool TryReceive(CommonTaskData task)
    {
        if (!task.IsWaiting || !OfferClaim.Run(() =>
        {
            task.Complete();
            Keep(Tasks.IndexOf(task), task.TimesDoneSoFar, true);
            Tokens += task.RewardScore;
        })) return false;

        Track($"get_token,{task.RewardScore}");
        Track($"finish{task.TaskId},1");
        return true;
    }

    /// <summary>Star sticks, the number that is left, and what was bought change in one step.</summary>
    public static bool TryBuy(AnniversaryShopItem item)
    {
        if (!IsOpen || item.buyTimesLeft < 1 || Tokens < item.itemCost || !Trade.Claim([new(item.prefabName, 1)], RewardFromType.BirthdayReward, () =>
        {
            Tokens -= item.itemCost;
            if (!item.isInfinite) LocalSaveManager.SetInt(Consts.AnniversaryShop_BuyTime + item.index, item.buyTimesLeft - 1);
        }, RewardPlace.Home)) return false;

        Track($"spend_token,{item.itemCost}");
        return true;
    }

    /// <summary>Asked once for each merge: a stick that is allowed is counted.</summary>
    public static bool CheckAndUpdateAllowSpawnToken()
    {
        int dropped = LocalSaveManager.GetInt(Consts.AnniversaryShop_TokenMergeTimes, 0);
        if (!IsOpen || !Globals.Chance(ChanceAfter(dropped))) return false;

        LocalSaveManager.SetWithPlace(Consts.AnniversaryShop_TokenMergeTimes, dropped + 1);
        return true;
    }

    internal static float ChanceAfter(int dropped) => Array.Find(chances, step => dropped < step.Below).Chance;

    /// <summary>Of one star stick; returns how many it was.</summary>
    public static int TakeStick()
    {
        int count = Globals.RandomInt(LeastFromStick, MostFromStick);
        Tokens += count;
        Track($"get_token,{count}");
        return count;
    }

    /// <summary>For the developers' page.</summary>
    public static void Gain(int count) => OfferClaim.Run(() => Tokens += count);

    public static bool TaskFinishedButNotReceived => Tasks.Any(static task => task.IsWaiting);

    /// <summary>A price that fits exactly is no reason to call the player.</summary>
    public static bool CanRewardInShop => ShopItems.Any(static item => item.buyTimesLeft > 0 && item.itemCost < Tokens);

    public static void Track(string what) => QmAnalyticsHelper.TrackEvent("token", $"{what},is_pay,{(InnerMetrics.NumPurchasesMade > 0 ? 1 : 0)}");
}

public sealed partial class Component_OnTapBehavior
{
    /// <summary>It is counted in the step in which it leaves the board.</summary>
    public bool CustomCall_StarStickTapped()
    {
        if (!m_owner.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        FloatingText.CreateInfoText($"+{Birthday.TakeStick()}", InfoTextColorID.Yellow, m_owner);
        return true;
    }
}
