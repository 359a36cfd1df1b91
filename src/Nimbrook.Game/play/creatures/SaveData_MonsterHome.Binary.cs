namespace Nimbrook;

public sealed partial class SaveData_MonsterHome : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.WriteValues(m_sleeperGuids, w.Write);
        w.WriteValues(m_relaxerGuids, w.Write);
        w.WriteIfThere(m_existsSleepAppt, m_sleepTimeAppointment);
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this)) return;

        m_sleeperGuids = r.ReadValues<ulong>();
        m_relaxerGuids = r.ReadValues<ulong>();
        m_existsSleepAppt = r.ReadIfThere(out m_sleepTimeAppointment);
    }
}
