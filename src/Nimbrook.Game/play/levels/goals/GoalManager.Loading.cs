namespace Nimbrook;

// Goals come from their sheet, and how far the player is from the save of their level.
public sealed partial class GoalManager
{
    public void LoadGoals()
    {
        AllGoals.Clear();
        foreach (var level in LevelDataManager.LevelData.Values) level.ForgetGoals();
        foreach (var row in new ExcelTextDatabase().InitByResources("Goals").Whole().Rows)
            if (LevelDataManager.LevelData.TryGetValue(row.Cell("Level ID").String, out var level)) Add(Read(row), level);
        foreach (var goal in Features.All.SelectMany(static feature => feature.Goals?.Invoke() ?? []))
            if (LevelDataManager.LevelData.TryGetValue(goal.LevelID, out var level)) Add(goal, level);
        foreach (string id in (string[])[Consts.LEVEL_HOME, Consts.LEVEL_ISLAND])
            if (LevelDataManager.LevelData.TryGetValue(id, out var place))
                foreach (var goal in Wishes.ThatComeAgain(place)) Add(goal, place);
    }

    static void Add(Goal goal, LevelData level)
    {
        if (goal.PrefabName != "" && goal.TargetCategory != CategoryID.NONE) Log.Error($"{goal} names a thing and a category");
        if (level.TryAddGoal(goal)) AllGoals.Add(goal);
    }

    static Goal Read(ExcelRow row) => new()
    {
        LevelID = row.Cell("Level ID").String,
        LocalID = row.Cell("Goal ID").String,
        textKey = row.Cell("Key - Text").String,
        helpKey = row.Cell("Key - Help").String,
        GoalType = Globals.GetEnumValue<GameActionTypeID>(row.Cell("Objective Type").String),
        PrefabName = row.Cell("Object Target Prefab Name").String,
        TargetCategory = Value(row, "Object Target Category", CategoryID.NONE),
        TimesToComplete = Math.Max(1, row.Cell("Count").Int32),
        IconPrefabName = row.Cell("Icon Prefab").String,
        SkipCostGems = row.Cell("Skip Cost").Int32,
        RewardPrefabName = row.Cell("Bonus Prefab").String,
        ChainID = Value(row, "Chain", GoalChainID.NONE),
        FogGroup = Value(row, "Fog Group", FogGroupID.NONE),
        OverrideStarRewardIndex = row.Cell("Override Star Index").Int32 - 1,
        ComesAgain = row.Cell("Comes Again").Bool,
    };

    static T Value<T>(ExcelRow row, string column, T usual) where T : struct, Enum => row.Cell(column).HasValue ? Globals.GetEnumValue<T>(row.Cell(column).String) : usual;

    /// <summary>As they were saved. A level that begins anew begins with all of them open, whatever an earlier visit left in memory.</summary>
    public void InitLevelGoals(LevelData level, List<SaveData_Goal>? saved)
    {
        foreach (var goal in level.AllGoalsIDMap.Values) goal.Reset();
        foreach (var record in saved ?? [])
            if (record.m_localID != null && level.AllGoalsIDMap.TryGetValue(record.m_localID, out var goal)) goal.InitFromSaveData(record);
        level.TryUpdateActiveGoalSetIfChainsExist();
    }

    public List<SaveData_Goal> GetSaveDataObjects(LevelData level) => [.. level.AllGoalsIDMap.Values
        .Where(static goal => goal.TimesDoneSoFar > 0 || goal.Complete || goal.EverViewed)
        .Select(static goal => goal.GetSaveDataObject())];

    /// <summary>Of a level that is played anew. A home keeps what was done there.</summary>
    public void ResetCurrentGoals()
    {
        if (Playing?.Data is not { IsAHomeArea: false } level) return;

        foreach (var goal in level.AllGoalsIDMap.Values) goal.Reset();
        level.TryUpdateActiveGoalSetIfChainsExist();
    }
}
