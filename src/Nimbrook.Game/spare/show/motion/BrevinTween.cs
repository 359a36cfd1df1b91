namespace Nimbrook;

public enum TweenTypeID { Punch, PunchScale, Move, MoveBy, Scale, ScaleBy, Rotate, RotateBy }

public static partial class BrevinTween
{
    public static void ScaleToZero(DrawnObject drawnObject, string animationName, float time) => ScaleTo(drawnObject, animationName, time, 0, 0);

    public static void FadeCameraIn(float seconds)
    {
        if (CameraFade is not { } dark) return;

        dark.Color = night;
        Tween.Tint(dark, night with { A = 0 }, seconds);
    }

    /// <summary>A growth for nodes that do not know how large the thing rests.</summary>
    public static float GetRelativeScaleFactor(DrawnObject drawnObject, float xyGrowth) => (drawnObject.m_restingScale.X + drawnObject.m_restingScale.Y) * 0.5f * xyGrowth;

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

    public static void EaseBackToOriginalEverything(DrawnObject drawnObject)
    {
        EaseBackToOriginalPosition(drawnObject);
        EaseBackToOriginalScale(drawnObject);
        EaseBackToOriginalRotation(drawnObject);
    }

    public static void ShakeCamera(float scale = 1) => ShakeCamera(LightShake * scale, ShakeSeconds * scale);

    public static Tween RotateBy(DrawnObject drawnObject, string animationName, float time, float rotationDegrees, TweenLoop loopType, TweenEase easeType = TweenEase.OutQuad) =>
        RotateBy(drawnObject.Node, animationName, time, rotationDegrees, loopType, easeType);
}
