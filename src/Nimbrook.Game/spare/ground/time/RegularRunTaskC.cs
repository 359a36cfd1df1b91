/*
 * Replaces a task: the one under the id is deleted before the new one is stored.
 */
namespace Nimbrook;

public partial class RegularRunTaskC
{
    public void UpdateTask(int taskId, DateTime runTime, Action? runAction, bool canChangeScene, bool execIfTimeOverNow)
    {
        DeleteTask(taskId);
        Store(taskId, runTime, runAction, canChangeScene, execIfTimeOverNow);
    }
}
