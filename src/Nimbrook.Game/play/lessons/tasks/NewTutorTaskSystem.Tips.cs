namespace Nimbrook;

// What is said beside the player's portrait about a task.
public sealed partial class NewTutorTaskSystem
{
    public NewTutorTaskDataItem? CurShowTipTaskItem { get; private set; }

    /// <summary>The arrow over the map points out the islets of the task "CompleteLevel_02".</summary>
    public bool IsInLevelTaskAndArrowTip { get; private set; }

    public void TryShowTaskTip(NewTutorTaskDataItem? item) => NotBuilt.Yet("tips about tasks");

    /// <summary>Called when the picture story was closed.</summary>
    public void TryShowTaskTipAfterAnim() => NotBuilt.Yet("tips about tasks");

    public void CloseTaskTip(Goal goal) => NotBuilt.Yet("tips about tasks");
    public void CloseAllTaskTip() => NotBuilt.Yet("tips about tasks");
}
