namespace Brevin;

/// <summary>Does something to the running game.</summary>
public sealed partial class UI_TutorDoAction : UI_TutorAtomBaseData
{
    public ActionName action;
    public float delayTimeDo;                           // before it acts; below 0 at once
    public float delayTimeNext;                         // from there until the tutorial goes on
    public string paramValue1 = "", paramValue2 = "", remoteKey = "";

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}
