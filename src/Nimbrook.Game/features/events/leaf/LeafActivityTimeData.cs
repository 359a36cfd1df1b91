using System.Globalization;

namespace Nimbrook;

/// <summary>When a leaf season runs, by the game's clock.</summary>
public sealed record ActivityTimeData(DateTime Start, DateTime End, LeafActivityType type);

/// <summary>The seasons of ten years, in the order of the sheet.</summary>
public static class LeafActivityTimeData
{
    public static List<ActivityTimeData> dataList { get; private set; } = [];

    /// <summary>The first that has begun and is not over.</summary>
    public static ActivityTimeData? At(DateTime now) => dataList.Find(window => window.Start < now && now < window.End);

    public static void Load() => dataList = Read(new ExcelTextDatabase().InitByResources(nameof(LeafActivityTimeData)).Rows);

    /// <summary>A window that cannot be read is none.</summary>
    internal static List<ActivityTimeData> Read(List<ExcelRow> rows)
    {
        var windows = new List<ActivityTimeData>();
        foreach (var row in rows)
        {
            string start = row["startTime"].String, end = row["endTime"].String, type = row["type"].String;
            if (TryRead(start, out var from) && TryRead(end, out var to) && Enum.TryParse(type, out LeafActivityType season)) windows.Add(new(from, to, season));
            else Log.Error($"no leaf season: from \"{start}\" to \"{end}\", {type}");
        }
        return windows;
    }

    static bool TryRead(string text, out DateTime time) => DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);
}
