using Keys = Nimbrook.SyncData_VictoryChest.Keys;

namespace Nimbrook;

/// <summary>A place in the room of chests, in a save.</summary>
public sealed partial class SaveData_VictoryChest : SaveRecord<SyncData_VictoryChest>
{
    public string? m_chestPrefabName;
    public long m_timeUnlockStarted;                    // file time
    public bool m_hasStartedUnlocking;

    public VictoryChestVO ToVictoryChestVO() => new()
    {
        m_chestPrefabName = string.IsNullOrEmpty(m_chestPrefabName) ? VictoryChestVO.k_Empty : m_chestPrefabName,
        m_timeUnlockStarted = FileTime.Read(m_timeUnlockStarted), m_hasStartedUnlocking = m_hasStartedUnlocking,
    };

    protected override void Fields(RecordFields f) => f
        .Value(Keys.ChestPrefabName, ref m_chestPrefabName).Value(Keys.TimeUnlockStarted, ref m_timeUnlockStarted).Value(Keys.HasStartedUnlocking, ref m_hasStartedUnlocking);
}

public sealed class SyncData_VictoryChest : KeyedSyncObject<SyncData_VictoryChest.Keys>
{
    public enum Keys { ChestPrefabName, TimeUnlockStarted, HasStartedUnlocking }
}
