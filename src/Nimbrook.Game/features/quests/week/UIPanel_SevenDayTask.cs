using Nimbrook;

namespace MyGame.Task;

/// <summary>The tasks of the first week.</summary>
public sealed class UIPanel_SevenDayTask : TaskDaysPanel
{
    protected internal override TaskDays Manager => SevenDayTaskManager.Instance;

    public static void Show() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_SevenDayTask);
}
