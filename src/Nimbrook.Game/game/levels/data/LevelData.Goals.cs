namespace Nimbrook;

public enum GoalChainID { NONE = -1, A, B, C }

public sealed partial class LevelData
{
    /// <summary>The goals that stand for stars now: of an islet all, of a camp the current one of each chain.</summary>
    public readonly List<Goal> ActiveStarGoals = [];
    public readonly SortedDictionary<GoalChainID, List<Goal>> ChainGoals = [];
    public readonly Dictionary<string, Goal> AllGoalsIDMap = [];

    public int GetNumStarGoalsComplete() => NotBuilt.Yet("goals", 0);
    public int GoalChainTotalCount => ChainGoals.Sum(static chain => chain.Value.Count);
}
