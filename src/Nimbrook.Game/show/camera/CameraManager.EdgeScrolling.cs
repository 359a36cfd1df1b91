namespace Nimbrook;

// Something that is held near an edge of the screen scrolls the view, the faster the nearer.
public sealed partial class CameraManager
{
    const float EdgeZone = 0.075f;                      // share of the screen
    const float EdgeSpeed = 0.55f;                      // screen widths a second at the very edge

    /// <summary>While something is held over a panel that takes it.</summary>
    public bool IsForbidEdgeScrolling;

    void ScrollAtEdges()
    {
        if (isLocked || IsForbidEdgeScrolling || !MasterObjectMover.IsDraggingObject) return;

        var at = InputManager.MouseFingerPercent;
        DisplaceCamera(new Vector2(Push(at.X), Push(at.Y)) * (EdgeSpeed * ScreenSizeInWorldCoords.X * Time.Delta));

        static float Push(float share) => (MathF.Min(0, share - EdgeZone) + MathF.Max(0, share - (1 - EdgeZone))) / EdgeZone;
    }
}
