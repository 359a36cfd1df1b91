namespace Nimbrook;

/// <summary>Lets a node hover, turn or swell for ever: what lies on panels or around the land.</summary>
public sealed partial class Component_GameObjBaseAnimTween : Component
{
    const string Movement = "BaseAnimTween";

    public float m_randomAnimDelayMax;                  // seconds before it begins, by chance
    public float m_animTimePos = 1, m_TweenPosX, m_TweenPosY;
    public TweenEase m_PosEase = TweenEase.InOutQuad;
    public float m_animTimeRot = 1, m_TweenRot;
    public TweenLoop m_RotLoop = TweenLoop.PingPong;
    public float m_animTimeScale = 1, m_TweenScale;     // a factor; 0: it does not swell
    public bool m_pullOverallMovementScaleFactorFromRoot;

    float untilStart;
    bool m_enabled = true, m_animationPlaying;

    protected override void OnShown() => Rest();

    protected override void OnFrame()
    {
        if (!m_enabled || m_animationPlaying) return;

        untilStart -= Time.Delta;
        if (untilStart <= 0) StartAnim();
    }

    public void StartAnim()
    {
        m_animationPlaying = true;
        float share = m_pullOverallMovementScaleFactorFromRoot ? Node.Scale.X : 1;
        if (m_TweenPosX != 0 || m_TweenPosY != 0) BrevinTween.MoveBy(Node, Movement, m_animTimePos, share * m_TweenPosX, share * m_TweenPosY, TweenLoop.PingPong, m_PosEase);
        if (m_TweenRot != 0) BrevinTween.RotateBy(Node, Movement, m_animTimeRot, m_TweenRot, m_RotLoop, m_RotLoop == TweenLoop.Loop ? TweenEase.Linear : TweenEase.InOutQuad);
        if (m_TweenScale != 0) BrevinTween.ScaleBy(Node, Movement, m_animTimeScale, m_TweenScale, TweenLoop.PingPong, TweenEase.InOutQuad);
    }

    /// <summary>It begins again after its pause.</summary>
    public void StopAnim()
    {
        Tween.Stop(Node, Movement);
        Rest();
    }

    public void EnableAnim() => m_enabled = true;

    public void DisableAnim()
    {
        if (m_enabled) StopAnim();
        m_enabled = false;
    }

    void Rest() => (m_animationPlaying, untilStart) = (false, Globals.Random(m_randomAnimDelayMax));
}
