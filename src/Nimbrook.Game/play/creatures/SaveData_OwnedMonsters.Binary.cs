namespace Nimbrook;

public sealed partial class SaveData_OwnedMonsters : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.WriteRecords([.. OwnedMonsters.Values]);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        r.ReadRecords(out List<SaveData_DrawnObject> monsters);
        OwnedMonsters.Clear();
        for (int i = 0; i < monsters.Count; i++)
            if (!IsInvalidMonsterData(monsters[i], i)) OwnedMonsters.Add(monsters[i].m_guid, monsters[i]);
    }

    public static bool IsInvalidMonsterData(SaveData_DrawnObject monster, int number)
    {
        string? fault = string.IsNullOrEmpty(monster.m_prefabName) ? "empty prefab ID" : monster.m_monsterData == null ? "null monster data in the DrawnObject definition" : null;
        if (fault != null) Log.Error($"Found invalid monster save data ({fault}) when loading monster number {number} Other parts of its data may be corrupted as well.");
        return fault != null;
    }
}
