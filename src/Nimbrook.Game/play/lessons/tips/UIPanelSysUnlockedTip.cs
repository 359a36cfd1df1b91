namespace Nimbrook;

/// <summary>Shows a feature that is new, and sends its picture to its button. Then the tutorial goes on.</summary>
public sealed class UIPanelSysUnlockedTip : PopupUIBase
{
    /// <param name="target">Place of the button in the interface.</param>
    /// <param name="nameKey">Text with the name of the feature.</param>
    /// <param name="iconName">A part of the picture that is shown only now.</param>
    public void ShowTutorIcon(TutorStep step, Vector3 target, float showTime, float flyTime, string nameKey, string iconName = "")
    {
        NotBuilt.Yet("features that are announced");
        UIManager.Instance.CloseUIPanel(this);
    }
}
