using System.Globalization;
using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// Its tasks: some new ones on each of the first five days.
public abstract partial class JarActivity
{
    public const int TotalTaskContinueDay = 5;

    int _startLoginDay = -1;                            // on how many days the player had come when he met this party

    public override int Days => TotalTaskContinueDay;
    public override int Task_GetContinueDay => (TimeC.Cn.Now - _startTime.Date).Days + 1;
    protected override bool IsCounting => IsReady;
    protected override RewardFromType TaskReward => names.TaskReward;
    protected override string Title => $"Board/BtnPos_{names.Party}Activity";

    void LoadSaveData_Task()
    {
        ReadTasks(LocalSaveManager.GetString(names.Task, ""));
        string[] others = LocalSaveManager.GetString(names.TaskOther, "").Split(';');
        (Task_GetCurScore, Task_GetProgressReceived, _startLoginDay) = others.Length < 2 ? (0, -1, -1) : (Number(others, 0), Number(others, 1), Number(others, 2, -1));
        if (_startLoginDay >= 0) return;

        _startLoginDay = LocalDB.GetLoginDayCount();
        LocalSaveManager.SetString(names.TaskOther, ScoreToSave());
    }

    protected override void Keep()
    {
        LocalSaveManager.SetWithPlace(names.Task, tasksToSave ??= TasksToSave);
        LocalSaveManager.SetWithPlace(names.TaskOther, scoreToSave ??= ScoreToSave);
    }

    Func<string>? tasksToSave, scoreToSave;             // made once: every merge may ask for a save

    string ScoreToSave() => string.Create(CultureInfo.InvariantCulture, $"{Task_GetCurScore};{Task_GetProgressReceived};{_startLoginDay}");

    /// <summary>The days on which he came since then, with the first one.</summary>
    void TryPreDuelTask()
    {
        if (!IsReady) return;

        foreach (var task in Tasks)
            if (task.TaskType == GameActionTypeID.Login) task.SatisfyCount(LocalDB.GetLoginDayCount() - _startLoginDay + 1, isTotal: true);
        Keep();
    }

    protected override void Track(string source, string taskId) => names.TrackTask(source, taskId, Task_GetCurScore, Task_GetProgressReceived, Task_GetContinueDay);
}
