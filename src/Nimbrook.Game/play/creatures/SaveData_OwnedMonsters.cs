using Keys = Nimbrook.SyncData_OwnedMonsters.Keys;

namespace Nimbrook;

/// <summary>All creatures of the player, wherever they are, in a save.</summary>
public sealed partial class SaveData_OwnedMonsters : SaveRecord<SyncData_OwnedMonsters>
{
    public readonly UberDictionary<ulong, SaveData_DrawnObject> OwnedMonsters = new("Owned Monsters", "");
    public string? firebaseId;   // the player

    public override void Put(SyncWriter to)
    {
        to.SetNamed(Keys.Monsters, OwnedMonsters.Values, static monster => monster.ShortName);
        to.Set(Keys.FirebaseId, firebaseId);
    }

    public override void Import(QmSyncObject data)
    {
        OwnedMonsters.Clear();
        foreach (var monster in data.Node(Keys.Monsters).Nodes())
            if (!SaveData_DrawnObject.ValidateDrawnObjectGuid(monster)) Log.Error("Found invalid monster in owned monsters list!");
            else if (!monster.IsEmpty())
            {
                var record = SyncKeys.Read<SaveData_DrawnObject>(monster);
                OwnedMonsters.Add(record.m_guid, record);
            }
        if (data.Has(Keys.FirebaseId)) firebaseId = data.GetString(Keys.FirebaseId);
    }
}

public sealed class SyncData_OwnedMonsters : KeyedSyncObject<SyncData_OwnedMonsters.Keys>
{
    public enum Keys { Monsters, FirebaseId }

    public static bool HasData(QmSyncObject ownedMonsters, bool allowEmpty) =>
        ownedMonsters.Has(Keys.Monsters) && (allowEmpty || !ownedMonsters.Node(Keys.Monsters).IsEmpty());
}
