namespace Nimbrook;

/// <summary>
/// Things that are not on the board yet: names of templates, and records of objects that have been there. A thing leaves it in the
/// step in which it appears, and not before.
/// </summary>
public sealed class LootBundle
{
    readonly List<string> prefabs = [];
    readonly List<SaveData_DrawnObject> instances = [];
    int originCount;                                    // how many came in with AddPrefabLoot
    bool isDropping;

    public LootBundle() { }

    public LootBundle(SaveData_LootBundle data)
    {
        prefabs.AddRange(data.m_lootPrefabNames ?? []);
        instances.AddRange(data.m_instanceLoot ?? []);
        originCount = data.m_originCount;
    }

    public int Count => prefabs.Count + instances.Count;
    public bool HasLoot => Count > 0;

    /// <summary>Filled for building and nothing taken out yet.</summary>
    public bool Ready => originCount > 0 && originCount == Count;

    public List<string> GetAllListPrefabNames() => [.. prefabs, .. instances.Select(static instance => instance.m_prefabName ?? "")];

    public void AddLoot(string lootItemPrefabName) => prefabs.Add(lootItemPrefabName);
    public void AddLoot(SaveData_DrawnObject instance) => instances.Add(instance);

    public void AddLoot(LootBundle other)
    {
        prefabs.AddRange(other.prefabs);
        instances.AddRange(other.instances);
    }

    public void AddLoot(LootListDefinition lootList)
    {
        foreach (var item in lootList.Items) prefabs.AddRange(Enumerable.Repeat(item.ItemID, Math.Max(0, item.Count)));
    }

    public void AddLoot(LootTable lootTable, int numDropsToAdd)
    {
        for (int i = 0; i < numDropsToAdd; i++)
            if (lootTable.DropPrefab() is { } rolled) prefabs.Add(rolled);
    }

    public void AddPrefabLoot(string lootItemPrefabName)
    {
        prefabs.Add(lootItemPrefabName);
        originCount++;
    }

    public bool RemoveLoot(string prefabName, out int deleteCount)
    {
        deleteCount = prefabs.RemoveAll(name => name == prefabName) + instances.RemoveAll(instance => instance.m_prefabName == prefabName);
        return deleteCount > 0;
    }

    public bool RemoveLootOnce(string prefabName)
    {
        if (prefabs.Remove(prefabName)) return true;

        int index = instances.FindIndex(instance => instance.m_prefabName == prefabName);
        if (index >= 0) instances.RemoveAt(index);
        return index >= 0;
    }

    public void Clear()
    {
        prefabs.Clear();
        instances.Clear();
        originCount = 0;
    }

    /// <summary>
    /// The next thing as an object without a place, for which there is room. The caller places it before he waits for anything.
    /// Null when the board is full, nothing is left or another one is on its way out; then all stays inside.
    /// </summary>
    public async Task<DrawnObject?> TryDrop_CheckFreeCells(Vector3 startPos)
    {
        if (isDropping || !HasLoot || !HasRoomFor(prefabs.Count > 0 ? prefabs[0] : instances[0].m_prefabName)) return null;

        isDropping = true;
        try
        {
            bool byName = prefabs.Count > 0;
            var dropped = byName ? await DrawnObject.Create(prefabs[0]) : await DrawnObject.LoadFromSave_Entity(instances[0], droppedFromInstanceLoot: true, startPos);
            if (dropped == null) return null;

            if (byName) prefabs.RemoveAt(0);
            else instances.RemoveAt(0);
            return dropped;
        }
        finally { isDropping = false; }
    }

    static bool HasRoomFor(string? prefabName) => MatchObjectDefinition.TryGetValue(prefabName, out var def) && !Board.Instance.BoardTooFullFor(def);

    public int GetItemLevelSumOfLoot() => Definitions().Sum(static def => def.ItemLevel);

    /// <summary>In coins. Coins themselves count as what they are worth.</summary>
    public int GetSellValueOfLoot() =>
        Definitions().Sum(static def => def.HasCategory(CategoryID.Coins) ? (int)def.Strength : def.GetSellValue(Game.InAnEventArea));

    public MatchObjectDefinition? CheckContentsFor_Category_AndGetDef(CategoryID category) => Definitions().FirstOrDefault(def => def.HasCategory(category));

    /// <summary>What there is no definition for counts nothing.</summary>
    IEnumerable<MatchObjectDefinition> Definitions() => GetAllListPrefabNames().Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>();

    public SaveData_LootBundle GetSaveDataObject() => new() { m_lootPrefabNames = [.. prefabs], m_instanceLoot = [.. instances], m_originCount = originCount };
}
