/*
 * Stores one board cell as a format number, its place, an optional death record and a keyhole
 * flag, with lock details only for keyholes. Write and Read must go through the fields in the same
 * order, as nothing in the data names them.
 */
namespace Nimbrook;

public sealed partial class SaveData_Cell : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_xIndex);
        w.Write(m_yIndex);
        w.WriteIfThere(m_exists_deathComponent, m_deathSaveData);
        w.Write(m_isKeyhole);
        // A cell without a keyhole ends here, and Read stops at the same flag.
        if (!m_isKeyhole) return;

        w.Write(m_isUnlocked);
        w.Write(m_keyedFogGroupIdName);
        w.Write(m_keyObjectPrefabName);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read(out m_xIndex);
        r.Read(out m_yIndex);
        m_exists_deathComponent = r.ReadIfThere(out m_deathSaveData);
        // Format 1 has no flag, so such a cell is no keyhole and nothing more is read.
        m_isKeyhole = format >= 2 && r.Read<bool>();
        if (!m_isKeyhole) return;

        r.Read(out m_isUnlocked);
        r.Read(out m_keyedFogGroupIdName);
        r.Read(out m_keyObjectPrefabName);
    }
}
