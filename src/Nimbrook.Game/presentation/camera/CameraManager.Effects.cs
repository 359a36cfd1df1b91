namespace Nimbrook;

// Shaking, darkness and blur. The view stays where it is: it can be dragged while it shakes, and is saved unshaken.
public sealed partial class CameraManager
{
    const float ImpactHeight = 0.075f, ImpactSeconds = 0.5f, BlurSeconds = 0.15f;

    static readonly Color night = new(0.17f, 0.13f, 0.25f);

    /// <summary>Shaken in place of the camera.</summary>
    public Node m_shakeHandler = null!;

    Vector2 shaken;
    Tween? blurring;

    public void Shake(Vector2 amount, float seconds) => Tween.Shake(m_shakeHandler, new(amount, 0), seconds);

    /// <summary>Something heavy has come down.</summary>
    public void ShakeVerticalImpact() => Shake(new(0, ImpactHeight), ImpactSeconds);

    /// <summary>Night falls over the land, not over the interface. It ends with the place.</summary>
    public void FadeOut(float seconds)
    {
        var mesh = new Mesh();
        mesh.Set([new(-1, 1, 0), new(1, 1, 0), new(-1, -1, 0), new(1, -1, 0)], default, default, [0, 1, 2, 1, 2, 3]);
        var dark = new Node("Night", Node) { Scale = new(ScreenSizeInWorldCoords, 1) }.Add<Shape>();
        (dark.Mesh, dark.Layer, dark.Color) = (mesh, Layer.ScreenUI, night with { A = 0 });
        Tween.Tint(dark, night, seconds);
    }

    /// <summary>Behind a panel that hides the world.</summary>
    public void SetGaussianBlur(bool on)
    {
        blurring?.Stop();
        blurring = Tween.Value(lens.Blur, on ? 1 : 0, BlurSeconds, blur => { if (this) lens.Blur = blur; });
    }

    void ApplyCameraShake()
    {
        var now = Globals.Vec2(m_shakeHandler.Position);
        if (now == shaken) return;

        Node.WorldPosition += new Vector3(now - shaken, 0);
        shaken = now;
    }
}
