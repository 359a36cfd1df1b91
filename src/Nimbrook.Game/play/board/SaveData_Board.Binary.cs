namespace Nimbrook;

public sealed partial class SaveData_Board : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.WriteRecords(m_cellsData);
        w.WriteRecord(m_fogMapData);
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this)) return;

        r.ReadRecords(out m_cellsData);
        m_fogMapData = r.ReadRecord<SaveData_FogMap>();
    }
}
