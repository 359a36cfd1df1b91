using Keys = Nimbrook.SyncData_Tutorial.Keys;

namespace Nimbrook;

/// <summary>The tips that the player has read to their end, in a save.</summary>
public sealed partial class SaveData_Tutorial : SaveRecord<SyncData_Tutorial>
{
    public List<string> m_tipsShownBefore = [];

    public override void Put(SyncWriter to) => to.SetList(Keys.TipsShown, m_tipsShownBefore);
    public override void Import(QmSyncObject data) => m_tipsShownBefore = data.GetTexts(Keys.TipsShown);
}

public sealed class SyncData_Tutorial : KeyedSyncObject<SyncData_Tutorial.Keys>
{
    public enum Keys { TipsShown }
}
