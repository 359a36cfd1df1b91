/*
 * Stores both times and then the optional range behind a format number. The values carry no names,
 * so Write and Read must keep the same order.
 */
namespace Nimbrook;

public sealed partial class SaveData_Timer : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_timeLeft);
        w.Write(m_originalTime);
        w.WriteIfThere(true, m_timeRange);
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this)) return;

        r.Read(out m_timeLeft);
        r.Read(out m_originalTime);
        m_exists_timeRange = r.ReadIfThere(out m_timeRange);
    }
}
