namespace Nimbrook;

/// <summary>On the way out of a challenge: something from the shop, more time, or leave all the same.</summary>
public sealed class Modal_ChallengeExit : PopupUIBase
{
    public Node shop = null!;                           // the button
    public Label wayBack = null!;

    public override void OnShowBegin()
    {
        shop.IsOn = InLevel_UIEventHandler.HasShop;
        wayBack.Text = Game.Instance.CurrentLevel is { CostOfWayBack: > 0 and var energy } ? LanguageManager.GetText("ScreenUI/LevelOption/WayBack").With(energy) : "";
    }

    public void OnShopClicked() => CloseAnd(static () => UIManager.Show(Consts.UIPanel_UberShop));
    public void OnBuyTimeClicked() => CloseAnd(InLevel_UIEventHandler.Instance.ShowBuyTimePopup);
    public void OnExitAnywayClicked() => CloseAnd(static () => InLevel_UIEventHandler.Instance.LevelOptionsButtonClicked(challengePurchaseRejected: true));

    void CloseAnd(Action next)
    {
        UIManager.Instance.CloseUIPanel(this, showLastUI: false);
        next();
    }
}
