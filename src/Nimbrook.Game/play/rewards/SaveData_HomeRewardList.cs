using System.Globalization;
using Keys = Nimbrook.SyncData_HomeRewardList.Keys;

namespace Nimbrook;

/// <summary>Rewards that wait for the player at home, in a save.</summary>
public sealed partial class SaveData_HomeRewardList : SaveRecord<SyncData_HomeRewardList>
{
    public List<SaveData_RewardItem> m_panelDelayBringHomeList = [];

    protected override void Fields(RecordFields f) => f.List(Keys.PanelDelayBringHomeList, ref m_panelDelayBringHomeList);
}

public sealed class SyncData_HomeRewardList : KeyedSyncObject<SyncData_HomeRewardList.Keys>
{
    public enum Keys { PanelDelayBringHomeList }
}
