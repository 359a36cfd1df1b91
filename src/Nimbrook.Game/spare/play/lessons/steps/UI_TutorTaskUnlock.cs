/*
 * Shows and closes the task tip beside the player's picture, as two lesson steps.
 */
namespace Brevin;

/// <summary>Shows beside the player's picture what a task wants.</summary>
public sealed class UI_TutorShowTaskTip : UI_TutorAtomBaseData
{
    public string tutorTaskID = "";

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        // An unknown task shows no tip, but the lesson still goes on instead of getting stuck.
        if (NewTutorTaskSystem.Instance.GetTaskDataByTaskName(tutorTaskID) is { } task) Manager.ShowProfileTaskTip(task);
        turn.GoOn();
    }
}

public sealed class UI_TutorCloseTaskTip : UI_TutorAtomBaseData
{
    public float delayTime;

    /// <summary>
    /// The tip stays for delayTime, and the lesson waits with it; the method itself returns at
    /// once.
    /// </summary>
    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => turn.After(delayTime, () =>
    {
        Manager.CloseProfileTaskTip();
        turn.GoOn();
    }).Forget();
}
