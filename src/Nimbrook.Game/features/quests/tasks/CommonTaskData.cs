using CorvaneGames.Nimbrook.Goals;
using Nimbrook;

namespace MyGame.Task;

/// <summary>Where a task counts.</summary>
public enum TaskScene { None, Home, Event, CommonEvent, FestivalEvent }

/// <summary>
/// A task of a feature that has its own sheet of them, and how far the player is. Its owner asks for the right action and day, gives the reward,
/// and stores what <see cref="GetSaveData"/> says.
/// </summary>
public sealed partial class CommonTaskData(ExcelRow row)
{
    public readonly string TaskId = row.Cell("Task Id").String;                     // in saves: neither ";" nor ","
    public readonly int Day = row.Cell("Days").Int32;                               // from 1
    public readonly GameActionTypeID TaskType = Kind<GameActionTypeID>(row, "Objective Type");
    public readonly TaskScene TargetScene = Kind<TaskScene>(row, "Scene");
    public readonly TaskActivity TargetActivity = Kind<TaskActivity>(row, "Activity");
    public readonly CategoryID TargetCategory = Kind<CategoryID>(row, "Object Target Category");
    public readonly string TargetPrefab = row.HasColumn("Target Item") ? row["Target Item"].String : "";
    public readonly int TimesToComplete = row.Cell("TimesToComplete").Int32;
    public readonly string Desc = row.Cell("Key - Desc").String;
    public readonly string Icon = row.HasColumn("Icon") ? row["Icon"].String : "";  // a picture
    public readonly int RewardScore = row.Cell("Score").Int32;
    public readonly IReadOnlyList<GoodsData> RewardList = GoodsData.GetGoodsData(row.Cell("Reward").String);
    public readonly bool IsAccumulate = !row.Cell("isNew").HasValue;                // counts also before its day
    public readonly JumpPosType JumpPos = Kind<JumpPosType>(row, "JumpPosType");

    public int TimesDoneSoFar { get; private set; }

    /// <summary>Its reward was taken.</summary>
    public bool IsCompleted { get; private set; }

    public bool CanComplete => TimesDoneSoFar >= TimesToComplete;
    public bool IsUnComplete => !IsCompleted && !CanComplete;
    public bool IsWaiting => !IsCompleted && CanComplete;

    /// <summary>What can be taken comes first, what was taken last.</summary>
    public int SortPriority => IsCompleted ? 1 : CanComplete ? -1 : 0;

    /// <summary>A cell that is missing, empty or unreadable says nothing.</summary>
    static T Kind<T>(ExcelRow row, string column) where T : struct, Enum => row.HasColumnAndHasValue(column) && Enum.TryParse(row[column].String, out T kind) ? kind : default;

    /// <summary>Takes the player where it is done. On his land that is something to begin with.</summary>
    public void ShowWay()
    {
        JumpToHelper.JumpTo(JumpPos, TargetCategory, TargetPrefab);
        if (JumpPos == JumpPosType.Home && Game.InAHomeArea) Ways.FindWayTo(TargetPrefab, TargetCategory, TaskType);
    }

    public void Complete() => IsCompleted = true;

    public string GetSaveData() => TaskId == "" ? "" : $"{TaskId};{TimesDoneSoFar},{(IsCompleted ? 'y' : 'n')};";

    /// <summary>What follows the id.</summary>
    public void ParseSaveData(string saved)
    {
        if (saved.Split(',') is not [var times, var taken, ..]) return;

        int.TryParse(times, out int done);
        (TimesDoneSoFar, IsCompleted) = (done, taken == "y");
    }

    public bool IsSceneValid => TargetScene switch
    {
        TaskScene.None => true,
        TaskScene.Home => Game.InAHomeArea,
        TaskScene.Event => Game.InAnEventArea,
        TaskScene.CommonEvent => Game.InACommonEventArea,
        TaskScene.FestivalEvent => Game.InAFestivalArea,
        _ => false,
    };

    public bool IsMatch() => IsUnComplete && IsSceneValid;
    public bool IsMatch(TaskActivity activity) => activity == TargetActivity && IsMatch();
    public bool IsMatch(MatchObjectDefinition kind) => IsMatch() && TargetCategory switch
    {
        CategoryID.ANY => true,
        CategoryID.NONE => TargetPrefab != "" && TargetPrefab == kind.PrefabName,
        var category => kind.HasCategory(category),
    };

    /// <summary>Nothing that was done is lost, and nothing counts beyond the end.</summary>
    public void SatisfyCount(int count, bool isTotal) =>
        TimesDoneSoFar = CanComplete ? TimesToComplete : Math.Clamp(isTotal ? count : TimesDoneSoFar + count, TimesDoneSoFar, TimesToComplete);
}

/// <summary>A step that the score of such tasks reaches, with what it brings.</summary>
public readonly record struct CommonProgressData(int ProgressId, int ProgressScore, IReadOnlyList<GoodsData> RewardList)
{
    public CommonProgressData(ExcelRow row) : this(row.Cell("Level").Int32, row.Cell("Score").Int32, GoodsData.GetGoodsData(row.Cell("Rewards").String)) { }
}
