/*
 * Holds the index of the file cache and turns it into JSON and back. The small values are stored
 * as two arrays, keys and contents, that belong together by position.
 */
namespace Brevin.Utils;

/// <summary>Which files are cached, and the small values beside them.</summary>
public sealed class FileLister
{
    public readonly HashSet<string> FileHash = [];
    public readonly Dictionary<string, string> LocalDatabase = [];

    /// <summary>
    /// Keys and Values of one unchanged dictionary run in the same order, which is what keeps the
    /// pairs together.
    /// </summary>
    public string ToJson() => QuenbyJson.Serialize(new Dictionary<string, object>
    {
        ["fileNameArray"] = FileHash, ["keyArray"] = LocalDatabase.Keys, ["contentArray"] = LocalDatabase.Values,
    });

    /// <summary>Null for a text that is no such list.</summary>
    public static FileLister? Read(string text)
    {
        if (QuenbyJson.Deserialize(text) is not Dictionary<string, object?> members) return null;

        var list = new FileLister();
        list.FileHash.UnionWith(Texts("fileNameArray"));
        // Zip stops at the shorter array, and a key that comes twice keeps its last value.
        foreach (var (key, value) in Texts("keyArray").Zip(Texts("contentArray"))) list.LocalDatabase[key] = value;
        return list;

        // A member that is missing or no list counts as empty, and entries that are no strings are
        // skipped.
        IEnumerable<string> Texts(string member) => (members.GetValueOrDefault(member) as List<object?> ?? []).OfType<string>();
    }
}
