namespace Nimbrook;

/// <summary>How trading with Odda works.</summary>
public sealed class UIPanel_DailyQuest_Rule : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();

    public void Click_Close() => ClickCloseBtnEvent();
}
