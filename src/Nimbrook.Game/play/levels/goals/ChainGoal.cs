using System.Globalization;

namespace Nimbrook;

/// <summary>A task of the camp that something found has set off, alone or as one of a chain.</summary>
public sealed class ChainGoal(ExcelRow row)
{
    // from its row
    public readonly string GoalId = row.Cell("Goal ID").String;
    public readonly string Discovery = row.Cell("Discovery").String;                // finding it begins the chain
    public readonly GameActionTypeID TaskType = Value<GameActionTypeID>(row, "Objective Type");
    public readonly CategoryID TargetCategory = Value<CategoryID>(row, "Object Target Category");
    public readonly string TargetPrefab = row.Cell("Object Target Prefab Name").String;
    public readonly int TimesToComplete = Math.Max(1, row.Cell("Count").Int32);
    public readonly string IconPrefab = row.Cell("Icon Prefab").String;
    public readonly List<GoodsData> RewardList = GoodsData.GetGoodsData(row.Cell("Rewards").String);
    public readonly string[] NextGoalIds = row.Cell("Next Goal").String.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    public readonly string SearchTargetPrefab = row.Cell("Search Target Prefab").String;
    readonly string textKey = row.Cell("Key - Text").String, helpKey = row.Cell("Key - Help").String;

    // how far the player is
    public bool EverViewed;
    public int TimesDoneSoFar;

    public string Title => GoalText.Fill(textKey, TargetPrefab, TargetCategory, TimesToComplete);
    public string Body => GoalText.MadeOf(TargetPrefab, TaskType) ?? GoalText.Fill(helpKey, TargetPrefab, TargetCategory, TimesToComplete);
    public bool CanSearch => SearchTargetPrefab != "";
    public bool CanComplete => TimesDoneSoFar >= TimesToComplete;

    static T Value<T>(ExcelRow row, string column) where T : struct, Enum => Enum.TryParse(row.Cell(column).String, out T value) ? value : default;

    public bool IsMatch(MatchObjectDefinition thing) => !CanComplete
        && (TargetCategory != CategoryID.NONE ? TargetCategory == CategoryID.ANY || thing.HasCategory(TargetCategory) : TargetPrefab != "" && thing.PrefabName == TargetPrefab);

    public void SatisfyOnce() => TimesDoneSoFar = Math.Min(TimesDoneSoFar + 1, TimesToComplete);

    /// <summary>Whether it was looked at, and how far it is: "y,2".</summary>
    public string GetSaveData() => string.Create(CultureInfo.InvariantCulture, $"{(EverViewed ? "y" : "n")},{TimesDoneSoFar}");

    public void LoadSaveData(string text)
    {
        if (text.Split(',') is not [var viewed, var done, ..]) return;

        EverViewed = viewed == "y";
        TimesDoneSoFar = int.TryParse(done, CultureInfo.InvariantCulture, out int times) ? Math.Clamp(times, 0, TimesToComplete) : 0;
    }

    public void Reset() => (EverViewed, TimesDoneSoFar) = (false, 0);

    public override string ToString() => $"task {GoalId}";
}
