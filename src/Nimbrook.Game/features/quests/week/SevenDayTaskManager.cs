using System.Globalization;
using CorvaneGames.Nimbrook;
using CorvaneGames.Nimbrook.Goals;
using Nimbrook;

namespace MyGame.Task;

/// <summary>The first week: ten days from the one on which the camp has grown enough, with new tasks on each of the first seven. What they bring adds up to steps with gifts of their own.</summary>
public sealed partial class SevenDayTaskManager : SingletonClass<SevenDayTaskManager>
{
    public const string BigImagePrefab = "Dragon_Zephyr_2_Root";
    public const int TotalTaskContinueDay = 7;

    const int DaysOpen = 10;
    const string Never = "20200101";

    readonly List<CommonTaskData> tasks = [];
    readonly Func<string> tasksToSave, othersToSave;    // made once: every merge may ask for a save

    int _totalLoginDay = -1;
    DateTime _lastUpdateDate, _startTime;               // the first day, once it is known

    public int Task_GetCurScore { get; private set; }
    public int Task_GetProgressReceived { get; private set; } = -1;
    public List<CommonProgressData> Task_GetProgressData { get; private set; } = [];

    public SevenDayTaskManager()
    {
        tasksToSave = () => string.Concat(tasks.Select(static task => task.GetSaveData()));
        othersToSave = () => string.Create(CultureInfo.InvariantCulture, $"{Task_GetCurScore};{Task_GetProgressReceived};{_totalLoginDay};{_lastUpdateDate:yyyyMMdd}");
    }

    /// <summary>The sheets, and what the player does.</summary>
    public void Load()
    {
        tasks.AddRange(new ExcelTextDatabase().InitByResources("7DaysTask").Rows.ConvertAll(static row => new CommonTaskData(row)).FindAll(IsKnown));
        Task_GetProgressData = [.. new ExcelTextDatabase().InitByResources("7DaysGoals").Rows.ConvertAll(static row => new CommonProgressData(row)).OrderBy(static step => step.ProgressId)];
        LoadPacks();
        GameTaskHandler.OnBaseAction += action => Count(action, static (task, _) => task.IsMatch(), 0, 1, false);
        GameTaskHandler.OnCountAction += (action, count, isTotal) => Count(action, static (task, _) => task.IsMatch(), 0, count, isTotal);
        GameTaskHandler.OnDefinitionAction += (action, kind) => Count(action, static (task, kind) => task.IsMatch(kind), kind, 1, false);
        GameTaskHandler.OnActivityAction += (action, activity, count, isTotal) => Count(action, static (task, activity) => task.IsMatch(activity), activity, count, isTotal);
    }

    /// <summary>Nobody is asked for what this version of the game does not have.</summary>
    static bool IsKnown(CommonTaskData task) =>
        task.TaskId != "" && (task.TargetActivity == TaskActivity.None || Features.All.SelectMany(static feature => feature.Jumps).Any(jump => jump.To == task.JumpPos));

    /// <summary>Begins on the first look after the mist has left enough land. Whoever came before there was such a week never has one.</summary>
    public bool IsOpen
    {
        get
        {
            if (_startTime == default && !TryStart()) return false;

            var now = TimeC.Cn.Now;
            return now > _startTime && now < Task_GetEndTime;
        }
    }

    public DateTime Task_GetEndTime => _startTime.AddDays(DaysOpen);

    /// <summary>From 1.</summary>
    public int Task_GetContinueDay => (TimeC.Cn.Now.Date - _startTime).Days + 1;

    bool TryStart()
    {
        string known = LocalSaveManager.GetString(Consts.CKey_SevenDayTask_StartTime, "");
        if (known != "")
        {
            _startTime = TimeC.Helper.ParseTime(known, Consts.TimeFormat_Day).Date;
            return true;
        }
        var first = GameCfgC.GetSevenDayStartTime();
        if (first < TimeC.Cn.DefaultStart) return false;

        bool isTooOld = LocalDB.GetFirstLoginTime().Date < first.Date;
        if (!isTooOld && (!Game.InHomeCampArea || QmSaveLoad.BlockSave(true) || Board.Instance.m_fogMap?.Has(FogGroupID.I) != false)) return false;

        LocalSaveManager.SetString(Consts.CKey_SevenDayTask_StartTime, isTooOld ? Never : UExt.GetDayString());
        TryStart();
        Look();
        return true;
    }

    /// <summary>For the developer's page.</summary>
    public void BeginToday()
    {
        LocalSaveManager.SetString(Consts.CKey_SevenDayTask_StartTime, UExt.GetDayString());
        _startTime = default;
        Look();
    }

    /// <summary>From the saves, which may have been replaced.</summary>
    public void ReloadFromSave()
    {
        string[] others = LocalSaveManager.GetString(Consts.CKey_SevenDayTask_Ohter, "").Split(';');
        (Task_GetCurScore, Task_GetProgressReceived, _totalLoginDay) = (Number(others, 0, 0), Number(others, 1, -1), Number(others, 2, -1));
        (_lastUpdateDate, _startTime) = (TimeC.Helper.ParseTime(others.ElementAtOrDefault(3), Consts.TimeFormat_Day), default);

        string[] saved = LocalSaveManager.GetString(Consts.CKey_SevenDayTask_Task, "").Split(';');
        foreach (var task in tasks) task.ParseSaveData("0,n");
        for (int i = 0; i + 1 < saved.Length; i += 2) tasks.Find(task => task.TaskId == saved[i])?.ParseSaveData(saved[i + 1]);
    }

    static int Number(string[] parts, int place, int usual) => int.TryParse(parts.ElementAtOrDefault(place), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : usual;

    /// <summary>Written with the place: each save has all that was counted until then.</summary>
    void Keep()
    {
        LocalSaveManager.SetWithPlace(Consts.CKey_SevenDayTask_Task, tasksToSave);
        LocalSaveManager.SetWithPlace(Consts.CKey_SevenDayTask_Ohter, othersToSave);
    }

    /// <summary>Another day, or another place: the day counts, and tasks about all that the player has look at it.</summary>
    public void Look()
    {
        if (!IsOpen) return;

        if (TimeC.Helper.IsLaterDay(_lastUpdateDate)) (_lastUpdateDate, _totalLoginDay) = (TimeC.Cn.Now, Math.Max(0, _totalLoginDay) + 1);
        foreach (var task in tasks)
            switch (task.TaskType)
            {
                case GameActionTypeID.Login: task.SatisfyCount(_totalLoginDay, isTotal: true); break;
                case GameActionTypeID.DragonPower: task.SatisfyCount(GameUtil.GetCampDragonPower(), isTotal: true); break;
                case GameActionTypeID.TotalLevelStar: task.SatisfyCount(LevelDataManager.TotalLevelStarsEarned, isTotal: true); break;
                case GameActionTypeID.HaveHealedLand when Game.InAHomeArea: task.SatisfyCount(Board.Instance.LivingCells.Count, isTotal: true); break;
            }
        Keep();
    }

    void Count<T>(GameActionTypeID action, Func<CommonTaskData, T, bool> isMeant, T what, int count, bool isTotal)
    {
        if (count <= 0 || action == GameActionTypeID.None || _startTime == default || !IsOpen) return;

        int today = Task_GetContinueDay;
        bool hasCounted = false;
        foreach (var task in tasks)
        {
            if (task.TaskType != action || task.Day > today && !task.IsAccumulate || !isMeant(task, what)) continue;

            task.SatisfyCount(count, isTotal);
            hasCounted = true;
        }
        if (hasCounted) Keep();
    }

    public IEnumerable<CommonTaskData> Task_GetTaskByDay(int day) => tasks.Where(task => task.Day == day);
    public bool Task_GetDayPipState(int day) => tasks.Exists(task => task.Day == day && task.IsWaiting);

    /// <summary>How much can be taken now.</summary>
    public int Waiting
    {
        get
        {
            int today = Task_GetContinueDay;
            return tasks.Count(task => task.Day <= today && task.IsWaiting) + Task_GetProgressData.Count(IsReached);
        }
    }

    public bool IsReached(CommonProgressData step) => step.ProgressScore <= Task_GetCurScore && step.ProgressId > Task_GetProgressReceived;

    /// <summary>False when there is nothing to take, or while the game may not save.</summary>
    public bool Task_TryCompletedTask(CommonTaskData task)
    {
        if (!task.IsWaiting || !Trade.Claim(task.RewardList, RewardFromType.SevenDayTaskProgress, () =>
        {
            task.Complete();
            Task_GetCurScore += task.RewardScore;
            Keep();
        })) return false;

        Track("CompletedTask", task.TaskId);
        OfferPackAfterTask();
        return true;
    }

    /// <summary>All steps that were reached, at once.</summary>
    public bool Task_TryReceiveProgressReward()
    {
        var reached = Task_GetProgressData.FindAll(IsReached);
        if (reached.Count == 0 || !Trade.Claim([.. reached.SelectMany(static step => step.RewardList)], RewardFromType.SevenDayTaskProgress, () =>
        {
            Task_GetProgressReceived = reached[^1].ProgressId;
            Keep();
        })) return false;

        Track("ReceiveProgress", "");
        return true;
    }

    void Track(string source, string taskId) => QmAnalyticsHelper.TrackSevenDayTask(source, taskId, Task_GetCurScore, Task_GetProgressReceived, Task_GetContinueDay);
}
