namespace Nimbrook;

/// <summary>On particles of a thing around which others grow: they come as long as it has charges.</summary>
public sealed class SpawnVisualizer : Component
{
    DrawnObject thing = null!;

    protected override void OnStarted()
    {
        thing = Node.Above<DrawnObject>()!;
        if (thing.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly) Node.IsOn = false;
    }

    protected override void OnFrame()
    {
        var particles = Node.Get<Particles>()!;
        bool grows = thing is { m_spawnChargesLeft: not 0, Dead: false };
        if (grows == particles.IsPlaying) return;

        if (grows) particles.Play();
        else particles.Stop();
    }
}
