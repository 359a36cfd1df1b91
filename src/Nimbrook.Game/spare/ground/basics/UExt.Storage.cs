namespace Nimbrook;

public static partial class UExt
{
    /// <summary>Deletes every stored value but these, in one step: whenever the program stops, all are there or only these.</summary>
    public static void DeleteAllPrefsWithout(this IEnumerable<string> list)
    {
        var kept = list.ToHashSet();
        App.Settings.Transaction(() =>
        {
            foreach (var (key, _) in App.Settings.Entries())
                if (!kept.Contains(key)) App.Settings.Delete(key);
        });
    }

    public static string SerializeDictionaryToJsonString<TKey, TValue>(this Dictionary<TKey, TValue>? dict) where TKey : notnull =>
        dict is { Count: > 0 } ? QmJson.Serialize(dict) ?? "" : "";
}
