namespace Brevin;

/// <summary>Wick tells of something new, beside the game: nothing is dark, nobody has to answer, and his button leads to the thing.</summary>
public sealed class UI_TutorNews : UI_TutorAtomBaseData
{
    public string tipId = "", leadsTo = "";             // the name of a button of the HUD …
    public string category = "";                        // things of the land …
    public Filter filter;
    public ActionName action;                           // … or what it does

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        Manager.HideMask();
        TomeTip.Tell(tipId, Lessons.WhatFollows(tipId) ?? (leadsTo != "" ? () => UIPanel_MainPanel.Press(leadsTo) : category != "" ? ShowThing : () => UI_TutorDoAction.Do(action)),
            isSo: Lessons.IsTimeFor(tipId) ? () => Lessons.IsTimeFor(tipId) : null, isAboutThing: category != "");
        turn.GoOn();                                    // the tip waits until the lesson is over
    }

    void ShowThing()
    {
        if (TutorTargets.Of(category, "").That(filter) is [var thing, ..]) CameraManager.Instance.SetFollowTarget(thing, useGlide: true);
    }
}
