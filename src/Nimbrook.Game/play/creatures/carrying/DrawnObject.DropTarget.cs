namespace Nimbrook;

// A creature is sent to work by dropping it on something.
public partial class DrawnObject
{
    const string DropTarget = "Highlight_Blue";

    /// <summary>Only creatures can do something with what they are dropped on.</summary>
    public virtual void DroppedOnPotentialActionObject(DrawnObject target, bool showFeedbackTextIfAvailable = true) { }

    /// <summary>Each frame of a drag: shows what a drop would do there. Null at its end.</summary>
    protected virtual void UpdateDragTargetFeedback(DrawnObject? dropTarget) { }

    /// <summary>A light under it. None at its end.</summary>
    internal static Node? LightForDrop(DrawnObject target)
    {
        var light = target.RequiresCellPlacement ? LightUnder(DropTarget, target.Definition!.WidthInTiles, target.Definition.HeightInTiles) : Light(CircleOf(DropTarget));
        if (light) light.WorldPosition = target.Position3D;
        return light;
    }

    internal void CheckForDropOnMonsterActionTarget(bool showFeedbackTextIfAvailable)
    {
        if (IsAMonster && Idle && GetDropTarget() is { } target) DroppedOnPotentialActionObject(target, showFeedbackTextIfAvailable);
    }

    /// <summary>What lies under the finger and offers work, else what lies under the creature.</summary>
    internal DrawnObject? GetDropTarget() => !IsAMonster ? null :
        GetDropTargetUnder(InputManager.MouseFingerPositionWorldSpace) is { } under && under.HasActionsAvailable(AutonomyLevelID.UserDirected) ? under : GetDropTargetUnder(Position2D);

    /// <summary>What is seen there, else what stands on the cell. No creatures.</summary>
    DrawnObject? GetDropTargetUnder(Vector2 point)
    {
        DrawnObject? front = null;
        foreach (var one in Globals.GetObjectsUnderWorldPoint(point.X, point.Y))
            if (one != this && !one.IsAMonster && (front == null || one.Z < front.Z)) front = one;
        return front ? front : Board.Instance.GetCell(point.X, point.Y) is { Fogged: false } cell ? cell.Occupant : null;
    }
}
