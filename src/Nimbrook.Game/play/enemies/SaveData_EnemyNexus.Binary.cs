namespace Nimbrook;

public sealed partial class SaveData_EnemyNexus : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_enemyPrefabName);
        w.Write(m_spawned);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        r.Read(out m_enemyPrefabName);
        r.Read(out m_spawned);
    }
}
