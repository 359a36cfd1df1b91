namespace Nimbrook;

/// <summary>For those who know the camera only.</summary>
static class CameraShake
{
    const float Height = 0.12f, Seconds = 0.35f;

    public static void ShakeVerticalImpact(this CameraManager camera) => Tween.PunchMove(camera.Node, new(0, -Height, 0), Seconds);
}
