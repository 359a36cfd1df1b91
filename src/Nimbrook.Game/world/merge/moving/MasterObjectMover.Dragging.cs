namespace Nimbrook;

// Each frame of a drag, and its end.
public sealed partial class MasterObjectMover
{
    void Drag()
    {
        if (!VerifyActiveObject()) return;
        if (!InputManager.MainActionDown)
        {
            activeObject!.PlayerDroppedFromDrag();
            DeselectActiveObject();
            return;
        }

        // It keeps the place that it had under the finger when it was grabbed.
        activeObject!.FollowFinger(InputManager.WorldPointAt(InputManager.MouseFingerPosition + grabOffset));
    }
}
