namespace Nimbrook;

// Movements end, and things come to rest.
public static partial class BrevinTween
{
    const float HomeSeconds = 0.2f;

    /// <summary>It begins again when the thing is at rest.</summary>
    public static void StopBaseAnims(DrawnObject drawnObject) => drawnObject.Node.Get<Component_BaseAnimTween>().Alive()?.StopAnim();
    public static void DisableBaseAnims(DrawnObject drawnObject) => drawnObject.Node.Get<Component_BaseAnimTween>().Alive()?.DisableAnim();
    public static void EnableBaseAnims(DrawnObject drawnObject) => drawnObject.Node.Get<Component_BaseAnimTween>().Alive()?.EnableAnim();

    public static void EaseBackToOriginalPosition(DrawnObject drawnObject) =>
        MoveTo(drawnObject, "EasePositionHome", HomeSeconds, drawnObject.m_originalPosition.X, drawnObject.m_originalPosition.Y);

    public static void EaseBackToOriginalScale(DrawnObject drawnObject) =>
        ScaleTo(drawnObject, "EaseScaleHome", HomeSeconds, drawnObject.m_restingScale.X, drawnObject.m_restingScale.Y);

    public static void EaseBackToOriginalRotation(DrawnObject drawnObject) =>
        RotateTo(drawnObject, "EaseRotationHome", HomeSeconds, 2 * float.RadiansToDegrees(MathF.Atan2(drawnObject.m_originalRotation.Z, drawnObject.m_originalRotation.W)));
}
