namespace Nimbrook;

public sealed partial class UIPanel_MainPanel
{
    const int GlowForAssistant = 20;

    public Node mergeAssistantBtn = null!;

    public void MergeAssistantTapped() =>
        UIManager.Show(DrawnObject.TotalDragonPower >= GlowForAssistant ? Consts.UIPanel_MergeAssist : Consts.UIPanel_MergeAssist_OpenTips);
}

public sealed partial class CommonUISystem
{
    /// <summary>At home, once its far south is out of the mist.</summary>
    partial void ShowMergeAssistant()
    {
        if (mainPanel) mainPanel.mergeAssistantBtn.IsOn = Game.InAHomeArea && !Board.Instance.m_fogMap!.Has(FogGroupID.H);
    }
}
