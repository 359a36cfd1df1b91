namespace Nimbrook;

public static partial class PrefabDB
{
    /// <summary>The callback has been called when this returns; the routine is over already.</summary>
    public static IEnumerator<Wait> GetPrefab(string prefabName, Action<Template?> callback)
    {
        callback(Find(prefabName));
        return Enumerable.Empty<Wait>().GetEnumerator();
    }

    public static Task<bool> PrefabExists(string prefabName) => Task.FromResult(TryFind(prefabName, out _));

    /// <summary>Templates or pictures by name. What was not found is not in the answer.</summary>
    public static Task GetPrefabsAsync<T>(IEnumerable<string> assetNames, Action<Dictionary<string, T>>? callback) where T : Asset
    {
        var found = new Dictionary<string, T>();
        foreach (string name in assetNames)
            if (Load<T>(name).Alive() is { } asset) found[name] = asset;
        callback?.Invoke(found);
        return Task.CompletedTask;
    }

    public static Task GetPrefabAsync<T>(string prefabName, Action<T?>? callback) where T : Asset
    {
        callback?.Invoke(Load<T>(prefabName));
        return Task.CompletedTask;
    }

    public const string kPrefabName_TextDragonPowerUp = "FloatingTextPro_DragonPower_Up";
    public static readonly string[] kPrefabNames_Gems = ["Premium_1_Root", "Premium_2_Root", "Premium_3_Root"];
}
