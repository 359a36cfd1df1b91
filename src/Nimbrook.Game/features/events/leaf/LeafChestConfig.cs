namespace Nimbrook;

/// <summary>What stands for things of the leaf season: "MapleObj_Root" is the first thing of the running one, "MapleChest_3" its third chest.</summary>
public static class LeafChestConfig
{
    const string Kind = "Maple", Chest = "MapleChest_", OutOfSeason = "Mystery_Egg_X_Chest";

    static readonly LeafActivityType[] seasons = [LeafActivityType.Winter, LeafActivityType.Summer, LeafActivityType.Autumn, LeafActivityType.Spring];
    static readonly Dictionary<string, string[]> configs = [];       // by kind, in the order of the seasons

    public static void LoadLeafChestConfig()
    {
        configs.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources("MapleChest_IndexTable").Rows)
            if (row["Type"].String is not "" and var kind && !configs.TryAdd(kind, [.. seasons.Select(season => row.Cell($"{season}Chest").String)]))
                Log.Error($"Found two Activity Obj Type with the same Type Name! --> [{kind}]");
    }

    public static string GetLeafChestPrefabName(LeafActivityType season, string kind) =>
        Array.IndexOf(seasons, season) is >= 0 and var place && configs.GetValueOrDefault(kind)?[place] is { Length: > 0 } name ? name : kind;

    /// <summary>Of any season.</summary>
    public static bool IsChest(string prefabName) => GetLeafChestTypeName(prefabName).StartsWith(Chest, StringComparison.Ordinal);

    public static string GetLeafChestTypeName(string prefabName) => configs.FirstOrDefault(row => row.Value.Contains(prefabName)).Key ?? prefabName;

    /// <summary>What such a name means today; between two seasons a chest is a wonder egg. The names themselves are kept wherever rewards are written.</summary>
    public static MatchObjectDefinition? FindToday(string name)
    {
        if (!name.StartsWith(Kind, StringComparison.Ordinal) || !configs.ContainsKey(name)) return null;

        bool isPause = LeafActivityManager.Instance.CurActivityType == LeafActivityType.NONE;
        string meant = isPause && name.StartsWith(Chest, StringComparison.Ordinal) ? OutOfSeason : GetLeafChestPrefabName(LeafActivityManager.LatestSeason, name);
        return MatchObjectDefinition.Definitions.TryGetValue(meant, out var kind) ? kind : null;
    }
}
