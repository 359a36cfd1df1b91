namespace Nimbrook;

public sealed partial class UIPanel_MainPanel
{
    public void HornsTapped() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Rules_Horn);
    public void VigourTapped() => UI_EnergyShop_Btn.Event_Click();
}
