namespace Nimbrook;

public sealed partial class SaveData_Tutorial : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.WriteValues(m_tipsShownBefore, w.Write);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.ReadFormat(this)) m_tipsShownBefore = r.ReadValues<string>();
    }
}
