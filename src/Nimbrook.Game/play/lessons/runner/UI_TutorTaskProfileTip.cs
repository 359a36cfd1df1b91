namespace Brevin;

/// <summary>Says beside the player's picture what a task of the newcomer wants.</summary>
public sealed class UI_TutorTaskProfileTip : Component
{
    public Component_Vexa_DrawnObjectIcon drawIcon = null!;
    public Label lab_content = null!;

    public void SetData(NewTutorTaskDataItem task)
    {
        lab_content.Term = task.Key_Tip;
        drawIcon.Node.IsOn = task.TipIconPrefab != "";
        if (task.TipIconPrefab != "") DrawnObject.MakeIcon(task.TipIconPrefab, drawIcon, anchorToBottomOfBounds: false);
    }
}
