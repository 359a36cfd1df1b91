namespace Nimbrook;

/// <summary>
/// Movements by name. Positions move the node between a thing's root and its picture, sizes and turns the picture itself, so that they
/// never hinder one another. Times are seconds, turns degrees.
/// </summary>
public static partial class BrevinTween
{
    /// <summary>Its depth stays.</summary>
    public static Tween MoveTo(Node gameObject, string animationName, bool isLocal, float time, float x, float y, TweenEase easeType = TweenEase.OutQuad, TweenLoop loopType = TweenLoop.Once) =>
        Tween.Move(gameObject, new(x, y, float.NaN), time, world: !isLocal).With(easeType, loopType).Named(animationName);

    public static void MoveTo(DrawnObject drawnObject, string animationName, float time, float x, float y)
    {
        if (drawnObject.m_localPositionAnimTarget is { } moved) MoveTo(moved, animationName, isLocal: true, time, x, y);
    }

    /// <summary>The thing itself, with its place in the game.</summary>
    public static void MoveTo_Root(DrawnObject drawnObject, string animationName, float time, float x, float y)
    {
        if (drawnObject.m_root is { } root) MoveTo(root, animationName, isLocal: true, time, x, y).Then(() => drawnObject.UpdateZ(forceUpdate: true));
    }

    public static Tween MoveBy(Node gameObject, string animationName, float time, float xDisplacement, float yDisplacement, TweenLoop loopType, TweenEase easeType = TweenEase.OutQuad) =>
        Tween.MoveBy(gameObject, new(xDisplacement, yDisplacement, 0), time).With(easeType, loopType).Named(animationName);

    public static void MoveBy(DrawnObject drawnObject, string animationName, float time, float xDisplacement, float yDisplacement, TweenLoop loopType, TweenEase easeType = TweenEase.OutQuad)
    {
        if (drawnObject.m_localPositionAnimTarget is { } moved) MoveBy(moved, animationName, time, xDisplacement, yDisplacement, loopType, easeType);
    }

    public static Tween ScaleBy(Node gameObject, string animationName, float time, float scaleMultiplier, TweenLoop loopType, TweenEase easeType = TweenEase.OutQuad) =>
        Tween.ScaleBy(gameObject, new(scaleMultiplier, scaleMultiplier, 1), time).With(easeType, loopType).Named(animationName);

    public static Tween ScaleBy(DrawnObject drawnObject, string animationName, float time, float scaleMultiplier, TweenLoop loopType, TweenEase easeType = TweenEase.OutQuad) =>
        ScaleBy(drawnObject.Node, animationName, time, scaleMultiplier, loopType, easeType);

    public static Tween ScaleTo(Node gameObject, string animationName, float time, float targetScaleX, float targetScaleY, TweenEase easeType = TweenEase.OutQuad, TweenLoop loopType = TweenLoop.Once) =>
        Tween.Scale(gameObject, new(targetScaleX, targetScaleY, float.NaN), time).With(easeType, loopType).Named(animationName);

    public static Tween ScaleTo(DrawnObject drawnObject, string animationName, float time, float targetScaleX, float targetScaleY, TweenLoop loopType = TweenLoop.Once) =>
        ScaleTo(drawnObject.Node, animationName, time, targetScaleX, targetScaleY, loopType: loopType);

    public static void ScaleTo_Root(DrawnObject drawnObject, string animationName, float time, float targetScaleX, float targetScaleY, TweenLoop loopType = TweenLoop.Once)
    {
        if (drawnObject.m_root is { } root) ScaleTo(root, animationName, time, targetScaleX, targetScaleY, loopType: loopType);
    }

    public static Tween RotateBy(Node gameObject, string animationName, float time, float rotationDegrees, TweenLoop loopType, TweenEase easeType = TweenEase.OutQuad) =>
        Tween.TurnBy(gameObject, rotationDegrees, time).With(easeType, loopType).Named(animationName);

    public static Tween RotateTo(DrawnObject drawnObject, string animationName, float time, float rotationDegreesTarget, TweenLoop loopType = TweenLoop.Once, TweenEase easeType = TweenEase.OutQuad) =>
        Tween.Turn(drawnObject.Node, rotationDegreesTarget, time).With(easeType, loopType).Named(animationName);
}
