/*
 * Fetches child nodes by text or int key and tells from entries whether the key is there.
 */
namespace Nimbrook;

public partial class QmSyncObject
{
    public bool TryGetSyncObject<T>(string key, out T obj) where T : QmSyncObject, new()
    {
        obj = GetSyncObject<T>(key);
        return entries.ContainsKey(key);
    }

    public bool TryGetSyncObject<T>(int key, out T obj) where T : QmSyncObject, new() => TryGetSyncObject(IntToString.Get(key), out obj);
}
