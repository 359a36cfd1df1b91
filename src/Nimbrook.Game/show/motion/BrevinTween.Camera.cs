namespace Nimbrook;

// The view shakes and goes dark. It can be dragged while it shakes.
public static partial class BrevinTween
{
    const float LightShake = 0.05f, LandShakeSeconds = 1, DefeatShake = 0.12f, DefeatSeconds = 5, ImpactHeight = 0.075f;

    static readonly Color night = new(0.17f, 0.13f, 0.25f);
    static Shape? s_cameraFadeObject;

    public static void ShakeCamera(float amount, float seconds) => ShakeCamera(new Vector3(amount, amount, 0), seconds);
    public static void ShakeCamera_LandKilled() => ShakeCamera(LightShake, LandShakeSeconds);
    public static void ShakeCamera_Defeated() => ShakeCamera(DefeatShake, DefeatSeconds);

    /// <summary>Something heavy has come down.</summary>
    public static void ShakeCamera_VerticalImpact(float amount = ImpactHeight) => ShakeCamera(new Vector3(0, amount, 0), ShakeSeconds);

    static void ShakeCamera(Vector3 amount, float seconds)
    {
        if (CameraManager.ShakeHandler is { } shaken) Tween.Shake(shaken.Node, amount, seconds);
    }

    /// <summary>Night falls over the land, not over the interface. It ends with the place.</summary>
    public static void FadeCameraOut(float seconds)
    {
        if (CameraFade is { } dark) Tween.Tint(dark, night, seconds);
    }

    static Shape? CameraFade
    {
        get
        {
            if (s_cameraFadeObject || !CameraManager.Instance) return s_cameraFadeObject;

            var mesh = new Mesh();
            mesh.Set([new(-1, 1, 0), new(1, 1, 0), new(-1, -1, 0), new(1, -1, 0)], default, default, [0, 1, 2, 1, 2, 3]);
            float size = 3 * GameLoginC.ZoomMax;        // covers the widest window, zoomed out
            var dark = new Node("Night", CameraManager.Instance.Node) { Scale = new(size, size, 1) }.Add<Shape>();
            (dark.Mesh, dark.Layer, dark.Color) = (mesh, Layer.ScreenUI, night with { A = 0 });
            return s_cameraFadeObject = dark;
        }
    }
}
