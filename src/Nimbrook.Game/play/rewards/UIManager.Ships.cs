namespace Nimbrook;

public sealed partial class UIManager
{
    /// <summary>The panel that gives something now.</summary>
    public PopupUIBase? GetLastUseGoodsShipShowingUI() => uiList.Find(static panel => panel.ShipSetting is { useGoodsShip: true });
}
