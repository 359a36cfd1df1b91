namespace Nimbrook;

/// <summary>Flakes in a ball of glass. They sink and rest; whoever moves the ball, and be it only by looking elsewhere, whirls them up. In the units of its node.</summary>
public sealed class SnowGlobeSnowSystem : Component
{
    const float Threshold = 0.6f;                       // of a frame's movement that shakes
    const float Sinking = 26, Swaying = 14, Whirl = 900;
    const float Drag = 1.6f, LossAtGlass = 0.45f;
    const float Ground = 0.72f, Heap = 0.045f;          // of the radius, below the middle

    public float m_globeRadius;
    public List<Node> m_snow = [];

    Vector2[] velocities = [];
    Vector3 m_previousPosition;
    bool hadMovement;

    protected override void OnStarted()
    {
        m_previousPosition = Node.WorldPosition;
        velocities = new Vector2[m_snow.Count];
        foreach (var flake in m_snow) flake.Position = new(Within(m_globeRadius), flake.Position.Z);
    }

    protected override void OnFrame()
    {
        bool hasMovement = Vector3.Distance(Node.WorldPosition, m_previousPosition) > Threshold;
        bool isShaken = hasMovement && hadMovement;     // one jerk is none
        (hadMovement, m_previousPosition) = (hasMovement, Node.WorldPosition);
        for (int i = 0; i < velocities.Length; i++)
        {
            if (isShaken) velocities[i] = Vector2.Lerp(velocities[i], Within(Whirl), 0.3f);
            Fall(m_snow[i], ref velocities[i], i);
        }
    }

    void Fall(Node flake, ref Vector2 velocity, int number)
    {
        var wanted = new Vector2(MathF.Sin((float)Time.Now * 0.9f + number) * Swaying, -Sinking);
        velocity = Vector2.Lerp(velocity, wanted, MathF.Min(1, Drag * Time.Delta));
        var next = Globals.Vec2(flake.Position) + velocity * Time.Delta;
        float ground = -m_globeRadius * (Ground + Heap * (number % 5));
        if (next.Y < ground) velocity = default;        // it rests
        else if (next.Length() < m_globeRadius) flake.Position = new(next, flake.Position.Z);
        else velocity *= -LossAtGlass;
    }

    static Vector2 Within(float length) => new(Globals.Random(-length, length) * 0.7f, Globals.Random(-length, length) * 0.7f);
}
