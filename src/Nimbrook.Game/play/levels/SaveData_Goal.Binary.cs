namespace Nimbrook;

public sealed partial class SaveData_Goal : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_localID);
        w.Write(m_timesDoneSoFar);
        w.Write(m_completed);
        w.Write(m_everViewed);
        w.Write(m_received);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read(out m_localID);
        r.Read(out m_timesDoneSoFar);
        r.Read(out m_completed);
        if (format < 2) return;

        r.Read(out m_everViewed);
        r.Read(out m_received);
    }
}
