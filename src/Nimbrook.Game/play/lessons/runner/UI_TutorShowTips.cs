namespace Brevin;

/// <summary>Somebody says something. It goes on when the last page was tapped or, when it asks for a deed, could be read: then the deed counts at once.</summary>
public sealed class UI_TutorShowTips : UI_TutorAtomBaseData
{
    public string tipId = "";
    public float AutoGoNextTutorTime;                   // goes on by itself, too
    public float TouchGoNextTutorDelayTime;             // after the last tap
    public bool hideMask;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        if (hideMask || Manager.IsLandNext) Manager.HideMask();
        else Manager.ShowMask();
        Manager.ShowTomeTip(tipId, TouchGoNextTutorDelayTime);
        turn.Run(() => Manager.LeadToDeed(turn));
        if (AutoGoNextTutorTime > 0) turn.GoOnAfter(AutoGoNextTutorTime);
    }

    public override void OnEndTutor() => Manager.EndTomeTip();
}
