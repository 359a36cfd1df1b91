namespace Nimbrook;

public sealed partial class NewTutorTaskSystem
{
    /// <summary>Code drops it, for it cannot be done any more.</summary>
    public void CodeRemoveTask(string taskName)
    {
        if (activeTasks.RemoveAll(goal => goal.LocalID == taskName) > 0) Keep();
    }

    /// <summary>There are no more tasks, and never will be.</summary>
    public void FinishAllNewTutorTask()
    {
        Set(Consts.NTTS_FinishAllTask, true);
        NotFinishedLevelOne(false);
        NotFinishedLevelFour(false);
        activeTasks.Clear();
        CloseAllTaskTip();
        Keep();
    }

    /// <summary>Nothing is left of them when the last lesson about them is over.</summary>
    public void CheckForceFinishAllNewTutor()
    {
        if (!IsFinished(true) && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_CompleteLevel_hard)) FinishAllNewTutorTask();
    }
}
