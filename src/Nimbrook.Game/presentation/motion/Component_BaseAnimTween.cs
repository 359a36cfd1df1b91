namespace Nimbrook;

/// <summary>Lets a thing of the board that lies still sway or hover, as if wind went over the land. What nobody sees does not move.</summary>
public sealed class Component_BaseAnimTween : Component
{
    const string Hover = "BaseAnimTweenMove", Sway = "BaseAnimTweenRotate";
    const float SecondsBetweenLooks = 0.2f;
    static readonly Vector2 wind = new(0.11f, 0.07f);   // rounds by which the next thing is later, for each world unit

    public float m_animTimePos = 1.2f, m_TweenPosX, m_TweenPosY;        // seconds and distance of one way
    public float m_animTimeRot = 1.6f, m_TweenRot;                      // seconds and degrees from one side to the other

    DrawnObject? owner;
    bool isForbidden;

    public void EnableAnim() => isForbidden = false;

    public void DisableAnim()
    {
        isForbidden = true;
        StopAnim();
    }

    /// <summary>Where it is now. It begins again when the thing is back at its place.</summary>
    public void StopAnim()
    {
        Tween.Stop(Node, Sway);
        if (owner.Alive()?.m_localPositionAnimTarget is { } moved) Tween.Stop(moved, Hover);
    }

    protected override void OnSeen(bool seen)
    {
        StopRoutines();
        if (seen) Run(Live());
        else StopAnim();
    }

    IEnumerator<Wait> Live()
    {
        owner = Node.Get<DrawnObject>();
        while (owner && owner.m_localPositionAnimTarget is { } moved)
        {
            yield return Wait.Seconds(UntilMyTurn(m_TweenRot != 0 ? m_animTimeRot : m_animTimePos));
            if (!isForbidden && owner.AtOriginalLocalTransform && Tween.Count(moved) + Tween.Count(Node) == 0) Begin(moved);
            do yield return Wait.Seconds(SecondsBetweenLooks);
            while (Tween.Count(Node, Sway) + Tween.Count(moved, Hover) > 0);
        }
    }

    void Begin(Node moved)
    {
        if (m_TweenPosX != 0 || m_TweenPosY != 0)
            Tween.MoveBy(moved, new(m_TweenPosX, m_TweenPosY, 0), m_animTimePos).With(Ease.InOutSine, Repeat.PingPong).Named(Hover);
        if (m_TweenRot != 0) Tween.TurnBy(Node, m_TweenRot, m_animTimeRot).With(Ease.InOutSine, Repeat.PingPong).Named(Sway);
    }

    /// <summary>Neighbours begin a little later, so that a wave goes over the land.</summary>
    float UntilMyTurn(float seconds)
    {
        var at = owner!.Position2D;
        float round = 2 * seconds, rounds = (float)(Time.Now / round) - Vector2.Dot(at, wind);
        return round * (MathF.Ceiling(rounds) - rounds);
    }
}
