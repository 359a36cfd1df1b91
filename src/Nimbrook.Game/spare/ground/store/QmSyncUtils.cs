namespace Nimbrook;

public static partial class QmSyncUtils
{
    public static QmSyncObject SerializeArray<T>(T[]? array) => SerializeList(array);

    public static QmSyncObject SerializeList<T>(IReadOnlyList<T>? list)
    {
        var node = new QmSyncObject();
        for (int i = 0; i < (list?.Count ?? 0); i++) node.SetValue(i, (object?)list![i]);
        return node;
    }

    public static QmSyncObject SerializeSyncObjectList<T>(IReadOnlyList<T>? list) where T : ISyncObject
    {
        var node = new QmSyncObject();
        for (int i = 0; i < (list?.Count ?? 0); i++) node.SetValue(i, list![i].Export());
        return node;
    }

    public static T?[] TryDeserializeArray<T>(QmSyncObject? syncData, int key) => [.. TryDeserializeList<T>(syncData, key)];
}
