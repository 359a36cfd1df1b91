namespace Brevin;

/// <summary>Shows a new task of the newcomer, or several, unless they run already.</summary>
public sealed class UI_TutorTaskUnlock : UI_TutorAtomBaseData
{
    public bool unlockOnlyOneTask = true;
    public string tutorTaskIDGroup = "", tutorTaskID = "";     // the group: names with commas between them
    public float delayTime;
    public bool userNextTutor;                          // goes on when the player has confirmed
    public int animatorState = -1;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        var system = NewTutorTaskSystem.Instance;
        var tasks = new List<NewTutorTaskDataItem>();
        foreach (string name in unlockOnlyOneTask ? [tutorTaskID] : tutorTaskIDGroup.Split(','))
            if (system.GetTaskDataByTaskName(name) is { } task && !system.HasTaskRunning(task)) tasks.Add(task);
        if (tasks.Count == 0)
        {
            turn.GoOn();
            return;
        }

        Manager.PlayAnimator(animator, animatorState);
        turn.Run(async () =>
        {
            await turn.Open(Consts.UIPanel_NewTask_Tutorial, () => system.ShowNewTaskPanel(tasks));
            turn.GoOn();
        });
        if (!userNextTutor) turn.After(delayTime, turn.GoOn).Forget();
    }
}
