using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

/// <summary>
/// Small tasks for each day, as the camp's glow is when it begins. Whoever does them all gets the next chest of a row. Panels only show what is
/// told here.
/// </summary>
public sealed class DailyTaskSystem : SingletonClass<DailyTaskSystem>
{
    const int TasksOfDay = 4, NewOnes = 3;              // so many of them are others than the day before

    /// <summary>Today's.</summary>
    public List<DailyTask> DailyTasks { get; private set; } = [];

    /// <summary>They wait until somebody has told of them.</summary>
    public static bool IsOpen => !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DailyTask) || UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DailyTask);

    /// <summary>Listens to what the player does.</summary>
    public void Initialize()
    {
        DailyTaskData.Load();
        GameTaskHandler.OnDefinitionAction += Count;
        GameTaskHandler.OnBaseAction += GenericSatisfyOnce_GoalChecker;
        GameTaskHandler.OnCountAction += static (action, count, _) => { if (action == GameActionTypeID.Diamond) GenericSatisfyOnce_GoalChecker(TaskType.Diamond, count); };
        Billing.OnPaySuccessAction += static _ => GenericSatisfyOnce_GoalChecker(TaskType.BuyItem);
    }

    /// <summary>Today's tasks as they are stored, or new ones when it is another day. What was done until then and not taken comes by post.</summary>
    public void UpdateDailyTaskData()
    {
        if (DailyTaskData.DailyTaskDataGroups.Count == 0) return;

        bool isNewDay = TimeC.Helper.IsLaterDay(LastDay);
        int group = isNewDay ? -1 : LocalSaveManager.GetInt(Consts.DT_TaskGroupIndex, -1);
        if (group < 0 || group >= DailyTaskData.DailyTaskDataGroups.Count) group = DailyTaskData.GetTaskGroupIndexByDragonPower(GameUtil.GetCampDragonPower());

        var items = DailyTaskData.DailyTaskDataGroups[group].DailyTaskDataItems;
        DailyTasks = (isNewDay ? Choose(items) : Chosen(items)).ConvertAll(static item => new DailyTask(item));
        if (isNewDay)
            Endings.Run(() =>
            {
                SendLeftovers();
                foreach (var task in DailyTasks) task.ResetTask();
                LocalSaveManager.SetInt(Consts.DT_TaskGroupIndex, group);
                LocalSaveManager.SetString(Consts.DT_Chosen, Ids(DailyTasks));
                LocalSaveManager.SetString(Consts.DT_LastUpdateTime, UExt.GetDayString());
            });
        DailyTasks.RemoveAll(IsBlocked);
    }

    static bool IsBlocked(DailyTask task) => task.Data.TaskType == TaskType.WatchVideo && GameCfgC.IsBlockAd();

    /// <summary>Of the day that is stored, which is over.</summary>
    static void SendLeftovers()
    {
        if (DailyTaskData.DailyTaskDataGroups.ElementAtOrDefault(LocalSaveManager.GetInt(Consts.DT_TaskGroupIndex, -1)) is not { DailyTaskDataItems: var items }) return;

        var tasks = Chosen(items).ConvertAll(static item => new DailyTask(item));
        tasks.RemoveAll(IsBlocked);
        List<GoodsData> left = [.. tasks.Where(static task => task.IsWaiting).SelectMany(static task => task.Data.rewardList).Select(static reward => reward.ToGoods())];
        int chest = NextChest;
        if (tasks.TrueForAll(static task => task.Complete) && LastChest.Date < LastDay.Date && DailyTaskData.DayRewards.ElementAtOrDefault(chest) is { } reward)
        {
            left.Add(reward);
            LocalSaveManager.SetInt(Consts.DT_ChestIndex, chest + 1);
        }
        Letter.SendLeftovers(left, "DailyTask/Title");
    }

    /// <summary>A goal that began after this morning may ask for the same as one of them, or the camp has nothing for it. Another takes its place then, as far along as it was.</summary>
    public void GiveWayToGoals()
    {
        if (DailyTaskData.DailyTaskDataGroups.ElementAtOrDefault(LocalSaveManager.GetInt(Consts.DT_TaskGroupIndex, -1)) is not { DailyTaskDataItems: var items }) return;

        var tasks = DailyTasks.ToList();
        for (int i = 0; i < tasks.Count; i++)
        {
            if (tasks[i] is not { Complete: false, TimesDoneSoFar: var done } task || !IsUnwanted(task.Data, done) && (done > 0 || !IsMissing(task.Data))) continue;

            var other = items.Find(item => !IsUnwanted(item) && !IsMissing(item) && !tasks.Exists(known => known.Data.TaskID == item.TaskID));
            if (other != null) tasks[i] = task.ReplacedBy(other);
        }
        if (tasks.SequenceEqual(DailyTasks)) return;

        DailyTasks = tasks;
        LocalSaveManager.SetWithPlace(Consts.DT_Chosen, Ids(tasks));
    }

    static string Ids(List<DailyTask> tasks) => string.Join(',', tasks.Select(static task => task.Data.TaskID));

    /// <summary>The first of them on the player's first day, and others on the next. The unwanted ones only when there is nothing else.</summary>
    static List<DailyTaskDataItem> Choose(List<DailyTaskDataItem> items)
    {
        int first = TimeC.Helper.DaysAgo(LocalDB.GetFirstLoginTime()) * NewOnes % items.Count;
        return [.. items.Skip(first).Concat(items.Take(first)).OrderBy(IsUnwanted).Take(TasksOfDay)];
    }

    /// <summary>Others ask for it already, or there is too little to heal.</summary>
    /// <param name="done">So much of it is done already.</param>
    static bool IsUnwanted(DailyTaskDataItem item, int done) => item.Deed == GameActionTypeID.HealLandCell && HushedLand < item.TimesToComplete - done || IsAskedFor(item.Deed, item.TargetCategory);

    static bool IsUnwanted(DailyTaskDataItem item) => IsUnwanted(item, done: 0);

    /// <summary>What lies under mist can't be healed today.</summary>
    static int HushedLand => Game.InHomeCampArea && Game.GameState == GameStateID.InLevel ? Board.Instance.DeadCells.Count
        : LevelDataManager.LevelData[Consts.LEVEL_HOME]?.HomeStats is { } stats ? stats.m_unhealedLand - stats.m_fogTilesLeft : int.MaxValue;

    /// <summary>It can't be done today: nobody has to pay money for a task, or to merge what he does not have.</summary>
    static bool IsMissing(DailyTaskDataItem item) => item.TaskType switch
    {
        TaskType.PlayLevel => !LevelManager.HasIsletToWin,
        TaskType.WatchVideo => !AdManager.HasRewardAd(),
        TaskType.Diamond => Currencies.Premium < item.TimesToComplete,
        _ => item.GoalType == GameActionTypeID.Match && item.TargetCategory is not (CategoryID.ANY or CategoryID.NONE) && Game.InHomeCampArea && !HasThreeOf(item.TargetCategory),
    };

    static bool HasThreeOf(CategoryID category) => DrawnObject.CategoryObjects.GetValueOrDefault(category)?
        .Where(static thing => thing is { Dead: false, InFog: false }).GroupBy(static thing => thing.Definition).Any(static alike => alike.Count() > DrawnObject.EnoughPartners) == true;

    static bool IsAskedFor(GameActionTypeID deed, CategoryID category) => deed != GameActionTypeID.None && (TaskDays.AnyAsksFor(deed, category)
        || NewTutorTaskSystem.Instance.ActiveTasks.Any(task => task.GoalType == deed && task.TargetCategory == category)
        || ChainGoalManager.Instance.Running.Any(task => task.TaskType == deed && task.TargetCategory == category)
        || LevelDataManager.LevelData[Consts.LEVEL_HOME]?.ActiveStarGoals.Exists(goal => !goal.Complete && goal.TargetCategory == category && DeedOf(goal) == deed) == true);

    static GameActionTypeID DeedOf(Goal goal) => goal.GoalType == GameActionTypeID.HaveHealedLand ? GameActionTypeID.HealLandCell : goal.GoalType;

    static List<DailyTaskDataItem> Chosen(List<DailyTaskDataItem> items)
    {
        string[] ids = LocalSaveManager.GetString(Consts.DT_Chosen, "").Split(',');
        return ids.Select(id => items.Find(item => $"{item.TaskID}" == id)).OfType<DailyTaskDataItem>().ToList() is { Count: > 0 } chosen ? chosen : [.. items.Take(TasksOfDay)];
    }

    public DailyTask? GetDailyTask(int taskID) => DailyTasks.Find(task => task.Data.TaskID == taskID);

    /// <summary>Something happened to a thing, wherever the player is.</summary>
    void Count(GameActionTypeID action, MatchObjectDefinition kind)
    {
        if (action == GameActionTypeID.UberShopBuy) GenericSatisfyOnce_GoalChecker(TaskType.BuyItem);
        if (!IsOpen) return;

        foreach (var task in DailyTasks)
        {
            if (task.Data.GoalType != action) continue;
            if (task.Data.PrefabName != "" && task.Data.PrefabName == kind.PrefabName) task.SatisfyOnce();
            if (IsOfCategory(kind, task.Data.TargetCategory)) task.SatisfyOnce();
        }
    }

    static bool IsOfCategory(MatchObjectDefinition kind, CategoryID category) =>
        category == CategoryID.ANY || category != CategoryID.NONE && kind.HasCategory(category) || category == CategoryID.LifeFlowers && kind.HasCategory(CategoryID.LifeTrees);

    /// <summary>Something happened, whatever the thing.</summary>
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action)
    {
        if (action == GameActionTypeID.CompleteLevel) GenericSatisfyOnce_GoalChecker(TaskType.PlayLevel);
        if (action == GameActionTypeID.UberShopBuy) GenericSatisfyOnce_GoalChecker(TaskType.BuyItem);
        if (!IsOpen) return;

        foreach (var task in Instance.DailyTasks)
            if (task.Data.GoalType == action) task.SatisfyOnce();
    }

    public static void GenericSatisfyOnce_GoalChecker(TaskType taskType, int count = 1)
    {
        if (!IsOpen) return;

        foreach (var task in Instance.DailyTasks)
            if (task.Data.TaskType == taskType) task.SatisfyOnce(count);
    }

    public int HowManyTasksFinishedToday => DailyTasks.Count(static task => task.Complete);
    public int HowManyTasksReceivedToday => DailyTasks.Count(static task => task.Receive);
    public bool FinishedAllTasksToday => DailyTasks.TrueForAll(static task => task.Complete);
    public string TodayTasksProgress => $"{HowManyTasksFinishedToday} / {DailyTasks.Count}";

    /// <summary>How much can be taken now.</summary>
    public int Waiting => DailyTasks.Count(static task => task.IsWaiting) + (CanTakeChest ? 1 : 0);

    // The chests. The stored index is that of the next one.

    static int NextChest => LocalSaveManager.GetInt(Consts.DT_ChestIndex, 0) % Math.Max(1, DailyTaskData.DayRewards.Count);

    static DateTime LastDay => TimeC.Helper.ParseTime(LocalSaveManager.GetString(Consts.DT_LastUpdateTime, ""), Consts.TimeFormat_Day);
    static DateTime LastChest => long.TryParse(LocalSaveManager.GetString(Consts.DT_ChestReceiveTime, "0"), out long taken) ? FileTime.Read(taken) : FileTime.First;

    public static bool ChestTakenToday => !TimeC.Helper.IsLaterDay(LastChest);

    public bool CanTakeChest => DailyTasks.Count > 0 && FinishedAllTasksToday && !ChestTakenToday;

    /// <summary>Today's: the next one, or the one that was taken.</summary>
    public static int ChestOfToday => ChestTakenToday ? (NextChest + DailyTaskData.DayRewards.Count - 1) % DailyTaskData.DayRewards.Count : NextChest;

    /// <summary>Everything that is done. Energy that would be lost stays on its note.</summary>
    public void TakeAll()
    {
        foreach (var task in DailyTasks)
            if (task.Data.Energy is var energy && (energy == 0 || Currencies.Energy + energy <= Rewards.MostEnergy)) task.TryReceive();
        TryTakeChest();
    }

    public bool TryTakeChest()
    {
        int chest = NextChest;
        if (!CanTakeChest || DailyTaskData.DayRewards.ElementAtOrDefault(chest) is not { } reward) return false;
        if (!MatchObjectDefinition.ContainsKey(reward.goodsName)) { Log.Error($"there is no chest \"{reward.goodsName}\""); return false; }

        if (!Trade.Claim([reward], RewardFromType.DailyTask, () =>
        {
            LocalSaveManager.SetInt(Consts.DT_ChestIndex, chest + 1);
            LocalSaveManager.SetString(Consts.DT_ChestReceiveTime, FileTime.Of(TimeC.Cn.Now).ToString(System.Globalization.CultureInfo.InvariantCulture));
        })) return false;

        QmAnalyticsHelper.FirebaseTrackEvent($"dailytask_dailyreward_claim{chest + 1}");
        return true;
    }

    /// <summary>For the developer's page.</summary>
    public static void CheatFinishedAllTaskToday()
    {
        if (IsOpen) Instance.DailyTasks.ForEach(static task => task.ForceComplete());
    }
}
