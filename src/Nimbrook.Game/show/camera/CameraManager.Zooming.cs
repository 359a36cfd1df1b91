namespace Nimbrook;

// The wheel zooms in steps, which run smoothly; two fingers stretch the land. What is under the pointer stays there.
public sealed partial class CameraManager
{
    const float Step = 1.2f;                            // of the present size for a unit of zoom
    const float Narrowest = 1;
    const float ZoomSpeed = 18;                         // of the way that is left, a second

    float zoomGoal;
    (float From, float To, Timer Clock)? zooming;

    /// <summary>Half the height of what it shows, in the world.</summary>
    public float Zoom
    {
        get => lens.HalfHeight;
        set => lens.HalfHeight = zoomGoal = MathF.Max(value, Narrowest);
    }

    public void CameraView(float size, float seconds) => zooming = (Zoom, size, new(seconds));

    /// <summary>To what was asked for. It waits for a finger, too.</summary>
    void ZoomOn()
    {
        if (zooming is not var (from, to, clock) || InputManager.MainActionDown) return;

        Zoom = float.Lerp(from, to, Eased(clock));
        if (clock.Done) zooming = null;
    }

    void CheckForZoom()
    {
        if (InputManager.Wheel != 0 || InputManager.Pinch != 0) zooming = null;
        ZoomOn();
        if (InputManager.Wheel != 0) zoomGoal = Limited(zoomGoal, InputManager.Wheel);
        if (InputManager.Pinch != 0) ZoomTo(zoomGoal = Limited(Zoom, InputManager.Pinch));
        else if (Zoom != zoomGoal) ZoomTo(MathF.Abs(Zoom - zoomGoal) < 0.001f * Zoom ? zoomGoal : Zoom + (zoomGoal - Zoom) * (1 - MathF.Exp(-ZoomSpeed * Time.Delta)));
    }

    static float Limited(float size, float units) => MathF.Max(Narrowest, Math.Clamp(size * (1 - units * Step), GameLoginC.ZoomMin, GameLoginC.ZoomMax));

    void ZoomTo(float size)
    {
        var under = lens.ToWorld(InputManager.ZoomTouchCenter);
        lens.HalfHeight = size;
        if (State is not (CameraStateID.GlideToFollowTarget or CameraStateID.Follow or CameraStateID.GlideToPosition))
            DisplaceCamera(Globals.Vec2(under - lens.ToWorld(InputManager.ZoomTouchCenter)));
    }
}
