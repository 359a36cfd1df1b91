/*
 * Swaps a name in a list of goods for the one a table gives for the month. The lookups read what
 * LoadBattlePassElfConfig has filled in; until then names come back unchanged.
 */
using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>Names in lists of goods that mean this month's brookling.</summary>
public static class BattlePassElfConfig
{
    const string k_DataResourceFileName = "BattlePass_IndexTable";

    /// <summary>
    /// By Type, twelve names with January at index 0; "" where the table has no such column.
    /// </summary>
    static readonly Dictionary<string, string[]> configs = [];

    public static void LoadBattlePassElfConfig()
    {
        // Otherwise a second load would report its types as standing twice.
        configs.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources(k_DataResourceFileName).Rows)
            if (row["Type"] is { HasValue: true } type && !configs.TryAdd(type.String, [.. Enumerable.Range(1, 12).Select(month => row.HasColumn($"BattlePass_{month}") ? row[$"BattlePass_{month}"].String : "")]))
                GuiManager.ErrorMessage($"{type} stands twice in {k_DataResourceFileName}");
    }

    /// <summary>Any other name stays as it is.</summary>
    public static string GetBattlePassElfName(int month, string originName) => configs.GetValueOrDefault(originName)?[month - 1] is { Length: > 0 } name ? name : originName;
    public static string GetCurMonthBattlePassElfName(string originName) => GetBattlePassElfName(TimeC.Cn.Now.Month, originName);
}
