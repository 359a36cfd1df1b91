namespace Nimbrook;

/// <summary>Says that there is something new about the merge challenge.</summary>
public sealed class UIPanel_MiniBPUpdate : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
