namespace Nimbrook;

public sealed partial class UIPanel_MainPanel
{
    const int GlowForAssistant = 20;

    public static void MergeAssistantTapped() =>
        UIManager.Show(LocalDB.TryGetHomeDragonPower() >= GlowForAssistant ? Consts.UIPanel_MergeAssist : Consts.UIPanel_MergeAssist_OpenTips);
}
