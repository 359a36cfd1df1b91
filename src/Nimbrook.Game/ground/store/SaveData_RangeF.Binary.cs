/*
 * Stores the range as a format number, then min, then max; nothing is named, so Read must keep
 * that order.
 */
namespace Nimbrook;

public sealed partial class SaveData_RangeF : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_min);
        w.Write(m_max);
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this)) return;

        r.Read(out m_min);
        r.Read(out m_max);
    }
}
