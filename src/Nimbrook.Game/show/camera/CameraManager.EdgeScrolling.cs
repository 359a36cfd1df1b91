namespace Nimbrook;

// Something that is held near an edge of the screen scrolls the view, the faster the nearer. Whoever only takes it there, or lays it down, keeps the view.
public sealed partial class CameraManager
{
    const float EdgeZone = 0.075f;                      // share of the screen
    const float EdgeSpeed = 0.55f;                      // screen widths a second at the very edge
    const float SecondsBeforeScrolling = 0.35f;

    double atEdgeSince;

    /// <summary>While something is held over a panel that takes it.</summary>
    public bool IsForbidEdgeScrolling;

    void ScrollAtEdges()
    {
        var at = InputManager.MouseFingerPercent;
        var push = new Vector2(Push(at.X), Push(at.Y));
        if (push == default || isLocked || IsForbidEdgeScrolling || !MasterObjectMover.IsDraggingObject) atEdgeSince = Time.Now;
        else if (Time.Now - atEdgeSince > SecondsBeforeScrolling) DisplaceCamera(push * (EdgeSpeed * ScreenSizeInWorldCoords.X * Time.Delta));

        static float Push(float share) => (MathF.Min(0, share - EdgeZone) + MathF.Max(0, share - (1 - EdgeZone))) / EdgeZone;
    }
}
