/*
 * Stores the stamp behind a format number; Read takes any number above zero and otherwise leaves
 * the stamp unchanged.
 */
namespace Nimbrook;

public sealed partial class SaveData_TimeStamp : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_timestamp);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() > 0) r.Read(out m_timestamp);
    }
}
