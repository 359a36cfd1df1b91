namespace Nimbrook;

public sealed partial class SaveData_MonsterHome : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        Write(w, m_sleeperGuids);
        Write(w, m_relaxerGuids);
        w.WriteIfThere(m_existsSleepAppt, m_sleepTimeAppointment);
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this)) return;

        m_sleeperGuids = r.ReadValues<ulong>();
        m_relaxerGuids = r.ReadValues<ulong>();
        m_existsSleepAppt = r.ReadIfThere(out m_sleepTimeAppointment);
    }

    static void Write(QmBinaryWriter w, List<ulong>? guids)
    {
        w.Write(guids?.Count ?? 0);
        foreach (ulong guid in guids ?? []) w.Write(guid);
    }
}
