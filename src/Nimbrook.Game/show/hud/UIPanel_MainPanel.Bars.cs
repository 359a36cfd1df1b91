namespace Nimbrook;

// What the player has.
public sealed partial class UIPanel_MainPanel
{
    public Component_CurrencyBar Bar_Coins = null!, Bar_Premium = null!, Bar_Energy = null!, Bar_Stone = null!, Bar_IslandEnergy = null!, Bar_IslandPower = null!;
    public Node glowTally = null!;
    public Component_PointsCounter pointsCounter = null!;

    const int AbovePanels = 640;                        // but not above the dark of a lesson

    /// <summary>What counts where the player is.</summary>
    internal void ShowBarsOf(LevelData level)
    {
        foreach (var bar in (Component_CurrencyBar[])[Bar_IslandEnergy, Bar_IslandPower]) bar.Node.IsOn = level.IsDemonIsland;
        foreach (var node in (Node[])[Bar_Energy.Node, Bar_Stone.Node, glowTally, pointsCounter.Node]) node.IsOn = !level.IsDemonIsland;
    }

    /// <summary>Is seen above open panels until the answer is destroyed.</summary>
    public static HightLightUIItem? LiftBar(CurrencyID currency)
    {
        if (Current?.BarOf(currency) is not { } bar) return null;

        var lift = bar.Node.Add<HightLightUIItem>();
        lift.Create(AbovePanels);
        return lift;
    }

    public void Event_EnergyClicked() => UIManager.Show(Currencies.IsFull(CurrencyID.Energy) ? Consts.UIPanel_EnergyBuyLimit : Consts.UIPanel_EnergyInfo_new);
    public void Event_CoinsClicked() => UIManager.Show(Consts.UIPanel_CoinInfo);
    public void Event_StoneClicked() => UIManager.Show(Consts.UIPanel_StoneInfo);
}
