namespace Nimbrook;

/// <summary>Lets a thing that lies still hover, sway or tremble. It begins again by itself whenever the thing has come to rest.</summary>
public sealed partial class Component_BaseAnimTween : Component
{
    const string Move = "BaseAnimTweenMove", Rotate = "BaseAnimTweenRotate", Jitter = "BaseJitter";
    const float MAX_TIMER = 0.2f;                       // seconds between two looks
    const float UsualPause = 3;
    const int LooksAtRest = 2;                          // before it begins
    const float SizeOfRoot = 540;                       // of those that hover less the smaller they are

    public float m_randomAnimDelayMax;                  // seconds before it begins, by chance; 0: always the same pause
    public float m_animTimePos = 1.2f, m_TweenPosX, m_TweenPosY;
    public TweenEase m_PosEase = TweenEase.InOutQuad;
    public float m_animTimeRot = 1.6f, m_TweenRot;
    public TweenLoop m_RotLoop = TweenLoop.PingPong;
    public Vector2 m_jitterAmount, m_jitterDelayRange;  // the range in seconds
    public bool m_pullOverallMovementScaleFactorFromRoot;

    DrawnObject? m_owner;
    Timer m_delayTimer = new(UsualPause), m_jitterTimer = new();
    bool m_enabled = true, m_jitterReady;
    int m_numFramesWithNoAnim;
    float _timer;

    public bool IsStartAnim { get; private set; }

    bool Hovers => m_TweenPosX != 0 || m_TweenPosY != 0;

    Node? Moved => m_owner.Alive()?.m_localPositionAnimTarget.Alive();

    protected override void OnCreated()
    {
        m_owner = Node.Get<DrawnObject>();
        if (m_randomAnimDelayMax > 0) m_delayTimer = new(0, m_randomAnimDelayMax);
        m_jitterTimer = new(m_jitterDelayRange.X, m_jitterDelayRange.Y);
        if (m_owner != null) return;

        GuiManager.ErrorMessage($"{Node} is no thing that could come to rest");
        Destroy();
    }

    protected override void OnFrame()
    {
        _timer -= Time.Delta;
        if (_timer > 0 || !m_enabled) return;

        _timer = MAX_TIMER;
        if (!IsAnimationStopped())
        {
            m_numFramesWithNoAnim = 0;
            Update_Jitter();
        }
        else if (m_delayTimer.Going) m_delayTimer.Update(MAX_TIMER);
        else if (++m_numFramesWithNoAnim >= LooksAtRest) StartAnim();
    }

    bool IsAnimationStopped() =>
        m_owner!.AtOriginalLocalTransform && Tween.Count(Node) == 0 && (Moved is not { } moved || Tween.Count(moved) == 0) && !m_jitterReady;

    void Update_Jitter()
    {
        if (!m_jitterReady || !m_jitterTimer.IsUpdateDone(MAX_TIMER) || Moved is not { } moved) return;

        BrevinTween.ShakePosition(moved, Jitter, m_jitterAmount.X, m_jitterAmount.Y);
        m_jitterTimer.Reset();
    }

    public void StartAnim()
    {
        if (Hovers && Moved is { } moved)
        {
            var (share, seconds) = m_pullOverallMovementScaleFactorFromRoot ? (m_owner!.m_root!.Scale.X / SizeOfRoot, 2 * m_animTimePos) : (1, m_animTimePos);
            BrevinTween.MoveTo(moved, Move, isLocal: true, seconds, share * m_TweenPosX, share * m_TweenPosY, m_PosEase, TweenLoop.PingPong);
        }
        if (m_TweenRot != 0) BrevinTween.RotateTo(m_owner!, Rotate, m_animTimeRot, m_TweenRot, m_RotLoop, m_RotLoop == TweenLoop.Loop ? TweenEase.Linear : TweenEase.InOutQuad);
        m_jitterReady = m_jitterAmount != default;
        m_delayTimer.Reset();
        IsStartAnim = true;
    }

    /// <summary>It stays as it is now, and begins again once somebody has brought it to rest.</summary>
    public void StopAnim()
    {
        m_jitterReady = false;
        m_delayTimer.Reset();
        Tween.Stop(Node, Rotate);
        if (Moved is not { } moved) return;

        Tween.Stop(moved, Move);
        Tween.Stop(moved, Jitter);
    }

    public void EnableAnim() => m_enabled = true;

    public void DisableAnim()
    {
        if (m_enabled) StopAnim();
        m_enabled = false;
    }

    internal static UberBounds Between(Vector2 from, Vector2 way)
    {
        var (lower, upper) = (Vector2.Min(from, from + way), Vector2.Max(from, from + way));
        return new(lower.X, upper.X, lower.Y, upper.Y);
    }
}
