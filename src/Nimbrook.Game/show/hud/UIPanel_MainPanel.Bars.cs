namespace Nimbrook;

// What the player has.
public sealed partial class UIPanel_MainPanel
{
    public Component_CurrencyBar Bar_Coins = null!, Bar_Premium = null!, Bar_Energy = null!, Bar_Stone = null!;
    public Component_PointsCounter pointsCounter = null!;
}
