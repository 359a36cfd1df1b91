namespace Brevin;

/// <summary>Shows a new task of the newcomer, or several, unless they run already.</summary>
public sealed class UI_TutorTaskUnlock : UI_TutorAtomBaseData
{
    public bool unlockOnlyOneTask = true;
    public string tutorTaskIDGroup = "", tutorTaskID = "";     // the group: names with commas between them
    public float delayTime;
    public bool userNextTutor;                          // goes on when the player has confirmed
    public int animatorState = -1;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}

/// <summary>Shows beside the player's picture what a task wants.</summary>
public sealed class UI_TutorShowTaskTip : UI_TutorAtomBaseData
{
    public string tutorTaskID = "";

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}

public sealed class UI_TutorCloseTaskTip : UI_TutorAtomBaseData
{
    public float delayTime;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}
