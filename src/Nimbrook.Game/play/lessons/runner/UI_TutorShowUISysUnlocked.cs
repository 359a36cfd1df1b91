namespace Brevin;

/// <summary>Tells of a new feature: its picture, its name, and the flight of the picture to the new button.</summary>
public sealed class UI_TutorShowUISysUnlocked : UI_TutorAtomBaseData
{
    public string controlParentName = "", ControlName_ = "";   // see InterfaceControls
    public int controlIdx = -1;
    public float showTime = 1, flyTime = 0.5f;
    public string tipLocKey = "", iconName = "";
    public bool needSelectIcon;                         // the picture of that name, not that of the tutorial

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}
