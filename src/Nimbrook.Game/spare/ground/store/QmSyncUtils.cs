/*
 * Turns lists into nodes keyed by position, and such nodes back into lists. Writing a null list
 * gives an empty node; reading from a null tree or a missing key gives an empty list, so callers
 * needn't check for either.
 */
namespace Nimbrook;

/// <summary>Lists in a tree: nodes whose keys are "0", "1" and so on.</summary>
public static class QmSyncUtils
{
    public static QmSyncObject SerializeArray<T>(T[]? array) => SerializeList(array);

    public static QmSyncObject SerializeList<T>(IReadOnlyList<T>? list)
    {
        var node = new QmSyncObject();
        // The list "a", "b" becomes 0: a and 1: b. The cast to object picks the overload for plain
        // values.
        for (int i = 0; i < (list?.Count ?? 0); i++) node.SetValue(i, (object?)list![i]);
        return node;
    }

    public static QmSyncObject SerializeSyncObjectList<T>(IReadOnlyList<T>? list) where T : ISyncObject
    {
        var node = new QmSyncObject();
        // Each item is stored as what its Export returns, and so must not be null.
        for (int i = 0; i < (list?.Count ?? 0); i++) node.SetValue(i, list![i].Export());
        return node;
    }

    public static T?[] TryDeserializeArray<T>(QmSyncObject? syncData, int key) => [.. TryDeserializeList<T>(syncData, key)];

    public static List<T?> TryDeserializeList<T>(QmSyncObject? syncData, int key)
    {
        // Comparing with true covers a null tree as well as a missing key.
        if (syncData?.HasKey(key) != true) return [];

        var node = syncData.GetSyncObjectReference(key);
        var list = new List<T?>(node.IntKeyDataCount);
        // Reads the keys 0 to count - 1, so they must run without gaps.
        for (int i = 0; i < node.IntKeyDataCount; i++) list.Add(node.GetValue<T>(IntToString.Get(i)));
        return list;
    }

    public static List<T> TryDeserializeSyncObjectList<T>(QmSyncObject? syncData, int key) where T : QmSyncObject, new()
    {
        if (syncData?.HasKey(key) != true) return [];

        var node = syncData.GetSyncObjectReference(key);
        var list = new List<T>(node.IntKeyDataCount);
        for (int i = 0; i < node.IntKeyDataCount; i++) list.Add(node.GetSyncObject<T>(i));
        return list;
    }
}
