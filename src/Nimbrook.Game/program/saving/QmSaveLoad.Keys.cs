namespace Nimbrook;

public static partial class QmSaveLoad
{
    /// <summary>Each part of this class adds its own, in no certain order: a value given here would delete those of others.</summary>
    static Dictionary<string, SavedRecord>? all;

    internal static IEnumerable<SavedRecord> Records => all!.Values;

    static SavedRecord Add(SavedRecord record)
    {
        (all ??= []).Add(record.Key, record);
        return record;
    }

    /// <summary>Everything that has an entry of its own in the cloud copy. The player in short is only for others: nobody asks for his own.</summary>
    internal static IEnumerable<string> GetAllSyncDataKeys(bool isRequest) => Records.Where(record => record.Travels && !(isRequest && record.Key == PlayerMetaDataFileName)).Select(static record => record.Key);

    internal static bool HasOwnEntry(string key) => all!.TryGetValue(key, out var record) && record.Travels;
}
