namespace Nimbrook;

public partial class DrawnObject
{
    const int AboveAll = 10000;
    const float SquashSeconds = 0.1f;

    static readonly Vector3 squashed = new(1, 0.7f, 1);

    List<(Drawing Drawing, Layer Layer, int Order)>? layersBeforeFall;      // what falls from above is seen before everything until it has landed

    public bool ShowDesc => GetDescriptionForInfoBar() != "" || Definition is { Name: not "" };

    /// <summary>All that is needed for building has been brought and lies in it.</summary>
    public bool HasReady => HasCustomLoot && CustomLootBundle.Ready;

    /// <summary>Whether their pictures lie over one another.</summary>
    public bool Intersects(DrawnObject target)
    {
        var way = Vector3.Abs(DrawnCenter - target.DrawnCenter) * 2;
        return way.X <= Width + target.Width && way.Y <= Height + target.Height;
    }

    public float DrawnX => DrawnObjectPosition2D.X;

    public Vector3 DrawnPivotOffsetFromCenter => Node.WorldPosition - DrawnCenter;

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

    /// <summary>Within its parent. Its depth there stays.</summary>
    public void SetLocalRootPosition(Vector2 pos) => m_root!.Position = new(pos, m_root.Position.Z);

    /// <summary>Where animations have it, within its root.</summary>
    public void SetLocalPosition(float x, float y, float z) => m_localPositionAnimTarget!.Position = new(x, y, z);

    /// <summary>Puts what is seen of it at a point, whatever its animation adds.</summary>
    public void SetDrawnPosition(Vector3 pos) => SetRootPosition(new Vector2(pos.X, pos.Y) - AnimationOffset);

    /// <summary>In a place on a panel. A thing that is there already stays. Null without a name.</summary>
    public static Task<DrawnObject?> CreateIcon_ForVexa(
        string prefabName, Component_Vexa_DrawnObjectIcon container, bool anchorToBottomOfBounds, bool removeParticleSystems = true,
        bool IsAdjustScaleByChainSize = false) =>
        Task.FromResult(MakeIcon(prefabName, container, anchorToBottomOfBounds, removeParticleSystems, IsAdjustScaleByChainSize));

    /// <summary>To a widget. Who gives a callback disposes of the object in it; else it ends there.</summary>
    public void TryFlyToUIAtScreenLocation(Node uiTarget, Action? hitUICallback = null)
    {
        if (!CanDieFromTimeoutRightNow) return;

        (m_uiTarget, m_hitUICallback) = (uiTarget, hitUICallback);
        SetMatchState(MatchStateID.FlyingToUI);
    }

    public static Task<DrawnObject?> CreateTemporaryObject(string prefabName, int width, int height, MatchObjectDefinition? originalDef) => Task.FromResult(MakeTemporary(prefabName, width, height, originalDef));
}
