namespace Nimbrook;

public enum ObjectPlacementMoveTypeID { Swoop, Jump }

// Things that have to land on the board by themselves.
public sealed partial class Globals
{
    const float HeightOfLabel = 0.5f;                       // an orb may have one above it

    /// <summary>
    /// Gives it the nearest free place, a chest that beside another. It owns that place at once, jumping or gliding only shows it.
    /// False when there is none; then it stays as it is.
    /// </summary>
    public static bool MoveDropToFreeMetaCell(DrawnObject obj, ObjectPlacementMoveTypeID moveType, bool allowStickyCells)
    {
        var def = obj.Definition!;
        if (def.KeepAtBirthPoint) return true;

        bool jumps = moveType == ObjectPlacementMoveTypeID.Jump;
        if (!obj.RequiresCellPlacement)
        {
            var point = obj is Being being ? FreeRoom.ForBeing(being)
                : obj.Node.Get<LootOrb>() != null ? FreeRoom.Near(obj.Position2D, obj, obj.Height + HeightOfLabel)
                : Board.Instance.GetEmptyWorldPointNear(obj.Position2D, -1, CellProximitySearchTypeID.PreferCloser, allowDeadCells: false);
            if (jumps) obj.SetRootPosition(point);
            else obj.SwoopOffGridTo(point.X, point.Y, showGreenArrow: false, userDirected: false);
            return true;
        }

        var near = obj.HasCategory(CategoryID.TreasureChests) ? DrawnObject.BesideItsLike(obj, obj.Position2D) : obj.Position2D;
        if (Board.Instance.GetEmptyMetaCellNear(near, def.WidthInTiles, def.HeightInTiles, allowStickyCells) is not { } free || !obj.OccupyMetaCell(free)) return false;

        if (jumps) obj.SetRootPosition(free.Center);
        else obj.TrySwitchToSwooping();
        return true;
    }

    public static bool SwoopDropToFreeMetaCell(DrawnObject obj) => MoveDropToFreeMetaCell(obj, ObjectPlacementMoveTypeID.Swoop, allowStickyCells: true);
    public static bool JumpDropToFreeMetaCell(DrawnObject obj) => MoveDropToFreeMetaCell(obj, ObjectPlacementMoveTypeID.Jump, allowStickyCells: true);

    /// <summary>Onto a place that the caller has chosen, gliding there from the start.</summary>
    public static void SwoopDropToMetaCell(DrawnObject obj, MetaCell target, Vector2 startingPosition)
    {
        if (obj.Definition!.KeepAtBirthPoint) return;

        obj.SetRootPosition(startingPosition);
        if (!obj.RequiresCellPlacement) obj.SwoopOffGridTo(target.X, target.Y, showGreenArrow: false, userDirected: false);
        else if (obj.OccupyMetaCell(target)) obj.TrySwitchToSwooping();
    }

    /// <summary>The object on its new place, or the loot orb that holds it when the board has none.</summary>
    public static async Task<DrawnObject> MoveDropToFreeMetaCell_OrShoveIntoOrb(DrawnObject obj, bool wasObjectCreatedThisFrame, ObjectPlacementMoveTypeID moveType, bool allowStickyCells)
    {
        if (!Board.Instance.BoardTooFullFor(obj.Definition!) && MoveDropToFreeMetaCell(obj, moveType, allowStickyCells)) return obj;

        if (wasObjectCreatedThisFrame) await obj.MainInitialization();   // the orb takes a complete object
        if (await LootOrb.CreateFromInstance(obj) is not { } orb) return obj;

        MoveDropToFreeMetaCell(orb, moveType, allowStickyCells);
        return orb;
    }

    public static Task<DrawnObject> SwoopDropToFreeMetaCell_OrShoveIntoOrb(DrawnObject obj, bool wasObjectCreatedThisFrame, bool allowStickyCells = true) =>
        MoveDropToFreeMetaCell_OrShoveIntoOrb(obj, wasObjectCreatedThisFrame, ObjectPlacementMoveTypeID.Swoop, allowStickyCells);

    /// <summary>It is there at once, with an effect, and the ground may feel it.</summary>
    public static async Task JumpDropToFreeMetaCell_OrShoveIntoOrb(
        DrawnObject obj, bool wasObjectCreatedThisFrame, Template? particlesPrefab, bool parentParticles, bool shakeCameraVerticalImpact,
        bool allowStickyCells = true)
    {
        var placed = await MoveDropToFreeMetaCell_OrShoveIntoOrb(obj, wasObjectCreatedThisFrame, ObjectPlacementMoveTypeID.Jump, allowStickyCells);
        if (particlesPrefab && CreateFromPrefabAt(particlesPrefab, placed.Position3D - new Vector3(0, 0, 0.5f)) is { } effect && parentParticles) effect.Attach(placed.m_root);
        placed.ShowArrival(particles: null, particleZPush: 0, shakeCameraVerticalImpact);
    }
}
