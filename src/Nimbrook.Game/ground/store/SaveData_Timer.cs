using Keys = Nimbrook.SyncData_Timer.Keys;

namespace Nimbrook;

/// <summary>A countdown in a save.</summary>
public sealed partial class SaveData_Timer : SaveRecord<SyncData_Timer>
{
    public float m_timeLeft, m_originalTime;   // seconds
    public bool m_exists_timeRange;
    public SaveData_RangeF? m_timeRange;       // a reset draws the new length from it

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.TimeLeft, m_timeLeft);
        to.Set(Keys.OriginalTime, m_originalTime);
        if (m_timeRange != null) to.Set(Keys.TimeRange, m_timeRange);
    }

    public override void Import(QmSyncObject data)
    {
        m_timeLeft = data.GetFloat(Keys.TimeLeft);
        m_originalTime = data.GetFloat(Keys.OriginalTime);
        m_exists_timeRange = data.TryGetRecord(Keys.TimeRange, out m_timeRange);
    }
}

public sealed class SyncData_Timer : KeyedSyncObject<SyncData_Timer.Keys>
{
    public enum Keys { TimeLeft, OriginalTime, TimeRange }
}
