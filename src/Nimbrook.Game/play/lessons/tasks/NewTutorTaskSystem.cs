namespace Nimbrook;

/// <summary>
/// The tasks of a new player: which he has, how far he is, and what comes after each. The list changes together with the wallet and is
/// stored with the camp; panels only show it.
/// </summary>
public sealed partial class NewTutorTaskSystem : SingletonClass<NewTutorTaskSystem>
{
    readonly List<Goal> activeTasks = [];               // as they were added

    public IReadOnlyList<Goal> ActiveTasks => activeTasks;
    public List<NewTutorTaskDataItem> NewTutorTaskDataItems { get; private set; } = [];

    public void Init() => Read(new ExcelTextDatabase().InitByResources("NewTutorTaskData").Rows);

    internal void Read(List<ExcelRow> rows)
    {
        NewTutorTaskDataItems = rows.ConvertAll(NewTutorTaskDataItem.Read);
        GameActionHandler.OnAction -= Count;
        GameActionHandler.OnAction += Count;
    }

    public NewTutorTaskDataItem? GetTaskDataByTaskName(string taskName) => NewTutorTaskDataItems.Find(task => task.TaskName == taskName);

    public bool HasAnyTask() => activeTasks.Count > 0;
    public bool HasTaskRunning(string taskName) => Running(taskName) != null;
    public bool HasTaskRunning(NewTutorTaskDataItem taskDataItem) => HasTaskRunning(taskDataItem.TaskName);

    Goal? Running(string taskName) => activeTasks.Find(goal => goal.LocalID == taskName);

    /// <summary>All were done. Once the camp has goals of its own, the tasks only count for those who ignore that lesson.</summary>
    public bool IsFinished(bool ignoreTutor) =>
        !ignoreTutor && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_HomeLevelGoal) || IsOn(Consts.NTTS_FinishAllTask);

    // The first and the fourth islet may be won before their task can begin, or after.
    public bool CheckTutorFinishedLevelOne() => IsOn(Consts.NTTS_NotFinishedLevelOne);
    public void NotFinishedLevelOne(bool update) => Set(Consts.NTTS_NotFinishedLevelOne, update);
    public void NotFinishedLevelFour(bool update) => Set(Consts.NTTS_NotFinishedLevelFour, update);

    static bool IsOn(string key) => LocalSaveManager.GetInt(key, 0) > 0;
    static void Set(string key, bool value) => LocalSaveManager.SetWithPlace(key, value ? 1 : 0);
}
