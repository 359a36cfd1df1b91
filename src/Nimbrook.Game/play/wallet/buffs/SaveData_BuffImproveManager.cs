/*
 * Holds the records that BuffImproveManager makes of its running buffs and adds again one by one
 * on loading, all under a single key.
 */
using Keys = Nimbrook.SyncData_BuffImproveManager.Keys;

namespace Nimbrook;

/// <summary>All buffs of the player, in a save.</summary>
public sealed partial class SaveData_BuffImproveManager : SaveRecord<SyncData_BuffImproveManager>
{
    public List<SaveData_BuffImprove> m_buffList = [];

    protected override void Fields(RecordFields f) => f.List(Keys.BuffList, ref m_buffList);
}

public sealed class SyncData_BuffImproveManager : KeyedSyncObject<SyncData_BuffImproveManager.Keys>
{
    public enum Keys { BuffList }
}
