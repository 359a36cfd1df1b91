/*
 * Writes a 1 and the label's text; Read takes the text only when that leading number is above 0.
 */
namespace Nimbrook;

public sealed partial class SaveData_ObjectLabelComponent : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_labelText);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() > 0) r.Read(out m_labelText);
    }
}
