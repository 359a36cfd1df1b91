/*
 * Punches the scale of a hit object, unless a scale animation already runs on it.
 */
namespace Nimbrook;

public static partial class ObjectAnim
{
    public static void PlayHitBoundary(DrawnObject drawnObject)
    {
        if (!BrevinTween.ObjectHasScaleAnimPlaying(drawnObject)) BrevinTween.PunchScale(drawnObject, "HitABoundary_ObjectAnim");
    }
}
