namespace Nimbrook;

// Each frame of a drag, and its end.
public sealed partial class MasterObjectMover
{
    void Drag()
    {
        if (!VerifyActiveObject()) return;
        var boat = DemonShipManager.Instance.UIPanelDemonShip.Alive();
        if (!InputManager.MainActionDown)
        {
            if (boat == null || !boat.DropUIItemToPack(activeObject!))
            {
                if (InputManager.IsPressCancelled) activeObject!.DragInterrupted();
                else activeObject!.PlayerDroppedFromDrag();
            }
            DeselectActiveObject();
            return;
        }

        // It keeps the place that it had under the finger when it was grabbed.
        var point = InputManager.WorldPointAt(InputManager.MouseFingerPosition + grabOffset);
        if (boat != null && boat.Follow(activeObject!)) activeObject!.HoverOverDeck(point, boat.CameFrom);
        else if (TutorialTouch.Running is not { } lesson || lesson.CanBeDraggingMoved(Board.Instance.GetCell(point.X, point.Y))) activeObject!.FollowFinger(point);
    }
}
