using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>What a new player is asked to do in his camp: a row of the sheet "NewTutorTaskData".</summary>
public sealed class NewTutorTaskDataItem
{
    public string TaskName = "";                        // saved
    public GameActionTypeID GoalType;                   // what counts
    public string PrefabName = "";                      // only with these things,
    public CategoryID TargetCategory;                   // or with things of this category
    public int TimesToComplete = 1;
    public string iconPrefab = "", Key_Title = "", Key_Help = "";
    public string TipIconPrefab = "", Key_Tip = "";     // said beside the player's portrait, if there is a text
    public bool OnlyTutorTip;                           // only a lesson says it
    public bool TipAfterGuideAnim;                      // not before the picture story was closed
    public string reward = "";                          // "Emblems,20;Premium,1"

    public static NewTutorTaskDataItem Read(ExcelRow row) => new()
    {
        TaskName = row.Cell("TaskName").String,
        GoalType = row.Cell("GoalType").Enum<GameActionTypeID>(),
        PrefabName = row.Cell("PrefabName").String,
        TargetCategory = row.Cell("TargetCategory") is { HasValue: true } category ? category.Enum<CategoryID>() : CategoryID.NONE,
        TimesToComplete = Math.Max(1, row.Cell("TimesToComplete").Int32),
        iconPrefab = row.Cell("iconPrefab").String,
        Key_Title = row.Cell("Key_Title").String,
        Key_Help = row.Cell("Key_Help").String,
        TipIconPrefab = row.Cell("TipIconPrefab").String,
        Key_Tip = row.Cell("Key_Tip").String,
        OnlyTutorTip = row.Cell("OnlyTutorTip").Bool,
        TipAfterGuideAnim = row.Cell("TipAfterGuideAnim").Bool,
        reward = row.Cell("reward").String,
    };

    public Goal ToGoal() => new()
    {
        LocalID = TaskName,
        GoalType = GoalType,
        PrefabName = PrefabName,
        TargetCategory = TargetCategory,
        TimesToComplete = TimesToComplete,
        IconPrefabName = iconPrefab,
        RewardPrefabName = reward,
        textKey = Key_Title,
        helpKey = Key_Help,
    };
}
