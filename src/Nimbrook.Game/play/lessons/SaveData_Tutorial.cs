using Keys = Nimbrook.SyncData_Tutorial.Keys;

namespace Nimbrook;

/// <summary>The tips that the player has read to their end, in a save.</summary>
public sealed partial class SaveData_Tutorial : SaveRecord<SyncData_Tutorial>
{
    public List<string> m_tipsShownBefore = [];

    protected override void Fields(RecordFields f) => f.List(Keys.TipsShown, ref m_tipsShownBefore);
}

public sealed class SyncData_Tutorial : KeyedSyncObject<SyncData_Tutorial.Keys>
{
    public enum Keys { TipsShown }
}
