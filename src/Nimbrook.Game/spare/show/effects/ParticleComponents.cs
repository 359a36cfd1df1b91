namespace Nimbrook;

/// <summary>Removes its node when its particles have flown, when its time is up or when it is hidden.</summary>
public sealed class Component_ParticleAutoKill : Component
{
    public bool m_useTimeout, m_RemoveImmediatelyInUI;
    public float m_timeToLive = 10;

    readonly List<Particles> m_particleSystems = [];

    protected override void OnStarted()
    {
        Node.AllBelow(m_particleSystems, hidden: true);
        if (m_RemoveImmediatelyInUI && Node.Above<UiRoot>() != null) Node.Destroy();
    }

    protected override void OnFrame()
    {
        bool hasFlown = m_particleSystems.Count > 0 && !m_particleSystems.Exists(static one => one && one.IsAlive);
        m_timeToLive -= Time.Delta;
        if (hasFlown || m_useTimeout && m_timeToLive < 0) Node.Destroy();
    }

    protected override void OnHidden() => Node.Destroy();
}

/// <summary>Puts all particles below its node into one layer.</summary>
public sealed class Component_ParticleSortingLayer : Component
{
    public string m_sortingLayerName = GuiManager.k_SortingLayer_Default;
    public int m_orderInLayer;

    protected override void OnStarted()
    {
        var particles = new List<Particles>();
        Node.AllBelow(particles, hidden: true);
        foreach (var one in particles) (one.Layer, one.Order) = (Layers.Named(m_sortingLayerName), m_orderInLayer);
    }
}

/// <summary>No more particles come once the thing to which they belong is dying or gone.</summary>
public sealed class Component_ParticleStopDeath : Component
{
    DrawnObject? owner;

    protected override void OnStarted()
    {
        var top = Node;
        while (top.Parent is { } above) top = above;
        owner = top.Below<DrawnObject>();
    }

    protected override void OnFrame()
    {
        if (owner && !owner.IsDying) return;

        Node.Get<Particles>().Alive()?.Stop();
        IsOn = false;
    }
}
