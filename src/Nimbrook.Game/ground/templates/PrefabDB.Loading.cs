namespace Nimbrook;

// Several at once, and pictures of templates.
public static partial class PrefabDB
{
    static T? Load<T>(string name) where T : Asset
    {
        if (typeof(T) == typeof(Template)) return Find(name) as T;
        return AddressableManager.LoadAsset<T>(NewName(name)).Alive() ?? AddressableManager.LoadAsset<T>(name);
    }
}
