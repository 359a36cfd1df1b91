namespace Nimbrook;

/// <summary>Short ways to the recycler. Things come hidden: whoever takes one shows it.</summary>
public static partial class UObjectRecycleExtensions
{
    static UObjectRecycle Recycler => UObjectRecycle.Instance;

    public static Node? Create(Template? prefab, Node? parent = null, Vector3 position = default, Quaternion? rotation = null) => Recycler.CreatePrefab(prefab, parent, position, rotation);
    public static T? Create<T>(Template? prefab, Node? parent = null, Vector3 position = default, Quaternion? rotation = null) where T : Component =>
        Create(prefab, parent, position, rotation).Alive()?.Get<T>();
}
