using System.Globalization;
using CorvaneGames.Nimbrook;
using CorvaneGames.Nimbrook.Goals;
using Nimbrook;

namespace MyGame.Task;

/// <summary>The first week: ten days from the one on which the camp has grown enough, with new tasks on each of the first seven. What they bring adds up to steps with gifts of their own.</summary>
public sealed partial class SevenDayTaskManager : TaskDays
{
    public static readonly SevenDayTaskManager Instance = new();

    public const string BigImagePrefab = "Dragon_Zephyr_2_Root";

    const int DaysOpen = 10;
    const string Never = "20200101";

    readonly Func<string> tasksToSave, othersToSave;    // made once: every merge may ask for a save

    int _totalLoginDay = -1;
    DateTime _lastUpdateDate, _startTime;               // the first day, once it is known

    SevenDayTaskManager()
    {
        tasksToSave = TasksToSave;
        othersToSave = () => string.Create(CultureInfo.InvariantCulture, $"{Task_GetCurScore};{Task_GetProgressReceived};{_totalLoginDay};{_lastUpdateDate:yyyyMMdd}");
    }

    /// <summary>The sheets, and what the player does.</summary>
    public void Load()
    {
        Load("7DaysTask", "7DaysGoals");
        LoadPacks();
    }

    public override int Days => 7;
    protected override RewardFromType TaskReward => RewardFromType.SevenDayTaskProgress;
    protected override string Title => "Board/BtnPos_SevenDayTask";
    protected override bool IsCounting => _startTime != default && IsOpen;

    public bool IsOpen => HasStarted && TimeC.Cn.Now is var now && now > _startTime && now < Task_GetEndTime;

    public override DateTime Task_GetEndTime => _startTime.AddDays(DaysOpen);

    /// <summary>From 1.</summary>
    public override int Task_GetContinueDay => (TimeC.Cn.Now.Date - _startTime).Days + 1;

    bool HasStarted
    {
        get
        {
            if (_startTime == default && LocalSaveManager.GetString(Consts.CKey_SevenDayTask_StartTime, "") is not "" and var known)
                _startTime = TimeC.Helper.ParseTime(known, Consts.TimeFormat_Day).Date;
            return _startTime != default;
        }
    }

    /// <summary>Once a second: it begins when the mist has left enough land. Whoever came before there was such a week never has one.</summary>
    public void TryStart()
    {
        if (HasStarted && _startTime <= TimeC.Cn.Now) return;

        var first = GameCfgC.GetSevenDayStartTime();
        if (first < TimeC.Cn.DefaultStart) return;

        bool isTooOld = LocalDB.GetFirstLoginTime().Date < first.Date;
        if (!isTooOld && (!Game.InHomeCampArea || QmSaveLoad.BlockSave(true) || Board.Instance.m_fogMap?.Has(FogGroupID.I) != false || !NewContests.TryBegin("week"))) return;

        Endings.Run(() => LocalSaveManager.SetString(Consts.CKey_SevenDayTask_StartTime, isTooOld ? Never : UExt.GetDayString()));
        _startTime = default;
        CountDay();
    }

    /// <summary>For the developer's page.</summary>
    public void BeginToday()
    {
        LocalSaveManager.SetString(Consts.CKey_SevenDayTask_StartTime, UExt.GetDayString());
        _startTime = default;
        CountDay();
    }

    /// <summary>From the saves, which may have been replaced.</summary>
    public void ReloadFromSave()
    {
        string[] others = LocalSaveManager.GetString(Consts.CKey_SevenDayTask_Ohter, "").Split(';');
        (Task_GetCurScore, Task_GetProgressReceived, _totalLoginDay) = (Number(others, 0), Number(others, 1, -1), Number(others, 2, -1));
        (_lastUpdateDate, _startTime) = (TimeC.Helper.ParseTime(others.ElementAtOrDefault(3), Consts.TimeFormat_Day), default);
        ReadTasks(LocalSaveManager.GetString(Consts.CKey_SevenDayTask_Task, ""));
    }

    protected override void Keep()
    {
        LocalSaveManager.SetWithPlace(Consts.CKey_SevenDayTask_Task, tasksToSave);
        LocalSaveManager.SetWithPlace(Consts.CKey_SevenDayTask_Ohter, othersToSave);
    }

    /// <summary>On which the player has come.</summary>
    public void CountDay()
    {
        if (IsOpen && TimeC.Helper.IsLaterDay(_lastUpdateDate)) (_lastUpdateDate, _totalLoginDay) = (TimeC.Cn.Now, Math.Max(0, _totalLoginDay) + 1);
        Look();
    }

    /// <summary>Another place: tasks about all that the player has look at it.</summary>
    public void Look()
    {
        if (!IsOpen)
        {
            if (_startTime != default && TimeC.Cn.Now >= Task_GetEndTime) SendLeftovers();
            return;
        }

        foreach (var task in Tasks)
            switch (task.TaskType)
            {
                case GameActionTypeID.Login: task.SatisfyCount(_totalLoginDay, isTotal: true); break;
                case GameActionTypeID.DragonPower: task.SatisfyCount(GameUtil.GetCampDragonPower(), isTotal: true); break;
                case GameActionTypeID.TotalLevelStar: task.SatisfyCount(LevelDataManager.TotalLevelStarsEarned, isTotal: true); break;
                case GameActionTypeID.HaveHealedLand when Game.InAHomeArea: task.SatisfyCount(Board.Instance.LivingCells.Count, isTotal: true); break;
            }
        Keep();
    }

    protected override void Track(string source, string taskId) => QmAnalyticsHelper.TrackSevenDayTask(source, taskId, Task_GetCurScore, Task_GetProgressReceived, Task_GetContinueDay);
}
