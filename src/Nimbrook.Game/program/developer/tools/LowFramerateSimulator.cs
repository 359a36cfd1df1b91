namespace Nimbrook;

/// <summary>For developers: wastes time in each frame until there are only a few in a second, as on a slow computer.</summary>
public sealed class LowFramerateSimulator : Component
{
    const int K_LOOP_DELTA = 10_000;
    const float K_ALLOWED_VARIANCE = 0.03f;

    static LowFramerateSimulator? running;

    public float m_targetFPS = 5;

    readonly Random waste = new(0);                     // the game's own numbers stay as they are
    int m_numWasterLoops;

    public static void Toggle()
    {
        if (running.Alive() is { } simulator) simulator.Node.Destroy();
        else running = new Node(nameof(LowFramerateSimulator)) { OutlivesScenes = true }.Add<LowFramerateSimulator>();
    }

    protected override void OnFrame()
    {
        float current = 1 / Math.Max(Time.RealDelta, float.Epsilon);
        if (Math.Abs(1 - current / m_targetFPS) > K_ALLOWED_VARIANCE) m_numWasterLoops = Math.Max(0, m_numWasterLoops + (current > m_targetFPS ? K_LOOP_DELTA : -K_LOOP_DELTA));
        for (int i = 0; i < m_numWasterLoops; i++) waste.NextDouble();
    }
}
