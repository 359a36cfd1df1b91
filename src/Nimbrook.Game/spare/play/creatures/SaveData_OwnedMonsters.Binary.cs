/*
 * Stores the owned monsters as a plain list and, on reading, rebuilds the dictionary from it with
 * each monster's own m_guid as key. Entries that cannot be used are left out, so one bad monster
 * does not cost the others.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.MONSTERS)]
public sealed partial class SaveData_OwnedMonsters : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        List<SaveData_DrawnObject> monsters = [.. OwnedMonsters.Values];
        f.Format(1).List(ref monsters);
        // When not reading, the list was just a copy to store, and the dictionary stays untouched.
        if (!f.IsReading) return;

        OwnedMonsters.Clear();
        // A guid of 0 is skipped before the check, hence without a log entry.
        for (int i = 0; i < monsters.Count; i++)
            if (monsters[i].m_guid != 0 && !IsInvalidMonsterData(monsters[i], i)) OwnedMonsters.Add(monsters[i].m_guid, monsters[i]);
    }

    /// <summary>
    /// Logs the first fault found, the prefab name before the monster data. The number is the place
    /// in the list, counted from 0.
    /// </summary>
    public static bool IsInvalidMonsterData(SaveData_DrawnObject monster, int number)
    {
        string? fault = string.IsNullOrEmpty(monster.m_prefabName) ? "empty prefab ID" : monster.m_monsterData == null ? "null monster data in the DrawnObject definition" : null;
        if (fault != null) Log.Error($"Found invalid monster save data ({fault}) when loading monster number {number} Other parts of its data may be corrupted as well.");
        return fault != null;
    }
}
