namespace Nimbrook;

/// <summary>How the level chooser opens. Without anything it shows the next level to play.</summary>
public sealed class ModalChooseLevelDefinition(bool showAssignLevel = false, string showLevelID = "", bool isFinishLevelCB = false, bool isShowUseTween = true, bool isHideUseTween = true)
    : ModalDialogDefinition(Consts.UIPanel_ChooseLevel_2021)
{
    public readonly bool isFinishLevelCB = isFinishLevelCB;             // after a visit: it counts new stars up and opens new places
    public readonly string showLevelID = showAssignLevel ? showLevelID : "";
    public readonly bool isShowUseTween = isShowUseTween, isHideUseTween = isHideUseTween;
}
