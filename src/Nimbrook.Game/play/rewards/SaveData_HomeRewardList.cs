using System.Globalization;
using Keys = Nimbrook.SyncData_HomeRewardList.Keys;

namespace Nimbrook;

/// <summary>Rewards that wait for the player at home, in a save.</summary>
public sealed partial class SaveData_HomeRewardList : SaveRecord<SyncData_HomeRewardList>
{
    public List<SaveData_RewardItem> m_panelDelayBringHomeList = [];

    public override void Put(SyncWriter to)
    {
        to.Open(Keys.PanelDelayBringHomeList);
        for (int i = 0; i < m_panelDelayBringHomeList.Count; i++) to.Set(IntToString.Get(i), m_panelDelayBringHomeList[i]);
        to.Close();
    }

    public override void Import(QmSyncObject data)
    {
        var list = data.Node(Keys.PanelDelayBringHomeList);
        m_panelDelayBringHomeList = [];
        for (int i = 0; i < list.IntKeyDataCount; i++) m_panelDelayBringHomeList.Add(SyncKeys.Read<SaveData_RewardItem>(list.GetSyncObjectReference(i)));
    }
}

public sealed class SyncData_HomeRewardList : KeyedSyncObject<SyncData_HomeRewardList.Keys>
{
    public enum Keys { PanelDelayBringHomeList }
}
