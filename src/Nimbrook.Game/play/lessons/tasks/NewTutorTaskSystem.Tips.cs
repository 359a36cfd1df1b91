namespace Nimbrook;

// What is said beside the player's portrait about a task.
public sealed partial class NewTutorTaskSystem
{
    public NewTutorTaskDataItem? CurShowTipTaskItem { get; private set; }

    /// <summary>The arrow over the map points out the islets of the task "CompleteLevel_02".</summary>
    public bool IsInLevelTaskAndArrowTip { get; private set; }

    public void TryShowTaskTip(NewTutorTaskDataItem item)
    {
        if (item is { Key_Tip: not "", OnlyTutorTip: false })
        {
            CurShowTipTaskItem = item;
            if (!item.TipAfterGuideAnim) UI_TutorManager.Instance.ShowProfileTaskTip(item);
        }
        if (item.TaskName != "CompleteLevel_02") return;

        IsInLevelTaskAndArrowTip = true;
        BouncingArrow.Enable(HelpArrowTypeID.MapButton);
    }

    /// <summary>Called when the picture story was closed.</summary>
    public void TryShowTaskTipAfterAnim()
    {
        if (CurShowTipTaskItem is { TipAfterGuideAnim: true } item) UI_TutorManager.Instance.ShowProfileTaskTip(item);
    }

    public void CloseTaskTip(Goal goal)
    {
        if (CurShowTipTaskItem?.TaskName == goal.LocalID) CloseProfileTip();
        if (goal.LocalID == "CompleteLevel_02") HideArrow();
    }

    public void CloseAllTaskTip()
    {
        CloseProfileTip();
        HideArrow();
    }

    void CloseProfileTip()
    {
        if (CurShowTipTaskItem == null) return;

        CurShowTipTaskItem = null;
        UI_TutorManager.Instance.CloseProfileTaskTip();
    }

    void HideArrow()
    {
        if (IsInLevelTaskAndArrowTip) BouncingArrow.Disable(HelpArrowTypeID.MapButton);
        IsInLevelTaskAndArrowTip = false;
    }
}
