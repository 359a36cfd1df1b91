using Keys = Nimbrook.SyncData_Goal.Keys;

namespace Nimbrook;

/// <summary>How far one goal is, in a save.</summary>
public sealed partial class SaveData_Goal : SaveRecord<SyncData_Goal>
{
    public string? m_localID;
    public int m_timesDoneSoFar;
    public bool m_completed, m_received, m_everViewed;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.LocalID, m_localID);
        to.Set(Keys.TimesDoneSoFar, m_timesDoneSoFar);
        to.Set(Keys.IsCompleted, m_completed);
        to.Set(Keys.EverViewed, m_everViewed);
        to.Set(Keys.IsReceived, m_received);
    }

    public override void Import(QmSyncObject data)
    {
        m_localID = data.GetString(Keys.LocalID);
        m_timesDoneSoFar = data.GetInt(Keys.TimesDoneSoFar);
        m_completed = data.GetBool(Keys.IsCompleted);
        m_everViewed = data.GetBool(Keys.EverViewed);
        m_received = data.GetBool(Keys.IsReceived);
    }
}

public sealed class SyncData_Goal : KeyedSyncObject<SyncData_Goal.Keys>
{
    public enum Keys { LocalID, TimesDoneSoFar, IsCompleted, EverViewed, IsReceived }
}
