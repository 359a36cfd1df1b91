namespace Nimbrook;

// Living land on its way to dying, as when somebody hushes it.
public sealed partial class Cell
{
    const float k_deadingMeterTimout = 3, DeadeningMeterHeight = 0.4f;

    Component_ProgressMeter? m_deadeningMeter;
    float secondsOfDeadeningMeter;

    /// <summary>At 1 the land dies. What was missing to it is forgotten when the land has died.</summary>
    public float m_deadeningProgressPercent { get; private set; }

    /// <summary>How deep it dies is a matter of chance.</summary>
    public void AddDeadeningProgress(float percentTowardDead, int maxPossibleDeadLevel)
    {
        if (Dead) return;

        m_deadeningProgressPercent += percentTowardDead;
        if (m_deadeningProgressPercent >= 1) MakeDead(Globals.RandomInt(1, maxPossibleDeadLevel));
        else TryShowDeadeningMeter();
    }

    void TryShowDeadeningMeter()
    {
        secondsOfDeadeningMeter = k_deadingMeterTimout;
        if (m_deadeningMeter) return;

        m_deadeningMeter = Component_ProgressMeter.AddTo(Node, Consts.WorldUI_Slider_DeadeningTile, DeadeningMeterHeight).Alive()?.CallOnUpdate(UpdateDeadeningMeter);
        ParticleManager.AddLoopedParticlesAt(PrefabDB.kPrefabName_ParticlesTileDeadeningInProgress, Node.WorldPosition, UniqueCellID);
    }

    void UpdateDeadeningMeter(Slider? slider, Label? label)
    {
        slider.Alive()?.Value = m_deadeningProgressPercent;
        if ((secondsOfDeadeningMeter -= Time.Delta) <= 0) TryDestroyDeadeningMeter();
    }

    void TryDestroyDeadeningMeter()
    {
        if (!m_deadeningMeter) return;

        m_deadeningMeter.DetachProgressBar();
        m_deadeningMeter = null;
        ParticleManager.RemoveLoopedParticlesFrom(PrefabDB.kPrefabName_ParticlesTileDeadeningInProgress, UniqueCellID);
    }

    void ResetDeadening()
    {
        m_deadeningProgressPercent = 0;
        TryDestroyDeadeningMeter();
    }
}
