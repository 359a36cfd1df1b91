namespace Nimbrook;

// What the player has.
public sealed partial class UIPanel_MainPanel
{
    public Component_CurrencyBar Bar_Coins = null!, Bar_Premium = null!, Bar_Energy = null!, Bar_Stone = null!;
    public Component_PointsCounter pointsCounter = null!;

    public void Event_EnergyClicked() => UIManager.Show(Currencies.IsFull(CurrencyID.Energy) ? Consts.UIPanel_EnergyBuyLimit : Consts.UIPanel_EnergyInfo_new);
    public void Event_CoinsClicked() => UIManager.Show(Consts.UIPanel_CoinInfo);
    public void Event_StoneClicked() => UIManager.Show(Consts.UIPanel_StoneInfo);
}
