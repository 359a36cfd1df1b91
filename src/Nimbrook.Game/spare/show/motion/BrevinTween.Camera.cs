/*
 * Brightens the view by tinting the camera's dark cover from night to the same colour with zero
 * alpha.
 */
namespace Nimbrook;

public static partial class BrevinTween
{
    public static void FadeCameraIn(float seconds)
    {
        if (CameraFade is not { } dark) return;

        dark.Color = night;
        Tween.Tint(dark, night with { A = 0 }, seconds);
    }
}
