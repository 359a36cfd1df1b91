/*
 * Keyed form of the record, in which Fields ties the target's name, the time left and the speed-up
 * cost to their keys.
 */
using Keys = Nimbrook.SyncData_Constructible.Keys;

namespace Nimbrook;

/// <summary>An object that is being built into another, in a save.</summary>
public sealed partial class SaveData_Constructible : SaveRecord<SyncData_Constructible>
{
    public string? m_targetPrefabName;
    public SaveData_Timer? m_timeLeft;
    public int m_speedUpCost;

    /// <summary>
    /// The timer is a record of its own and goes through Record, the plain values through Value.
    /// </summary>
    protected override void Fields(RecordFields f) => f.Value(Keys.TargetPrefabName, ref m_targetPrefabName).Record(Keys.TimeLeft, ref m_timeLeft).Value(Keys.SpeedUpCost, ref m_speedUpCost);
}

public sealed class SyncData_Constructible : KeyedSyncObject<SyncData_Constructible.Keys>
{
    public enum Keys { TargetPrefabName, TimeLeft, SpeedUpCost }
}
