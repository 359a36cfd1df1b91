namespace Nimbrook;

public partial class DrawnObject
{
    Component_ProgressMeter? m_meter;

    public bool HasProgressMeter => m_meter;

    /// <summary>The one bar above it. A new one takes the place of the old one.</summary>
    public Component_ProgressMeter? AttachProgressBar(string barPrefabName, float verticalOffset = 0)
    {
        DetachProgressBar();
        return m_meter = Component_ProgressMeter.AddAbove(this, barPrefabName, verticalOffset);
    }

    public void DetachProgressBar()
    {
        m_meter.Alive()?.DetachProgressBar();
        m_meter = null;
    }
}
