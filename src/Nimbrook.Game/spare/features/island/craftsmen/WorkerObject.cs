/*
 * Lets a worker be dragged only while he is idle.
 */
namespace Nimbrook;

public partial class WorkerObject
{
    public bool IsCanDrag => WorkerState == WorkerStateID.Idle;
}
