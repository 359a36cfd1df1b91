/*
 * Stores the list of drawn objects behind format number 1, and reads it back only when ReadFormat
 * agrees.
 */
namespace Nimbrook;

public sealed partial class SaveData_BringHome : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.WriteRecords(m_drawnObjectsData);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.ReadFormat(this)) r.ReadRecords(out m_drawnObjectsData);
    }
}
