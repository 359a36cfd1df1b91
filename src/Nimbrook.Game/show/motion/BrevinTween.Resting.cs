namespace Nimbrook;

public enum TweenTypeID { Punch, PunchScale, Move, MoveBy, Scale, ScaleBy, Rotate, RotateBy }

// Movements end, and things come to rest.
public static partial class BrevinTween
{
    const float HomeSeconds = 0.2f;

    /// <summary>Where it is now.</summary>
    public static void StopImmediate(DrawnObject drawnObject)
    {
        if (drawnObject) Tween.Stop(drawnObject.Node);
    }

    /// <summary>It is at rest at once.</summary>
    public static void StopTweensOn(DrawnObject drawnObject) => StopAndRest(drawnObject, kind: null);

    /// <summary>Those whose kind begins so: Move also ends MoveBy, Punch every punch. It is at rest at once.</summary>
    public static void StopTweensOfTypeOn(DrawnObject drawnObject, TweenTypeID type) => StopAndRest(drawnObject, type.ToString());

    static void StopAndRest(DrawnObject drawnObject, string? kind)
    {
        Tween.Stop(drawnObject.Node, kind: kind);
        if (drawnObject.m_localPositionAnimTarget is { } moved) Tween.Stop(moved, kind: kind);
        drawnObject.RestoreLocalPositionScaleRotation();
    }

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

    public static void EaseBackToOriginalEverything(DrawnObject drawnObject)
    {
        EaseBackToOriginalPosition(drawnObject);
        EaseBackToOriginalScale(drawnObject);
        EaseBackToOriginalRotation(drawnObject);
    }
}
