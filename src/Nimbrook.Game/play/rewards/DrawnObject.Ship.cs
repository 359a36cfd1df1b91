namespace Nimbrook;

// A ball in which rewards wait.
public partial class DrawnObject
{
    public GoodsShipData? ShipData
    {
        get;
        set
        {
            field = value;
            if (value != null) ShipRoot.Alive()?.Refresh();
        }
    }

    public WorldGoodsShip? ShipRoot => Node.Below<WorldGoodsShip>(hidden: true).Alive();

    /// <summary>A ball whose ship is empty or lies here already is gone.</summary>
    bool TakeShip(SaveData_GoodsShip? record)
    {
        ShipData = record == null ? null : GoodsShipManager.Instance.CurrentLevelWorldGoodsShipLoaded(record);
        if (ShipData != null) return true;

        DestroyDrawnObject_Immediate();
        return false;
    }
}
