namespace Nimbrook;

/// <summary>Loads by the last part of a path.</summary>
public sealed class AssetSystem : SingletonClass<AssetSystem>
{
    public static string CheckAssetPath(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>Null when there is nothing of that name.</summary>
    public T? LoadAsset<T>(string assetName) where T : Asset => CheckAssetPath(assetName) is { Length: > 0 } name ? Assets.Get<T>(name) : null;
    public Template? LoadPrefab(string prefabName) => LoadAsset<Template>(prefabName);

    public Node? Instantiate(string prefabName, Node? parent)
    {
        var node = LoadPrefab(prefabName).Alive()?.Create(parent);
        if (node) node.Name = CheckAssetPath(prefabName);
        return node;
    }
}
