namespace Nimbrook;

/// <summary>How much vigour a card can hide, and how often it does so in each draw of the day.</summary>
public sealed class LuckyDrawDefinition(ExcelRow row)
{
    static readonly string[] k_DataResourceFileNames = ["LuckyDraw"];

    public static readonly Dictionary<string, LuckyDrawDefinition> LuckyDraws = [];     // in the order of the sheet

    readonly float[] weights = [row["Weights_1"].Float, row["Weights_2"].Float, row["Weights_3"].Float, row["Weights_4"].Float];

    public string Uid { get; } = row["Uid"].String;
    public int Reward { get; } = row["Reward"].Int32;

    /// <param name="drawn">Today, before this one.</param>
    public float WeightAfter(int drawn) => weights[Math.Min(drawn, weights.Length - 1)];

    public static void LoadLuckyDrawConfig() => Load(new ExcelTextDatabase().InitByResources(k_DataResourceFileNames).Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        LuckyDraws.Clear();
        foreach (var row in rows.Where(static row => row["Uid"].HasValue))
            if (!LuckyDraws.TryAdd(row["Uid"].String, new(row))) GuiManager.ErrorMessage($"LuckyDraw has two rows with the same Uid: {row["Uid"].String}");
    }
}
