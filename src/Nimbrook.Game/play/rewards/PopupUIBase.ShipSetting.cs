namespace Nimbrook;

public abstract partial class PopupUIBase
{
    /// <summary>Null for panels that give nothing.</summary>
    public GoodsShipSetting? ShipSetting { get; protected set; }
}
