using Keys = Nimbrook.SyncData_Constructible.Keys;

namespace Nimbrook;

/// <summary>An object that is being built into another, in a save.</summary>
public sealed partial class SaveData_Constructible : SaveRecord<SyncData_Constructible>
{
    public string? m_targetPrefabName;
    public SaveData_Timer? m_timeLeft;
    public int m_speedUpCost;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.TargetPrefabName, m_targetPrefabName);
        if (m_timeLeft != null) to.Set(Keys.TimeLeft, m_timeLeft);
        to.Set(Keys.SpeedUpCost, m_speedUpCost);
    }

    public override void Import(QmSyncObject data)
    {
        m_targetPrefabName = data.GetString(Keys.TargetPrefabName);
        data.TryGetRecord(Keys.TimeLeft, out m_timeLeft);
        m_speedUpCost = data.GetInt(Keys.SpeedUpCost);
    }
}

public sealed class SyncData_Constructible : KeyedSyncObject<SyncData_Constructible.Keys>
{
    public enum Keys { TargetPrefabName, TimeLeft, SpeedUpCost }
}
