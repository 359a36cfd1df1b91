/*
 * Writes lists and counts into a node of their own and reads them back. Each setter opens the
 * node, sets the entries and closes it; without the Close, later values of the record would land
 * inside the list. The getters fetch the node by its key and go through its entries, with SyncKeys
 * making the records.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>Lists in a record: nodes with the keys 0, 1, 2 …, and numbers under names.</summary>
public static class SyncLists
{
    /// <summary>
    /// A null list is saved as an empty node, like a list without entries, because comparing with a
    /// null Count is false and the loop never starts. The list "a", "b" is saved as 0: a and 1: b.
    /// </summary>
    public static void SetList<TKey>(this SyncWriter to, TKey key, List<string>? texts) where TKey : struct, Enum
    {
        to.Open(key);
        for (int i = 0; i < texts?.Count; i++) to.Set(IntToString.Get(i), texts[i]);
        to.Close();
    }

    public static void SetList<TKey>(this SyncWriter to, TKey key, List<int>? numbers) where TKey : struct, Enum
    {
        to.Open(key);
        for (int i = 0; i < numbers?.Count; i++) to.Set(IntToString.Get(i), numbers[i]);
        to.Close();
    }

    public static void SetList<TKey>(this SyncWriter to, TKey key, List<bool>? flags) where TKey : struct, Enum
    {
        to.Open(key);
        for (int i = 0; i < flags?.Count; i++) to.Set(IntToString.Get(i), flags[i]);
        to.Close();
    }

    public static void SetList<TKey>(this SyncWriter to, TKey key, List<ulong>? guids) where TKey : struct, Enum
    {
        to.Open(key);
        // Written as decimal text: a bare ulong under a text key would turn into a float and lose
        // digits.
        for (int i = 0; i < guids?.Count; i++) to.Set(IntToString.Get(i), guids[i].ToString(CultureInfo.InvariantCulture));
        to.Close();
    }

    public static void SetList<TKey, T>(this SyncWriter to, TKey key, List<T>? records) where TKey : struct, Enum where T : ISyncFields
    {
        to.Open(key);
        // A null record becomes an empty node, which GetRecords leaves out: A, null, B comes back
        // as A, B, with B one place earlier.
        for (int i = 0; i < records?.Count; i++) to.Set(IntToString.Get(i), records[i]);
        to.Close();
    }

    /// <summary>
    /// A null text becomes an empty one instead of being dropped, so the others keep their places.
    /// </summary>
    public static List<string> GetTexts<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => [.. data.Node(key).GetStrings().Select(static text => text ?? "")];

    /// <summary>An empty entry is none.</summary>
    public static List<T> GetRecords<TKey, T>(this QmSyncObject data, TKey key) where TKey : struct, Enum where T : ISyncObject, new() =>
        [.. data.Node(key).Nodes().Where(static node => !node.IsEmpty()).Select(SyncKeys.Read<T>)];

    public static List<int> GetInts<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum
    {
        var numbers = data.Node(key);
        return [.. numbers.GetKeys().Select(numbers.GetInt)];
    }

    /// <summary>
    /// Takes digits only. A text with a sign or a space, or a number too large for a ulong, is
    /// logged and left out, so the list can come back shorter than it was saved.
    /// </summary>
    public static List<ulong> GetGuids<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum
    {
        var guids = new List<ulong>();
        foreach (string text in data.GetTexts(key))
            if (ulong.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out ulong guid)) guids.Add(guid);
            else Log.Error($"{text} is no number of a thing");
        return guids;
    }

    public static List<bool> GetBools<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum
    {
        var flags = data.Node(key);
        return [.. flags.GetKeys().Select(flags.GetBool)];
    }

    /// <summary>
    /// The names are the keys themselves. Unlike the lists, counts must not be null.
    /// </summary>
    public static void SetCounts<TKey>(this SyncWriter to, TKey key, Dictionary<string, int> counts) where TKey : struct, Enum
    {
        to.Open(key);
        foreach (var (name, count) in counts) to.Set(name, count);
        to.Close();
    }

    public static Dictionary<string, int> GetCounts<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum
    {
        var counts = data.Node(key);
        return counts.GetKeys().ToDictionary(static name => name, counts.GetInt);
    }
}
