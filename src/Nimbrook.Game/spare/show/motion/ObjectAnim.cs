/*
 * Plays effects of scale through BrevinTween: an arrow node shrinks to nothing, and a hit object
 * gets a punch unless a scale animation already runs on it.
 */
namespace Nimbrook;

public static partial class ObjectAnim
{
    /// <summary>It shrinks away.</summary>
    public static void PlayGreenArrowAppear(Node m_greenDownArrow) => BrevinTween.ScaleTo(m_greenDownArrow, "GreenArrowAppear", ArrowSeconds, 0, 0);

    public static void PlayHitBoundary(DrawnObject drawnObject)
    {
        if (!BrevinTween.ObjectHasScaleAnimPlaying(drawnObject)) BrevinTween.PunchScale(drawnObject, "HitABoundary_ObjectAnim");
    }
}
