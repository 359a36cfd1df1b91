using Keys = Nimbrook.SyncData_BuffImproveManager.Keys;

namespace Nimbrook;

/// <summary>All buffs of the player, in a save.</summary>
public sealed partial class SaveData_BuffImproveManager : SaveRecord<SyncData_BuffImproveManager>
{
    public List<SaveData_BuffImprove> m_buffList = [];

    public override void Put(SyncWriter to) => to.SetList(Keys.BuffList, m_buffList);
    public override void Import(QmSyncObject data) => m_buffList = data.GetRecords<Keys, SaveData_BuffImprove>(Keys.BuffList);
}

public sealed class SyncData_BuffImproveManager : KeyedSyncObject<SyncData_BuffImproveManager.Keys>
{
    public enum Keys { BuffList }
}
