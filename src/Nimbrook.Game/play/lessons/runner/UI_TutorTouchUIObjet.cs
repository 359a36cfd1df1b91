namespace Brevin;

/// <summary>The player has to press a control. All else is dark.</summary>
public sealed class UI_TutorTouchUIObjet : UI_TutorAtomBaseData
{
    public string controlParentName = "", ControlName_ = "";   // see InterfaceControls
    public int controlIdx = -1;
    public float controlDelayHighlight, clickDelayDestroy;
    public int animatorState = -1;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}
