/*
 * Turns such nodes back into lists. Without a tree or without the key the result is an empty list,
 * not null.
 */
namespace Nimbrook;

/// <summary>Lists in a tree: nodes whose keys are "0", "1" and so on.</summary>
public static partial class QmSyncUtils
{
    public static List<T?> TryDeserializeList<T>(QmSyncObject? syncData, int key)
    {
        if (syncData?.HasKey(key) != true) return [];

        var node = syncData.GetSyncObjectReference(key);
        var list = new List<T?>(node.IntKeyDataCount);
        // Three entries are asked for as "0", "1" and "2", whatever their order in the node; a
        // number that is missing gives the default of T.
        for (int i = 0; i < node.IntKeyDataCount; i++) list.Add(node.GetValue<T>(IntToString.Get(i)));
        return list;
    }

    public static List<T> TryDeserializeSyncObjectList<T>(QmSyncObject? syncData, int key) where T : QmSyncObject, new()
    {
        if (syncData?.HasKey(key) != true) return [];

        var node = syncData.GetSyncObjectReference(key);
        var list = new List<T>(node.IntKeyDataCount);
        // Each item is a copy, so changing it leaves the tree alone.
        for (int i = 0; i < node.IntKeyDataCount; i++) list.Add(node.GetSyncObject<T>(i));
        return list;
    }
}
