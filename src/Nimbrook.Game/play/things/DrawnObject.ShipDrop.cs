namespace Nimbrook;

// What falls onto the board from above is seen before everything until it has landed.
public partial class DrawnObject
{
    const int AboveAll = 10000;
    const float SquashSeconds = 0.1f;

    static readonly Vector3 squashed = new(1, 0.7f, 1);

    List<(Drawing Drawing, Layer Layer, int Order)>? layersBeforeFall;

    /// <summary>The caller lets it fall to the cells that it is heading for.</summary>
    public void SetDroppingFromShipState(bool onTapCostPaid)
    {
        m_onTapCostPaid = onTapCostPaid;
        SetMatchState(MatchStateID.DroppingFromShip);
        if (layersBeforeFall == null)
        {
            var drawings = new List<Drawing>();
            Node.AllBelow(drawings, hidden: true);
            layersBeforeFall = drawings.ConvertAll(static drawing => (drawing, drawing.Layer, drawing.Order));
        }
        foreach (var (drawing, _, _) in layersBeforeFall) (drawing.Layer, drawing.Order) = (Layer.OverWorldUI, AboveAll);
    }

    public void DropFromShipToCellComplete()
    {
        if (layersBeforeFall != null)
            foreach (var (drawing, layer, order) in layersBeforeFall)
                if (drawing) (drawing.Layer, drawing.Order) = (layer, order);
        SetMatchState(MatchStateID.Idle);
        if (!RequiresCellPlacement || m_targetMetaCell is not { } target) return;

        if (!TryOccupyTargetCell()) TryOccupyTargetMetaCellByPushingOccupants_OtherwiseInvalidPlacementDrop();
        SetRootPosition(target.Center);
        if (m_localPositionAnimTarget is { } moved) Tween.Scale(moved, squashed, SquashSeconds).Then(() => Tween.Scale(moved, Vector3.One, SquashSeconds));
    }
}
