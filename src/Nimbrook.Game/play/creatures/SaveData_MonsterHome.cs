using Keys = Nimbrook.SyncData_MonsterHome.Keys;

namespace Nimbrook;

/// <summary>Who sleeps and who rests in a home of creatures, in a save.</summary>
public sealed partial class SaveData_MonsterHome : SaveRecord<SyncData_MonsterHome>
{
    public List<ulong>? m_sleeperGuids, m_relaxerGuids;
    public SaveData_TimeStamp? m_sleepTimeAppointment;   // when the sleep ends

    protected override void Fields(RecordFields f) => f
        .List(Keys.SleeperGuids, ref m_sleeperGuids).List(Keys.RelaxerGuids, ref m_relaxerGuids).Record(Keys.SleepTimeAppointment, ref m_sleepTimeAppointment);
}

public sealed class SyncData_MonsterHome : KeyedSyncObject<SyncData_MonsterHome.Keys>
{
    public enum Keys { SleeperGuids, RelaxerGuids, SleepTimeAppointment }
}
