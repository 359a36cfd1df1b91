namespace Nimbrook;

/// <summary>
/// Things that are not on the board yet: names of templates, and records of objects that have been there. A thing leaves it in the
/// step in which it appears, and not before.
/// </summary>
public sealed class LootBundle
{
    internal const int GrandNest = 6;                   // item level

    readonly List<string> prefabs = [];
    readonly List<SaveData_DrawnObject> instances = [];
    int originCount;                                    // how many came in with AddPrefabLoot
    bool isDropping;

    public LootBundle() { }

    public LootBundle(SaveData_LootBundle data)
    {
        instances.AddRange(data.m_instanceLoot ?? []);
        foreach (string name in data.m_lootPrefabNames ?? []) AddLoot(name);
        originCount = data.m_originCount;
    }

    public int Count => prefabs.Count + instances.Count;
    public bool HasLoot => Count > 0;
    public bool HasPrefabLoot => prefabs.Count > 0;
    public bool HasInstanceLoot => instances.Count > 0;

    /// <summary>Filled for building and nothing taken out yet.</summary>
    public bool Ready => originCount > 0 && originCount == Count;

    public List<string> GetLootListPrefabNames() => [.. prefabs];
    public List<string> GetAllListPrefabNames() => [.. prefabs, .. instances.Select(static instance => instance.m_prefabName ?? "")];

    /// <summary>Some kinds have more to them than their name: these are kept as a record.</summary>
    public void AddLoot(string lootItemPrefabName)
    {
        if (MatchObjectDefinition.TryGetValue(lootItemPrefabName, out var kind) && kind.DisallowAsPrefabLoot && DrawnObject.RecordOfNew(kind) is { } record) instances.Add(record);
        else prefabs.Add(lootItemPrefabName);
    }

    public void AddLoot(string lootItemPrefabName, int count)
    {
        for (; count > 0; count--) AddLoot(lootItemPrefabName);
    }

    /// <summary>What costs nothing to open is kept as a record, which says so, and who it is.</summary>
    public void AddLoot(ShipCollectData thing)
    {
        if (!thing.onTapCostPaid || !MatchObjectDefinition.TryGetValue(thing.prefabName, out var kind) || DrawnObject.RecordOfNew(kind) is not { } record) { AddLoot(thing.prefabName); return; }

        record.m_onTapCostPaid = true;
        record.m_monsterData?.m_name = thing.firstName ?? "";
        instances.Add(record);
    }

    public void AddLoot(SaveData_DrawnObject instance) => instances.Add(instance);
    public void AddLoot(IEnumerable<SaveData_DrawnObject> more) => instances.AddRange(more);

    public void AddLoot(LootBundle other)
    {
        foreach (string name in other.prefabs) AddLoot(name);
        AddLoot(other.instances);
    }

    /// <summary>False while something is coming out of it.</summary>
    public bool TryMoveTo(LootBundle other)
    {
        if (isDropping) return false;

        other.AddLoot(this);
        Clear();
        return true;
    }

    /// <summary>For a ball. What has more to it than its kind, or is not known, stays here, and so does everything while something is coming out.</summary>
    internal List<ShipCollectData> TakeForBall()
    {
        if (isDropping) return [];

        List<ShipCollectData> taken =
        [
            .. prefabs.Where(IsPlain).Select(static name => new ShipCollectData(name, "", false)),
            .. instances.Where(static one => IsPlain(one.m_prefabName)).Select(static one => new ShipCollectData(one.m_prefabName!, "", one.m_onTapCostPaid, one.m_monsterData is { m_name: { Length: > 0 } name } ? name : null)),
        ];
        prefabs.RemoveAll(IsPlain);
        instances.RemoveAll(static one => IsPlain(one.m_prefabName));
        return taken;

        static bool IsPlain(string? name) => MatchObjectDefinition.TryGetValue(name, out var kind) && !kind.DisallowAsPrefabLoot;
    }

    public void AddLoot(LootListDefinition lootList)
    {
        foreach (var item in lootList.Items) AddLoot(item.ItemID, item.Count);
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

    public void AddPrefabLoots(IEnumerable<string> names)
    {
        foreach (string name in names) AddPrefabLoot(name);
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
    /// What this version of the game does not know stays, too, and holds nothing up.
    /// </summary>
    public async Task<DrawnObject?> TryDrop_CheckFreeCells(Vector3 startPos)
    {
        if (isDropping) return null;

        string? name = prefabs.Find(MatchObjectDefinition.ContainsKey);
        var instance = name == null ? instances.Find(static one => MatchObjectDefinition.ContainsKey(one.m_prefabName)) : null;
        if (!MatchObjectDefinition.TryGetValue(name ?? instance?.m_prefabName, out var kind) || Board.Instance.BoardTooFullFor(kind)) return null;

        isDropping = true;
        try
        {
            var dropped = instance == null ? await kind.CreateInstance() : await DrawnObject.LoadFromSave_Entity(instance, droppedFromInstanceLoot: true, startPos);
            if (dropped == null) return null;

            if (instance == null) prefabs.Remove(name!);
            else instances.Remove(instance);
            return dropped;
        }
        finally { isDropping = false; }
    }

    public int GetItemLevelSumOfLoot() => Definitions().Sum(static def => def.ItemLevel);

    /// <summary>In coins. Coins themselves count as what they are worth.</summary>
    public int GetSellValueOfLoot() =>
        prefabs.Sum(static name => ValueOf(name, null)) + instances.Sum(static one => ValueOf(one.m_prefabName, one.m_exists_dynamicStrength ? one.m_dynamicStrength : null));

    static int ValueOf(string? name, float? strength)
    {
        if (!MatchObjectDefinition.TryGetValue(name, out var kind)) return 0;

        return kind.HasCategory(CategoryID.Coins) ? (int)(strength ?? kind.Strength) : kind.GetSellValue(Game.InAnEventArea);
    }

    public MatchObjectDefinition? CheckContentsFor_Category_AndGetDef(CategoryID category) => Definitions().FirstOrDefault(def => def.HasCategory(category));
    public MatchObjectDefinition? CheckContentsFor_Tier2Nest_AndGetDef() => Definitions().FirstOrDefault(static def => def.ItemLevel == GrandNest && def.HasCategory(CategoryID.Nests));

    /// <summary>What there is no definition for counts nothing.</summary>
    IEnumerable<MatchObjectDefinition> Definitions() => GetAllListPrefabNames().Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>();

    public SaveData_LootBundle GetSaveDataObject() => new() { m_lootPrefabNames = [.. prefabs], m_instanceLoot = [.. instances], m_originCount = originCount };
}
