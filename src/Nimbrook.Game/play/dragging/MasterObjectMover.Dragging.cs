namespace Nimbrook;

// Each frame of a drag, and its end.
public sealed partial class MasterObjectMover
{
    void Drag()
    {
        if (!VerifyActiveObject()) return;
        var deck = IDeck.Open;
        if (!InputManager.MainActionDown)
        {
            if (deck == null || !deck.TryTake(activeObject!))
            {
                if (InputManager.IsPressCancelled) activeObject!.DragInterrupted();
                else activeObject!.PlayerDroppedFromDrag();
            }
            DeselectActiveObject();
            return;
        }

        // It keeps the place that it had under the finger when it was grabbed.
        var point = InputManager.WorldPointAt(InputManager.MouseFingerPosition + grabOffset);
        if (deck != null && deck.Follow(activeObject!)) activeObject!.HoverOverDeck(point, deck.CameFrom);
        else if (TutorialTouch.Running is not { } lesson || lesson.CanBeDraggingMoved(Board.Instance.GetCell(point.X, point.Y))) activeObject!.FollowFinger(point);
    }
}
