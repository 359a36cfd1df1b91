namespace Nimbrook;

// Before a merge its partners lean towards the place and swell.
public static partial class ObjectAnim
{
    const string PotentialMatch = "PotentialMatch_ObjectAnim", AlmostMatch = "AlmostMatch";
    const float LeanDistance = 0.4f, LeanGrowth = 1.15f, LeanSeconds = 0.5f;

    /// <summary>Until StopPotentialMatch. Without a cell they lean to what is held.</summary>
    public static void PlayPotentialMatch(DrawnObject drawnObject, DrawnObject partner, MetaCell? targetCell)
    {
        if (Tween.Count(partner.Node, PotentialMatch) > 0) return;

        BrevinTween.StopBaseAnims(partner);
        partner.RestoreLocalPositionScaleRotation();
        var lean = Way(partner.Position2D, targetCell?.Center ?? drawnObject.Position2D) * LeanDistance;
        BrevinTween.MoveBy(partner, PotentialMatch, LeanSeconds, lean.X, lean.Y, TweenLoop.PingPong);
        BrevinTween.ScaleBy(partner, PotentialMatch, LeanSeconds, LeanGrowth, TweenLoop.PingPong);
    }

    /// <summary>Once: nearer, and it would merge.</summary>
    public static void PlayAlmostMatch(DrawnObject like, Vector2 place)
    {
        var lean = Way(like.Position2D, place) * LeanDistance;
        if (like.m_localPositionAnimTarget is { } picture && Tween.Count(picture, AlmostMatch) == 0) Tween.PunchMove(picture, new(lean, 0), LeanSeconds * 2).Named(AlmostMatch);
    }

    public static void StopPotentialMatch(DrawnObject partner)
    {
        if (Tween.Count(partner.Node, PotentialMatch) == 0) return;

        Tween.Stop(partner.Node, PotentialMatch);
        if (partner.m_localPositionAnimTarget is { } moved) Tween.Stop(moved, PotentialMatch);
        BrevinTween.EaseBackToOriginalPosition(partner);
        BrevinTween.EaseBackToOriginalScale(partner);
    }

    /// <summary>What is held over its partners holds still.</summary>
    public static void PlayPotentialMatch_OnOwner(DrawnObject owner)
    {
        BrevinTween.DisableBaseAnims(owner);
        owner.RestoreLocalPositionScaleRotation();
    }

    public static void StopPotentialMatch_OnOwner(DrawnObject owner) => BrevinTween.EnableBaseAnims(owner);

    /// <summary>Of length 1, or none when it is there already.</summary>
    static Vector2 Way(Vector2 from, Vector2 to)
    {
        var way = to - from;
        return way.Length() > 0.00001f ? Vector2.Normalize(way) : default;
    }
}
