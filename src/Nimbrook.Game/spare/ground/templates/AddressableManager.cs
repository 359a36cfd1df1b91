namespace Nimbrook;

public static partial class AddressableManager
{
    public static IEnumerator<Wait> InstantiateGameObjectAsync(string? key, Action<Node?>? loadResultCallBack)
    {
        loadResultCallBack?.Invoke(InstantiateGameObject(key));
        return Done;
    }

    public static IEnumerator<Wait> InstantiateGameObjectOldPathAsync(string? key, Action<Node?>? loadResultCallBack) =>
        InstantiateGameObjectAsync(key, loadResultCallBack);

    public static int GetRefCountByKey(string key) => used.TryGetValue(key, out var known) ? known.Users : 0;
}
