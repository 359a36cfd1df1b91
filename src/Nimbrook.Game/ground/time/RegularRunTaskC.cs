namespace Nimbrook;

/// <summary>Runs actions at a time of the clock, looking once a second. Some belong to the scene and go with it.</summary>
public sealed partial class RegularRunTaskC : SingletonClass<RegularRunTaskC>
{
    sealed record TaskData(DateTime RunTime, Action? RunAction);

    readonly Dictionary<int, TaskData> inCurrentScene = [], inAllScenes = [];
    readonly List<(int Id, TaskData Task)> due = [];
    int nextId;

    /// <summary>The task's id, or -1 when its time is over; then it runs at once or not at all.</summary>
    public int AddTask(DateTime runTime, Action? runAction, bool canChangeScene, bool execIfTimeOverNow)
    {
        if (!Store(nextId, runTime, runAction, canChangeScene, execIfTimeOverNow)) return -1;

        int id = nextId;
        nextId = nextId == int.MaxValue - 1 ? 0 : nextId + 1;
        return id;
    }

    bool Store(int id, DateTime runTime, Action? runAction, bool canChangeScene, bool execIfTimeOverNow)
    {
        if (runTime <= TimeC.Cn.Now)
        {
            if (execIfTimeOverNow) runAction?.Invoke();
            return false;
        }

        (canChangeScene ? inAllScenes : inCurrentScene)[id] = new(runTime, runAction);
        return true;
    }

    public void DeleteTask(int taskId)
    {
        if (!inCurrentScene.Remove(taskId)) inAllScenes.Remove(taskId);
    }

    /// <summary>What a task adds runs in the next second at the earliest.</summary>
    public void OnUpdatePer1s()
    {
        var now = TimeC.Cn.Now;
        due.Clear();
        foreach (var (id, task) in inCurrentScene)
            if (task.RunTime <= now) due.Add((id, task));
        foreach (var (id, task) in inAllScenes)
            if (task.RunTime <= now) due.Add((id, task));

        foreach (var (id, task) in due)
        {
            if (inCurrentScene.GetValueOrDefault(id) != task && inAllScenes.GetValueOrDefault(id) != task) continue;   // another one changed it

            DeleteTask(id);
            try { task.RunAction?.Invoke(); }
            catch (Exception error) { Log.Error(error); }
        }
    }

    public void OnSceneLoad() => inCurrentScene.Clear();

    public void ResetInGameReload()
    {
        inCurrentScene.Clear();
        inAllScenes.Clear();
    }
}
