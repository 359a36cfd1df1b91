namespace Nimbrook;

public sealed partial class SaveData_VictoryChest : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_chestPrefabName);
        w.Write(m_timeUnlockStarted);
        w.Write(m_hasStartedUnlocking);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        r.Read(out m_chestPrefabName);
        r.Read(out m_timeUnlockStarted);
        r.Read(out m_hasStartedUnlocking);
    }
}
