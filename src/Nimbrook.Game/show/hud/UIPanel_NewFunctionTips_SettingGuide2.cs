namespace Nimbrook;

/// <summary>Explains what the player is told while he looks at other windows.</summary>
public sealed class UIPanel_NewFunctionTips_SettingGuide2 : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
