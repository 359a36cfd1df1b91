namespace Nimbrook;

public partial class RegularRunTaskC
{
    int nextId;

    /// <summary>The task's id, or -1 when its time is over; then it runs at once or not at all.</summary>
    public int AddTask(DateTime runTime, Action? runAction, bool canChangeScene, bool execIfTimeOverNow)
    {
        if (!Store(nextId, runTime, runAction, canChangeScene, execIfTimeOverNow)) return -1;

        int id = nextId;
        nextId = nextId == int.MaxValue - 1 ? 0 : nextId + 1;
        return id;
    }

    public void UpdateTask(int taskId, DateTime runTime, Action? runAction, bool canChangeScene, bool execIfTimeOverNow)
    {
        DeleteTask(taskId);
        Store(taskId, runTime, runAction, canChangeScene, execIfTimeOverNow);
    }
}
