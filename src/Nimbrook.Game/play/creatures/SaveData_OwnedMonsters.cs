using Keys = Nimbrook.SyncData_OwnedMonsters.Keys;

namespace Nimbrook;

/// <summary>All creatures of the player, wherever they are, in a save.</summary>
public sealed partial class SaveData_OwnedMonsters : SaveRecord<SyncData_OwnedMonsters>
{
    public readonly UberDictionary<ulong, SaveData_DrawnObject> OwnedMonsters = new("Owned Monsters", "");
    public string? firebaseId;   // the player

    protected override void Fields(RecordFields f)
    {
        List<SaveData_DrawnObject> monsters = [.. OwnedMonsters.Values];
        f.List(Keys.Monsters, ref monsters, static monster => monster.ShortName).Value(Keys.FirebaseId, ref firebaseId);
        if (!f.IsReading) return;

        OwnedMonsters.Clear();
        foreach (var monster in monsters)
            if (monster.m_guid != 0) OwnedMonsters.Add(monster.m_guid, monster);
    }
}

public sealed partial class SyncData_OwnedMonsters : KeyedSyncObject<SyncData_OwnedMonsters.Keys>
{
    public enum Keys { Monsters, FirebaseId }
}
