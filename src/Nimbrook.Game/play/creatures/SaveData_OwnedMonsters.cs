using Keys = Nimbrook.SyncData_OwnedMonsters.Keys;

namespace Nimbrook;

/// <summary>All creatures of the player, wherever they are, in a save.</summary>
public sealed class SaveData_OwnedMonsters : SaveRecord<SyncData_OwnedMonsters>, IBinarySerialization
{
    public readonly UberDictionary<ulong, SaveData_DrawnObject> OwnedMonsters = new("Owned Monsters", "");
    public string? firebaseId;   // the player

    protected override void Fields(RecordFields f)
    {
        List<SaveData_DrawnObject> monsters = [.. OwnedMonsters.Values];
        f.Format(1).List(Keys.Monsters, ref monsters, static monster => monster.ShortName).Later().Value(Keys.FirebaseId, ref firebaseId);
        if (!f.IsReading) return;

        OwnedMonsters.Clear();
        for (int i = 0; i < monsters.Count; i++)
            if (monsters[i].m_guid != 0 && !(f.IsOlder && IsInvalidMonsterData(monsters[i], i))) OwnedMonsters.Add(monsters[i].m_guid, monsters[i]);
    }

    public static bool IsInvalidMonsterData(SaveData_DrawnObject monster, int number)
    {
        string? fault = string.IsNullOrEmpty(monster.m_prefabName) ? "empty prefab ID" : monster.m_monsterData == null ? "null monster data in the DrawnObject definition" : null;
        if (fault != null) Log.Error($"Found invalid monster save data ({fault}) when loading monster number {number} Other parts of its data may be corrupted as well.");
        return fault != null;
    }
}

public sealed partial class SyncData_OwnedMonsters : KeyedSyncObject<SyncData_OwnedMonsters.Keys>
{
    public enum Keys { Monsters, FirebaseId }
}
