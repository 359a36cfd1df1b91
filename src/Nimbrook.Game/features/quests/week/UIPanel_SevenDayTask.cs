using Nimbrook;

namespace MyGame.Task;

/// <summary>The tasks of the first week.</summary>
public sealed class UIPanel_SevenDayTask : TaskDaysPanel
{
    public Component_Vexa_DrawnObjectIcon _leftBigImage = null!;            // who comes at the end

    protected internal override TaskDays Manager => SevenDayTaskManager.Instance;

    public override void InitPanel()
    {
        base.InitPanel();
        _leftBigImage.Show(SevenDayTaskManager.BigImagePrefab);
    }

    public static void Show() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_SevenDayTask);
}
