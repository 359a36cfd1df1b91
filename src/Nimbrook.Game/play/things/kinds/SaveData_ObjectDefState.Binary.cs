namespace Nimbrook;

public sealed partial class SaveData_ObjectDefState : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_discoveredItems);
        w.Write(m_justDiscoveredItems);
        w.Write(m_everTappedForTapArrows);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        m_discoveredItems = r.ReadList<string>();
        m_justDiscoveredItems = r.ReadList<string>();
        if (format >= 2) m_everTappedForTapArrows = r.ReadList<string>();
    }
}
