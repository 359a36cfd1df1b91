namespace Nimbrook;

public sealed partial class SaveData_Monster : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_homeLevelID);
        w.Write(m_currentLevelID);
        w.WriteIfThere(m_exists_carryObject, m_carryObject);
        w.Write(m_workCapacityLeft);
        w.Write(m_limitlessEnergyLeftSecs);
        w.Write(m_name);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read(out m_homeLevelID);
        r.Read(out m_currentLevelID);
        m_exists_carryObject = r.ReadIfThere(out m_carryObject);
        r.Read(out m_workCapacityLeft);
        r.Read(out m_limitlessEnergyLeftSecs);
        if (format >= 2) r.Read(out m_name);
    }
}
