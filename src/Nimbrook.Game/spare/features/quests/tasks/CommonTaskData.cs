/*
 * Reports one more step of a task, not a new total.
 */
using Nimbrook;

namespace MyGame.Task;

public partial class CommonTaskData
{
    public void SatisfyOnce() => SatisfyCount(1, isTotal: false);
}
