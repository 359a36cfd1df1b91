namespace Nimbrook;

/// <summary>Things that are not on the board yet: names of templates, and records of objects that have been there.</summary>
public sealed partial class LootBundle
{
    readonly List<string> prefabs = [];
    readonly List<SaveData_DrawnObject> instances = [];

    public int Count => prefabs.Count + instances.Count;
    public bool HasLoot => Count > 0;

    public void AddLoot(string lootItemPrefabName) => prefabs.Add(lootItemPrefabName);
    public void AddLoot(SaveData_DrawnObject instance) => instances.Add(instance);

    public void Clear()
    {
        prefabs.Clear();
        instances.Clear();
    }
}
