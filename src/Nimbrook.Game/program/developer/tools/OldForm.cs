/*
 * Finds out what saved records lose when QmSaveLoad writes and reads them. Lost makes the round
 * trip for one record, and Compare walks both copies side by side, noting the fields that differ.
 * The cheat saves the game, rebuilds a record for each stored key and merges all findings into one
 * report.
 */
using System.Collections;
using System.Reflection;

namespace Nimbrook;

/// <summary>What a record loses on its way through the older form.</summary>
static class OldForm
{
    /// <summary>The fields that differ afterwards, each once: "SaveData_DrawnObject.shipData".</summary>
    public static IReadOnlyCollection<string> Lost(IBinarySerialization record)
    {
        var lost = new SortedSet<string>(StringComparer.Ordinal);
        Compare(record, QmSaveLoad.Deserialize(QmSaveLoad.Serialize(record), record.GetType()), record.GetType().Name, lost);
        return lost;
    }

    static void Compare(object? before, object? after, string place, SortedSet<string> lost)
    {
        if (IsNothing(before) && IsNothing(after)) return;
        if (before == null && after is IBinarySerialization) before = Activator.CreateInstance(after.GetType());   // an empty record stands for none

        // Fields are taken one by one only when both types agree. The place names the innermost
        // type, not the whole way down. Collections of equal count are compared by position under
        // the place of their field; with unequal counts lists end at Equals, which compares
        // references, and the field is noted.
        if (before is not (null or string or ValueType or IEnumerable) && after?.GetType() == before.GetType())
            foreach (var field in before.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)) Compare(field.GetValue(before), field.GetValue(after), $"{before.GetType().Name}.{field.Name}", lost);
        else if (before is not string
            && before is IEnumerable some
            && after is IEnumerable others
            && some.Cast<object>().ToList() is var list
            && others.Cast<object>().ToList() is var again
            && list.Count == again.Count)
            for (int i = 0; i < list.Count; i++) Compare(list[i], again[i], place, lost);
        else if (before?.GetType() is { IsGenericType: true } pair && pair.GetGenericTypeDefinition() == typeof(KeyValuePair<,>) && after != null)
            foreach (var part in pair.GetProperties()) Compare(part.GetValue(before), part.GetValue(after), place, lost);
        else if (!Equals(before, after)) lost.Add(place);
    }

    /// <summary>
    /// A null list that comes back empty is therefore no loss. Zero and false do count: a 0 that
    /// returns as null is reported.
    /// </summary>
    static bool IsNothing(object? value) => value is null or "" or ICollection { Count: 0 };
}

static partial class Cheats
{
    /// <summary>Saves, takes everything through the older form and tells what has no place there.</summary>
    public static string OldForm()
    {
        // Comes first, so that the stored texts read below show the present state.
        Game.Instance.SaveCurrentSceneAndPlayerData(uploadCloud: false, newPlayerBlock: false);
        var lost = new SortedSet<string>(StringComparer.Ordinal);
        int records = 0, size = 0;
        foreach (string key in QmSaveLoad.KeysOfOldForm())
        {
            // Skipped keys, whether unreadable, empty or of another kind of type, aren't counted
            // as records.
            if (!QmSyncObject.TryParse(LocalSaveManager.GetString(key, ""), out var data)
                || data.IsEmpty()
                || Activator.CreateInstance(QmSaveLoad.GetDataType(key)) is not (ISyncObject present and IBinarySerialization record))
                continue;

            present.Import(data);
            // The namespace is needed, since plain OldForm means this method here.
            lost.UnionWith(Nimbrook.OldForm.Lost(record));
            records++;
            size += QmSaveLoad.Serialize(record).Length;
        }
        return $"{records} records in {size} bytes\n" + (lost.Count == 0 ? "nothing differs" : "without a place there:\n" + string.Join('\n', lost));
    }
}
