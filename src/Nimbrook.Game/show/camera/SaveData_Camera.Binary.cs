namespace Nimbrook;

public sealed partial class SaveData_Camera : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_position);
        w.Write(m_orthographicSize);
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this)) return;

        r.Read(out m_position);
        r.Read(out m_orthographicSize);
    }
}
