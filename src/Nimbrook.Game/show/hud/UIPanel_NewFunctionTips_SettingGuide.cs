namespace Nimbrook;

/// <summary>Explains one of the settings with a picture.</summary>
public sealed class UIPanel_NewFunctionTips_SettingGuide : PopupUIBase
{
    public enum TipsType { Overlap, ChainReaction, FiveMerge, GoodsShip, TapConfirm, ElfHarvest }

    public Node[] pages = [];                           // filled by the template, in the order of the kinds
    public Label words = null!;

    public override void InitPanel() => InitAsPopup(cycle: UICycleType.Cycle);

    public void UpdateTipsType(TipsType type)
    {
        for (int i = 0; i < pages.Length; i++) pages[i].IsOn = i == (int)type;
        words.Text = LanguageManager.GetText($"Menu/Guide/{type}");
    }

    public static void Show(TipsType type) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewFunctionTips_SettingGuide, UILayer.Tip, hideOpenUI: false, success: panel => (panel as UIPanel_NewFunctionTips_SettingGuide).Alive()?.UpdateTipsType(type));
}
