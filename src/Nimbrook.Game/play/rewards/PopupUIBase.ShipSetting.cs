namespace Nimbrook;

public abstract partial class PopupUIBase
{
    /// <summary>Null for panels that give nothing.</summary>
    public GoodsShipSetting? ShipSetting { get; protected set; }

    /// <summary>One whose goods go by ship.</summary>
    protected void InitAsPopup(GoodsShipSetting ship)
    {
        InitAsPopup();
        ShipSetting = ship;
    }

    /// <summary>Places in the interface from which the things fly that it gives, one for each kind. Null: from its middle.</summary>
    public virtual Vector3[]? GetRewardItemsPos() => null;
}
