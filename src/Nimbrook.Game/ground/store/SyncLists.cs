namespace Nimbrook;

/// <summary>Lists in a record: nodes with the keys 0, 1, 2 …</summary>
public static class SyncLists
{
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

    public static void SetList<TKey, T>(this SyncWriter to, TKey key, List<T>? records) where TKey : struct, Enum where T : ISyncFields
    {
        to.Open(key);
        for (int i = 0; i < records?.Count; i++) to.Set(IntToString.Get(i), records[i]);
        to.Close();
    }

    public static List<string> GetTexts<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => [.. data.Node(key).GetStrings().Select(static text => text ?? "")];
    public static List<T> GetRecords<TKey, T>(this QmSyncObject data, TKey key) where TKey : struct, Enum where T : ISyncObject, new() => [.. data.Node(key).Nodes().Select(SyncKeys.Read<T>)];

    public static List<int> GetInts<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum
    {
        var numbers = data.Node(key);
        return [.. numbers.GetKeys().Select(numbers.GetInt)];
    }

    public static List<bool> GetBools<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum
    {
        var flags = data.Node(key);
        return [.. flags.GetKeys().Select(flags.GetBool)];
    }
}
