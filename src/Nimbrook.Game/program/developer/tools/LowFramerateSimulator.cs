namespace Nimbrook;

/// <summary>For developers: wastes time in each frame until there are only a few in a second, as on a slow computer. Now and then the picture stands still.</summary>
public sealed class LowFramerateSimulator : Component
{
    const int K_LOOP_DELTA = 10_000, FramesInJerk = 60;
    const float K_ALLOWED_VARIANCE = 0.03f, SecondsBetweenJerks = 10;

    static readonly int[] strengths = [30, 20, 10];     // frames a second

    static LowFramerateSimulator? running;

    readonly Random waste = new(0);                     // the game's own numbers stay as they are
    float m_targetFPS, untilJerk = SecondsBetweenJerks;
    int m_numWasterLoops;

    public static void Open() => DeveloperPage.List(
        "A slow computer",
        [.. strengths.Select(static fps => new DeveloperTool($"{fps} pictures a second", () => Begin(fps))), new DeveloperTool("as fast as it is", End)]);

    static void Begin(int fps)
    {
        End();
        running = new Node(nameof(LowFramerateSimulator)) { OutlivesScenes = true }.Add<LowFramerateSimulator>();
        running.m_targetFPS = fps;
    }

    static void End() => running.Alive()?.Node.Destroy();

    protected override void OnFrame()
    {
        float current = 1 / Math.Max(Time.RealDelta, float.Epsilon);
        if (Math.Abs(1 - current / m_targetFPS) > K_ALLOWED_VARIANCE) m_numWasterLoops = Math.Max(0, m_numWasterLoops + (current > m_targetFPS ? K_LOOP_DELTA : -K_LOOP_DELTA));
        Waste(m_numWasterLoops);
        untilJerk -= Time.RealDelta;
        if (untilJerk > 0) return;

        Waste(FramesInJerk * (long)m_numWasterLoops);
        untilJerk = SecondsBetweenJerks;
    }

    void Waste(long loops)
    {
        for (; loops > 0; loops--) waste.NextDouble();
    }
}
