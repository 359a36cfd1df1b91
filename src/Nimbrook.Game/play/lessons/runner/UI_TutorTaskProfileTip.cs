namespace Brevin;

/// <summary>Says beside the list what a new task of the newcomer is about, as long as one reads. It is not in the way of a panel that opens meanwhile.</summary>
public sealed class UI_TutorTaskProfileTip : Component
{
    const float SecondsToRead = 9;

    public Component_Vexa_DrawnObjectIcon drawIcon = null!;
    public Label lab_content = null!;

    public void SetData(NewTutorTaskDataItem task)
    {
        lab_content.Term = task.Key_Tip;
        drawIcon.Node.IsOn = task.TipIconPrefab != "";
        if (task.TipIconPrefab != "") DrawnObject.MakeIcon(task.TipIconPrefab, drawIcon, anchorToBottomOfBounds: false);
        StopRoutines();
        Run(GoWhenRead());
    }

    IEnumerator<Wait> GoWhenRead()
    {
        double end = Time.Now + SecondsToRead;
        yield return Wait.Until(() => Time.Now > end || UIManager.HasUI());
        Node.IsOn = false;
    }
}
