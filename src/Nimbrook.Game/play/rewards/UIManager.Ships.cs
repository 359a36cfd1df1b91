namespace Nimbrook;

public sealed partial class UIManager
{
    /// <summary>The panel on which the player sees what he is given now.</summary>
    public PopupUIBase? GetLastUseGoodsShipShowingUI() => uiList.Find(static panel => panel.ShipSetting != null);
}
