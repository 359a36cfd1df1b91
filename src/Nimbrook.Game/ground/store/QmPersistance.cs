namespace Nimbrook;

/// <summary>Plain objects in the store, as JSON.</summary>
public static partial class QmPersistance
{
    public static void Delete(string key) => LocalSaveManager.DeleteKey(key);
}
