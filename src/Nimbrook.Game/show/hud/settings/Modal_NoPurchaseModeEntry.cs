namespace Nimbrook;

/// <summary>Says whether buying is locked, and leads to the question that changes it.</summary>
public sealed class Modal_NoPurchaseModeEntry : PopupUIBase
{
    public Label m_currentSettingLabel = null!, m_toggleButtonText = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
    }

    public override void OnRefresh()
    {
        m_currentSettingLabel.Text = LanguageManager.GetText("Script/NoPurchaseMode_CurrentSetting").With(LanguageManager.GetText(Game.NoPurchaseModeOn ? "Script/On" : "Script/Off"));
        m_toggleButtonText.Text = LanguageManager.GetText(Game.NoPurchaseModeOn ? "Script/Button_Disable" : "Script/Button_Enable");
    }

    public void TogglePressed() => UIManager.Show(Consts.UIPanel_DisablePurchaseToggle, showUIType: ShowUIType.ReplaceFirst);
}
