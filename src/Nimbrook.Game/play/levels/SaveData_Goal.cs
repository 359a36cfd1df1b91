using Keys = Nimbrook.SyncData_Goal.Keys;

namespace Nimbrook;

/// <summary>How far one goal is, in a save.</summary>
public sealed partial class SaveData_Goal : SaveRecord<SyncData_Goal>
{
    public string? m_localID;
    public int m_timesDoneSoFar;
    public bool m_completed, m_received, m_everViewed;

    protected override void Fields(RecordFields f) => f
        .Value(Keys.LocalID, ref m_localID).Value(Keys.TimesDoneSoFar, ref m_timesDoneSoFar).Value(Keys.IsCompleted, ref m_completed)
        .Value(Keys.EverViewed, ref m_everViewed).Value(Keys.IsReceived, ref m_received);
}

public sealed class SyncData_Goal : KeyedSyncObject<SyncData_Goal.Keys>
{
    public enum Keys { LocalID, TimesDoneSoFar, IsCompleted, EverViewed, IsReceived }
}
