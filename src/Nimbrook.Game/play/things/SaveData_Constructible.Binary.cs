/*
 * Gives the record a binary form: a leading 1, then the name, the timer and the cost, which Read
 * takes back in the order Write put them.
 */
namespace Nimbrook;

public sealed partial class SaveData_Constructible : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_targetPrefabName);
        w.WriteRecord(m_timeLeft);
        w.Write(m_speedUpCost);
    }

    public void Read(QmBinaryReader r)
    {
        // A refused format leaves the fields as they were.
        if (!r.ReadFormat(this)) return;

        r.Read(out m_targetPrefabName);
        m_timeLeft = r.ReadRecord<SaveData_Timer>();
        r.Read(out m_speedUpCost);
    }
}
