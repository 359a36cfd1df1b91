namespace Nimbrook;

/// <summary>
/// Loads by address and counts who uses what. Everything ships with the game: a callback has been called when the call returns,
/// and the routine that comes back is over already, whether anybody runs it or not.
/// </summary>
public static partial class AddressableManager
{
    static readonly Dictionary<string, (Asset Asset, int Users)> used = [];

    /// <summary>
    /// The asset, which must be released as often as it was loaded, or null. Of a template only the nodes made here count, and each
    /// releases it by itself.
    /// </summary>
    public static T? LoadAsset<T>(string? key) where T : Asset
    {
        if (string.IsNullOrEmpty(key)) return null;
        if (!used.TryGetValue(key, out var known))
        {
            var asset = Assets.Get<T>(key);
            if (!asset) return null;

            known = (asset!, 0);
        }

        used[key] = known with { Users = known.Users + (known.Asset is Template ? 0 : 1) };
        return known.Asset as T;
    }

    public static IEnumerator<Wait> LoadAssetAsync<T>(string? key, Action<T?>? loadResultCallBack, bool ignoreErrorLog = false) where T : Asset
    {
        loadResultCallBack?.Invoke(LoadAsset<T>(key));
        return Done;
    }

    public static Node? InstantiateGameObject(string? key, Node? parent = null)
    {
        var node = LoadAsset<Template>(key).Alive()?.Create(parent);
        if (node) node.Add<AddressableAutoRelease>().Hold(key!);
        return node;
    }

    /// <summary>True when nobody uses it any more and it is gone.</summary>
    public static bool Release(string key)
    {
        if (!used.TryGetValue(key, out var known)) return false;
        if (known.Users > 1)
        {
            IncreaseRefCountByKey(key, -1);
            return false;
        }

        used.Remove(key);
        Assets.Release(known.Asset);
        return true;
    }

    public static void IncreaseRefCountByKey(string key, int val)
    {
        if (used.TryGetValue(key, out var known)) used[key] = known with { Users = known.Users + val };
    }

    static IEnumerator<Wait> Done => Enumerable.Empty<Wait>().GetEnumerator();
}
