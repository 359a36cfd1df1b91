namespace Nimbrook;

public enum GoalChainID { NONE = -1, A, B, C }

public sealed partial class LevelData
{
    /// <summary>The goals that stand for stars now: of an islet all, of a camp the current one of each chain.</summary>
    public readonly List<Goal> ActiveStarGoals = [];
    public readonly SortedDictionary<GoalChainID, List<Goal>> ChainGoals = [];
    public readonly Dictionary<FogGroupID, Goal> FogGoals = [];
    public readonly Dictionary<string, Goal> AllGoalsIDMap = [];

    public int GoalChainTotalCount => ChainGoals.Sum(static chain => chain.Value.Count);
    public int GoalsCompleteInAllChains => ChainGoals.Sum(static chain => CountComplete(chain.Value));

    /// <summary>Stars: of an islet those of this visit, of a camp all.</summary>
    public int GetNumStarGoalsComplete() => IsOnlyLevel ? CountComplete(ActiveStarGoals) : GoalsCompleteInAllChains;

    static int CountComplete(List<Goal> goals) => goals.Count(static goal => goal.Complete);

    /// <summary>False when its id is taken, or when it has a chain where none belongs.</summary>
    public bool TryAddGoal(Goal goal)
    {
        if (!goal.IsFogGoal && goal.ChainID == GoalChainID.NONE != IsOnlyLevel) { Log.Error($"{goal}: islets have goals without a chain, all others with one"); return false; }
        if (!AllGoalsIDMap.TryAdd(goal.LocalID, goal)) { Log.Error($"there are two of {goal}"); return false; }

        if (goal.IsFogGoal) FogGoals[goal.FogGroup] = goal;
        else if (IsOnlyLevel) ActiveStarGoals.Add(goal);
        else if (ChainGoals.TryGetValue(goal.ChainID, out var chain)) chain.Add(goal);
        else ChainGoals[goal.ChainID] = [goal];
        return true;
    }

    /// <summary>Each chain shows its first goal whose reward was not taken yet; in the camp and on the Far Shore the first that has a way.</summary>
    public void TryUpdateActiveGoalSetIfChainsExist()
    {
        if (IsOnlyLevel) return;

        ActiveStarGoals.Clear();
        ActiveStarGoals.AddRange(LevelID is Consts.LEVEL_HOME or Consts.LEVEL_ISLAND ? Wishes.Choose(ChainGoals.Values) : ChainGoals.Values.Select(static chain => chain.Find(static goal => !goal.Receive)).OfType<Goal>());
    }

    public void ForgetGoals()
    {
        ActiveStarGoals.Clear();
        ChainGoals.Clear();
        FogGoals.Clear();
        AllGoalsIDMap.Clear();
    }
}
