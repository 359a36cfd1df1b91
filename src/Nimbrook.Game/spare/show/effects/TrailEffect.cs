namespace Nimbrook;

/// <summary>Shows and hides the trail of a pointer. One that jumps back to its start draws no streak.</summary>
public sealed class TrailEffect : Component
{
    Trail? m_CollectTrail;

    public void SetEffectActive(bool active)
    {
        if (m_CollectTrail == null) m_CollectTrail = Node.Get<Trail>();
        if (m_CollectTrail == null) return;

        m_CollectTrail.IsOn = active;
        ClearTrail();
    }

    public void ClearTrail() => m_CollectTrail.Alive()?.Clear();
}
