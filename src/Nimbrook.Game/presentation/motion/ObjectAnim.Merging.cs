/*
 * Scales a thing through its Node and shifts it through m_localPositionAnimTarget. The names of
 * running tweens are the only state: they block a second start and tell StopPotentialMatch whether
 * there is a lean to undo.
 */
namespace Nimbrook;

// What is seen of a merge: partners lean towards the place, and the new thing pops out, squashed a little.
public static partial class ObjectAnim
{
    const string PotentialMatch = "PotentialMatch_ObjectAnim", Appear = "NewObjectAppear_Scale_ObjectAnim";
    const float LeanDistance = 0.14f, LeanGrowth = 1.08f, LeanSeconds = 0.5f;
    const float AppearFrom = 0.45f, AppearSeconds = 0.2f, SquashSeconds = 0.7f;
    /// <summary>
    /// Share of the resting scale: at 2 the punch is 0.32 wider and 0.28 lower.
    /// </summary>
    static readonly Vector3 squash = new(0.16f, -0.14f, 0);

    public static void PlayNewObjectAppear(DrawnObject obj)
    {
        if (Tween.Count(obj.Node, Appear) > 0) return;

        obj.Node.Scale = obj.m_restingScale * AppearFrom;
        Tween.Scale(obj.Node, obj.m_restingScale, AppearSeconds).Named(Appear)
            .Then(() => Tween.PunchScale(obj.Node, obj.m_restingScale * squash, SquashSeconds).Named(Appear));
    }

    /// <summary>Until StopPotentialMatch. The point is where the merge would be.</summary>
    public static void PlayPotentialMatch(DrawnObject partner, Vector2 towards)
    {
        if (partner.m_localPositionAnimTarget is not { } moved || Tween.Count(moved, PotentialMatch) > 0) return;

        HoldStill(partner);
        // The tweens below are relative, so they must start from the resting pose.
        partner.RestoreLocalPositionScaleRotation();
        var way = towards - partner.Position2D;
        // At the merge point itself the direction would normalize to NaN, so the partner only
        // swells.
        if (way.LengthSquared() > 0) Tween.MoveBy(moved, new(Vector2.Normalize(way) * LeanDistance, 0), LeanSeconds).With(Ease.InOutSine, Repeat.PingPong).Named(PotentialMatch);
        Tween.ScaleBy(partner.Node, new(LeanGrowth, LeanGrowth, 1), LeanSeconds).With(Ease.InOutSine, Repeat.PingPong).Named(PotentialMatch);
    }

    public static void StopPotentialMatch(DrawnObject partner)
    {
        // Asks for the scale tween, because the move may have been skipped.
        if (partner.m_localPositionAnimTarget is not { } moved || Tween.Count(partner.Node, PotentialMatch) == 0) return;

        Tween.Stop(partner.Node, PotentialMatch);
        Tween.Stop(moved, PotentialMatch);
        Tween.Move(moved, partner.m_originalPosition, BackSeconds);
        EaseToRestingScale(partner);
    }
}
