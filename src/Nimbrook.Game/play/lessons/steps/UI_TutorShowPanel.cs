namespace Brevin;

/// <summary>How a panel is opened that needs more than its name.</summary>
public enum CustomModalDialogDefine { None, ModalChooseLevelDefinition, DiscoveryMenuDefinition, NewTask, NewTutor_BaseAnim }

/// <summary>Opens a panel.</summary>
public sealed class UI_TutorShowPanel : UI_TutorAtomBaseData
{
    public string PanelName = "", showAnimName = "";
    public UILayer showUILayer;
    public ShowUIType showType;
    public CustomModalDialogDefine customDefine;
    public float delayTime;
    public bool codeNextTutor;                          // goes on when the panel says so, or is gone
    public int animatorState = -1;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}

/// <summary>Waits until the game goes on.</summary>
public sealed class UI_TutorCodeWait : UI_TutorAtomBaseData
{
    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}

/// <summary>Plays a clip of the tutorial's figure, and goes on when its "TouchArea" was tapped.</summary>
public sealed class UI_TutorAnimation : UI_TutorAtomBaseData
{
    public int animatorState;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => NotBuilt.Yet("tutorials");
}
