/*
 * Writes format 21 before the buffs; for a lower one Read leaves the list untouched.
 */
namespace Nimbrook;

public sealed partial class SaveData_BuffImproveManager : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(21);
        w.WriteRecords(m_buffList);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() >= 21) r.ReadRecords(out m_buffList);
    }
}
