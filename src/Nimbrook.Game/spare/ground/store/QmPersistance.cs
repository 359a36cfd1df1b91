/*
 * Keeps objects as JSON text in LocalSaveManager; SetObject saves at once, and GetObject gives
 * default for a key that isn't there.
 */
namespace Nimbrook;

public static partial class QmPersistance
{
    public static void SetObject(string key, object? obj)
    {
        LocalSaveManager.SetString(key, QmJson.Serialize(obj));
        LocalSaveManager.Save();
    }

    public static T? GetObject<T>(string key) => Has(key) ? QmJson.Deserialize<T>(LocalSaveManager.GetString(key, "")) : default;

    public static bool Has(string key) => LocalSaveManager.HasKey(key);
}
