namespace Nimbrook;

/// <summary>What each driftland has in the place of the kinds that all of them share. A driftland without a column has the kinds themselves.</summary>
public static partial class EventObjectConfig
{
    const string Sheet = "EventPrefabs_IndexTable", Column = " Prefab";

    static readonly Dictionary<string, Dictionary<EventLevelID, string>> configs = [];

    public static void LoadEventObjConfig() => Read(new ExcelTextDatabase().InitByResources(Sheet));

    internal static void Read(ExcelTextDatabase sheet)
    {
        configs.Clear();
        var columns = Enum.GetValues<EventLevelID>().Where(EventArea.IsReal).Where(id => sheet.Headers.Contains(id + Column)).ToList();
        foreach (var row in sheet.Rows)
        {
            string kind = row.Cell("Type").String;
            if (kind != "" && !configs.TryAdd(kind, columns.ToDictionary(static id => id, id => row.Cell(id + Column).String))) Log.Error($"{Sheet} has two rows for {kind}; the first counts");
        }
    }

    public static string GetEventObjPrefabName(EventLevelID eventLevelId, string objType) =>
        configs.TryGetValue(objType, out var names) && names.TryGetValue(eventLevelId, out string? name) ? name : objType;
}
