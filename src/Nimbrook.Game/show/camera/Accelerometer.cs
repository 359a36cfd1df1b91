namespace Nimbrook;

/// <summary>
/// How far the player looks past the middle of a sky. The view moves it, and the mouse does what tilting does to a picture in the hand:
/// counted from where it was when the view came to rest. As soon as that moves on, the sky swings back.
/// </summary>
public sealed class Accelerometer : Component
{
    const float SecondsOfRest = 0.5f, Most = 2;         // world units, from the middle of the screen to its edge
    const float Following = 5, Collapsing = 20;         // shares of the way in a second
    const float Least = 0.002f;

    Vector2 middle, view, restPoint, tilt;
    float untilRest = SecondsOfRest;

    /// <summary>In units of the world.</summary>
    public static Vector2 Way { get; private set; }

    static Vector2 View => CameraManager.Instance.Alive() is { } camera ? camera.Position2D : default;

    /// <summary>From here on it counts.</summary>
    public void Begin() => middle = View;

    protected override void OnFrame()
    {
        var mouse = Input.Pointer / new Vector2(Screen.Width, Screen.Height);
        if (view != View) (view, untilRest) = (View, SecondsOfRest);
        if (untilRest > 0) (untilRest, restPoint) = (untilRest - Time.Delta, mouse);

        var wanted = Vector2.Clamp((mouse - restPoint) * 2, -Vector2.One, Vector2.One) * Most;
        if (Vector2.Distance(tilt, wanted) > Least) tilt = Vector2.Lerp(tilt, wanted, MathF.Min(1, (untilRest > 0 ? Collapsing : Following) * Time.Delta));
        Way = middle - view - tilt;
    }
}
