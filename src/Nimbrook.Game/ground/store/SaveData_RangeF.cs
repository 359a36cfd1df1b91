using Keys = Nimbrook.SyncData_RangeF.Keys;

namespace Nimbrook;

/// <summary>A range of floats in a save.</summary>
public sealed partial class SaveData_RangeF : SaveRecord<SyncData_RangeF>
{
    public float m_min, m_max;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.Min, m_min);
        to.Set(Keys.Max, m_max);
    }

    public override void Import(QmSyncObject data)
    {
        m_min = data.GetFloat(Keys.Min);
        m_max = data.GetFloat(Keys.Max);
    }
}

/// <summary>Key numbers are for ever: add new ones at the end, never use one again. So it is with all records.</summary>
public sealed class SyncData_RangeF : KeyedSyncObject<SyncData_RangeF.Keys>
{
    public enum Keys { Min, Max }
}
