namespace Nimbrook;

/// <summary>Tells a player who is running out of time that the shop is open here, too. The clock waits.</summary>
public sealed class Modal_ChallengeShopTutorial : PopupUIBase
{
    public void OnShopTutorialButtonPressed()
    {
        UIManager.Instance.CloseUIPanel(this, showLastUI: false);
        UIManager.Show(Consts.UIPanel_UberShop);
    }
}
