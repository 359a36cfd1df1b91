using Keys = Nimbrook.SyncData_RangeF.Keys;

namespace Nimbrook;

/// <summary>A range of floats in a save.</summary>
public sealed partial class SaveData_RangeF : SaveRecord<SyncData_RangeF>
{
    public float m_min, m_max;

    protected override void Fields(RecordFields f) => f.Value(Keys.Min, ref m_min).Value(Keys.Max, ref m_max);
}

/// <summary>Key numbers are for ever: add new ones at the end, never use one again. So it is with all records.</summary>
public sealed class SyncData_RangeF : KeyedSyncObject<SyncData_RangeF.Keys>
{
    public enum Keys { Min, Max }
}
