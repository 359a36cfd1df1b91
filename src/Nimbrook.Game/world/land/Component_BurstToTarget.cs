namespace Nimbrook;

/// <summary>Lets its object swirl out in any direction and then fly to a target, faster and faster up to a limit.</summary>
public sealed class Component_BurstToTarget : Component
{
    const float k_accel = 10, k_maxSpeed = 4;           // in units and seconds
    const float k_hitTargetTolerance = 0.125f;

    static readonly RangeF k_burstVelocityComponentRange = new(-2, 2);   // at the start, in x and in y

    DrawnObject m_owner = null!;
    Node? m_burstTarget;
    Vector2 m_velocity;
    float m_accel, m_maxSpeed;
    bool m_initialized;

    public void Init(Node target, Vector2 startPosition) => Init(target, startPosition, k_burstVelocityComponentRange, k_accel, k_maxSpeed);

    public void Init(Node target, Vector2 startPosition, RangeF burstVelocity, float acceleration, float maxSpeed)
    {
        (m_burstTarget, m_accel, m_maxSpeed, m_initialized) = (target, acceleration, maxSpeed, true);
        m_owner = Node.Get<DrawnObject>()!;
        m_owner.SetRootPosition(startPosition);
        m_velocity = new(burstVelocity.Random(), burstVelocity.Random());
    }

    /// <summary>It turns towards it in flight. Without one it stays where it is.</summary>
    public void SetNewTarget(Node? target)
    {
        if (target == null || m_initialized) m_burstTarget = target;
        else Init(target, Node.Get<DrawnObject>()!.Position2D);
    }

    protected override void OnFrame()
    {
        if (!m_burstTarget || Game.IsSimulationPaused()) return;

        var way = Globals.Vec2(m_burstTarget.WorldPosition) - m_owner.Position2D;
        if (way != default) m_velocity += Vector2.Normalize(way) * m_accel * Time.Delta;
        float speed = m_velocity.Length();
        if (speed > m_maxSpeed) m_velocity *= m_maxSpeed / speed;
        m_owner.MoveRootPosition(m_velocity * Time.Delta);
        m_owner.UpdateZ();
    }

    public bool ReachedTarget() => m_burstTarget && Vector2.Distance(Globals.Vec2(m_burstTarget.WorldPosition), m_owner.Position2D) < m_velocity.Length() * Time.Delta + k_hitTargetTolerance;
}
