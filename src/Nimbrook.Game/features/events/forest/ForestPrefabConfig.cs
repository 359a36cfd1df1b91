namespace Nimbrook;

/// <summary>Who lives in each wood: the sheets name kinds, and each theme has a thing of its own for them.</summary>
public static class ForestPrefabConfig
{
    const string k_DataResourceFileName = "ForestPrefabs";

    static readonly Dictionary<string, Dictionary<string, string>> configs = [];

    public static void LoadForestPrefabConfig() => Load(new ExcelTextDatabase().InitByResources(k_DataResourceFileName));

    internal static void Load(ExcelTextDatabase sheet)
    {
        configs.Clear();
        string[] themes = [.. Enum.GetNames<ForestType>().Intersect(sheet.Headers)];
        foreach (var row in sheet.Rows)
        {
            string kind = row["Type"].String;
            if (kind == "") continue;
            if (!configs.TryAdd(kind, themes.Where(theme => row[theme].HasValue).ToDictionary(static theme => theme, theme => row[theme].String)))
                Log.Error($"{k_DataResourceFileName} has {kind} twice; the first counts");
        }
    }

    /// <summary>Null for what is found in all woods, or in none.</summary>
    public static ForestType? WoodOf(string thing)
    {
        var woods = configs.Values.SelectMany(static themes => themes).Where(one => one.Value == thing).Select(static one => one.Key).Distinct().ToList();
        return woods is [var only] ? Enum.Parse<ForestType>(only) : null;
    }

    /// <summary>Any other name stays as it is.</summary>
    public static string GetForestObjPrefabName(ForestType forestTypeId, string objType)
    {
        if (!configs.TryGetValue(objType, out var themes)) return objType;
        if (themes.TryGetValue($"{forestTypeId}", out string? thing)) return thing;

        Log.Error($"{forestTypeId} has no {objType}");
        return objType;
    }
}
