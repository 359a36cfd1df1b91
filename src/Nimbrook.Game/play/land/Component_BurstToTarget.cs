namespace Nimbrook;

/// <summary>
/// Lets its object swirl out in any direction and then fly to a target, faster and faster up to a limit. Whoever would circle around
/// the target or is far away flies straighter and as fast as it takes to arrive in time.
/// </summary>
public sealed class Component_BurstToTarget : Component
{
    const float k_accel = 10, k_maxSpeed = 4;           // in units and seconds
    const float k_hitTargetTolerance = 0.125f;
    const float SecondsToSwirl = 0.8f, SecondsToArrive = 2.4f;
    const float Straightening = 3;                      // by when the way to the side is gone: the higher, the sooner

    static readonly RangeF k_burstVelocityComponentRange = new(-2, 2);   // at the start, in x and in y

    DrawnObject m_owner = null!;
    Node? m_burstTarget;
    Vector2 m_velocity;
    float m_accel, m_maxSpeed;
    float age;                                          // in seconds
    bool m_initialized;

    public void Init(Node target, Vector2 startPosition) => Init(target, startPosition, k_burstVelocityComponentRange, k_accel, k_maxSpeed);

    public void Init(Node target, Vector2 startPosition, RangeF burstVelocity, float acceleration, float maxSpeed)
    {
        (m_burstTarget, m_accel, m_maxSpeed, age, m_initialized) = (target, acceleration, maxSpeed, 0, true);
        m_owner = Node.Get<DrawnObject>()!;
        m_owner.SetRootPosition(startPosition);
        m_velocity = new(burstVelocity.Random(), burstVelocity.Random());
    }

    /// <summary>It turns towards it in flight, without another swirl. Without one it stays where it is.</summary>
    public void SetNewTarget(Node? target)
    {
        if (target != null && !m_initialized) Init(target, Node.Get<DrawnObject>()!.Position2D);
        else (m_burstTarget, age) = (target, Math.Min(age, SecondsToSwirl));
    }

    protected override void OnFrame()
    {
        if (!m_burstTarget || Game.IsSimulationPaused()) return;

        age += Time.Delta;
        var way = Globals.Vec2(m_burstTarget.WorldPosition) - m_owner.Position2D;
        if (way != default && age > SecondsToSwirl) Straighten(way);
        else if (way != default) SpeedUp(Vector2.Normalize(way));
        m_owner.MoveRootPosition(m_velocity * Time.Delta);
        m_owner.UpdateZ();
    }

    void SpeedUp(Vector2 direction)
    {
        m_velocity += direction * m_accel * Time.Delta;
        float speed = m_velocity.Length();
        if (speed > m_maxSpeed) m_velocity *= m_maxSpeed / speed;
    }

    void Straighten(Vector2 way)
    {
        float distance = way.Length(), secondsLeft = Math.Max(SecondsToArrive - age, Time.Delta);
        var straight = way / distance * Math.Max(m_maxSpeed, distance / secondsLeft);
        m_velocity = Vector2.Lerp(m_velocity, straight, Math.Min(1, Straightening * Time.Delta / secondsLeft));
    }

    public bool ReachedTarget() => m_burstTarget && Vector2.Distance(Globals.Vec2(m_burstTarget.WorldPosition), m_owner.Position2D) < m_velocity.Length() * Time.Delta + k_hitTargetTolerance;
}
