using Keys = Nimbrook.SyncData_Timer.Keys;

namespace Nimbrook;

/// <summary>A countdown in a save.</summary>
public sealed partial class SaveData_Timer : SaveRecord<SyncData_Timer>
{
    public float m_timeLeft, m_originalTime;   // seconds
    public SaveData_RangeF? m_timeRange;       // a reset draws the new length from it

    protected override void Fields(RecordFields f) => f.Value(Keys.TimeLeft, ref m_timeLeft).Value(Keys.OriginalTime, ref m_originalTime).Record(Keys.TimeRange, ref m_timeRange);
}

public sealed class SyncData_Timer : KeyedSyncObject<SyncData_Timer.Keys>
{
    public enum Keys { TimeLeft, OriginalTime, TimeRange }
}
