namespace Nimbrook;

// Punches swing around where a thing rests, less and less.
public static partial class BrevinTween
{
    const float PunchSeconds = 1.5f, PunchGrowth = 0.5f, ShakeSeconds = 0.5f;

    public static void PunchScale(Node gameObject, string animationName, float time, float xyGrowth) =>
        Tween.PunchScale(gameObject, new(xyGrowth, xyGrowth, 0), time).Named(animationName);

    /// <summary>The greater, the longer.</summary>
    public static void PunchScale(Node gameObject, string animationName, float magnitude = 1) =>
        PunchScale(gameObject, animationName, PunchSeconds * magnitude, PunchGrowth * magnitude);

    /// <summary>Growths are shares of its resting size. Without one for its height both are the same.</summary>
    public static void PunchScale(DrawnObject drawnObject, string animationName, float time = PunchSeconds, float xGrowth = PunchGrowth, float? yGrowth = null, bool resetToRestingScaleFirst = true)
    {
        if (!drawnObject) return;

        if (resetToRestingScaleFirst) drawnObject.RestoreLocalScale();
        Tween.PunchScale(drawnObject.Node, drawnObject.m_restingScale * new Vector3(xGrowth, yGrowth ?? xGrowth, 0), time).Named(animationName);
    }

    public static void PunchPosition(Node gameObject, string animationName, float time, float x, float y, TweenLoop loopType = TweenLoop.Once) =>
        Tween.PunchMove(gameObject, new(x, y, 0), time).With(TweenEase.OutQuad, loopType).Named(animationName);

    public static void ShakePosition(Node obj, string animationName, float xAmount, float yAmount) =>
        Tween.Shake(obj, new(xAmount, yAmount, 0), ShakeSeconds).Named(animationName);

    public static bool ObjectHasScaleAnimPlaying(DrawnObject drawnObject) => ObjectHasScaleAnimPlaying(drawnObject.Node);
    public static bool ObjectHasScaleAnimPlaying(Node obj) => Tween.Count(obj, kind: "Scale") + Tween.Count(obj, kind: "PunchScale") > 0;
}
