namespace Nimbrook;

// For a while it works without tiring, and glows.
public partial class Monster
{
    const float GlowSize = 1.8f;

    Node? glow;
    float sinceSecond;

    void UpdateLimitlessEnergy()
    {
        if (m_LimitlessEnergyLeftSecs <= 0)
        {
            if (glow) glow.Destroy();
            glow = null;
            return;
        }

        if (!glow && PrefabDB.Find("Particle/Prefabs/FX_infinite_glow").Alive()?.Create(m_localPositionAnimTarget) is { } made)
        {
            glow = made;
            glow.Scale = new(GlowSize);
        }
        sinceSecond += Time.Delta;
        if (sinceSecond <= 1) return;

        sinceSecond = 0;
        m_LimitlessEnergyLeftSecs--;
    }
}
