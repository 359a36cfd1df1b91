/*
 * Writes format number 2, the template names, then the whole objects. Read takes names from format
 * 1 on and objects from 2 on, so format 1 leaves an empty object list.
 */
namespace Nimbrook;

public sealed partial class SaveData_LootBundle : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_lootPrefabNames);
        w.WriteRecords(m_instanceLoot);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        m_instanceLoot = [];
        if (format >= 1) m_lootPrefabNames = r.ReadList<string>();
        if (format >= 2) r.ReadRecords(out m_instanceLoot);
    }
}
