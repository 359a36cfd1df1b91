using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

/// <summary>
/// The running tasks of the camp. One that is done leaves the list, its successors join it and its goods wait to be paid, all in one step;
/// each goods leave the waiting list in the step that gives them to the player. Popups only tell of it.
/// </summary>
public sealed partial class ChainGoalManager : SingletonClass<ChainGoalManager>
{
    readonly Dictionary<string, ChainGoal> _allChainGoalsDict = [], _firstGoalDict = [];    // by their ids; by what must be found
    readonly List<ChainGoal> _activeChainGoalsList = [];
    readonly List<string> unpaid = [];                  // done, by their ids

    public ChainGoalManager() => GameTaskHandler.OnDefinitionAction += SatisfyAction;

    /// <summary>In the order in which they began.</summary>
    public IReadOnlyList<ChainGoal> Running => _activeChainGoalsList;

    /// <summary>The cards of the camp. What its goals ask for as well, or what has no way yet, only counts meanwhile.</summary>
    public IEnumerable<ChainGoal> Shown =>
        Game.InHomeCampArea ? _activeChainGoalsList.Where(static task => !GoalManager.AskFor(task.TaskType, task.TargetPrefab, task.TargetCategory) && Wishes.IsWithinReach(task)) : [];

    /// <summary>The list or a count in it has changed.</summary>
    public event Action? Changed;

    public ChainGoal? GetChainGoal(string id) => _allChainGoalsDict.GetValueOrDefault(id);

    /// <summary>The sheet, and how far this player is.</summary>
    public void Load()
    {
        _allChainGoalsDict.Clear();
        _firstGoalDict.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources("ChainGoals").Rows)
        {
            var task = new ChainGoal(row);
            if (task.GoalId == "" || !_allChainGoalsDict.TryAdd(task.GoalId, task)) continue;
            if (task.Discovery != "") _firstGoalDict[task.Discovery] = task;
        }
        Restore();
    }

    /// <summary>"id1;y,2;id2;n,0;"</summary>
    void Restore()
    {
        _activeChainGoalsList.Clear();
        string[] parts = LocalSaveManager.GetString(Consts.CKey_ChainGoal_All, "").Split(';');
        for (int i = 0; i + 1 < parts.Length; i += 2)
            if (GetChainGoal(parts[i]) is { } task && !_activeChainGoalsList.Contains(task))
            {
                task.LoadSaveData(parts[i + 1]);
                _activeChainGoalsList.Add(task);
            }
        unpaid.Clear();
        unpaid.AddRange(LocalSaveManager.GetString(Consts.CKey_ChainGoal_CacheReward, "").Split(',', StringSplitOptions.RemoveEmptyEntries));
        Changed?.Invoke();
    }

    /// <summary>Together with what was found, for that must not set off the same tasks again.</summary>
    public void Save()
    {
        App.Settings.Transaction(() =>
        {
            QmSaveLoad.SaveObjectStates(SaveData_ObjectDefState.GetSaveDataObject());
            LocalSaveManager.SetString(Consts.CKey_ChainGoal_All, string.Concat(_activeChainGoalsList.Select(static task => $"{task.GoalId};{task.GetSaveData()};")));
            if (unpaid.Count > 0) LocalSaveManager.SetString(Consts.CKey_ChainGoal_CacheReward, string.Concat(unpaid.Select(static id => id + ",")));
            else LocalSaveManager.DeleteKey(Consts.CKey_ChainGoal_CacheReward);
        });
    }

    void SatisfyAction(GameActionTypeID action, MatchObjectDefinition thing)
    {
        if (!Game.InHomeCampArea || Game.GameState != GameStateID.InLevel || action == GameActionTypeID.None) return;

        var counted = _activeChainGoalsList.FindAll(task => task.TaskType == action && task.IsMatch(thing));
        if (counted.Count == 0) return;

        foreach (var task in counted) task.SatisfyOnce();
        foreach (var task in counted)
            if (!task.CanComplete) Progressed?.Invoke(task);
        CompleteWhatIsDone();
        Save();
        Changed?.Invoke();
    }

    /// <summary>A running task has come nearer to its end.</summary>
    public event Action<ChainGoal>? Progressed;

    /// <summary>It has left the list. Whoever shows it pays it afterwards: <see cref="TryClaimReward"/>.</summary>
    public event Action<ChainGoal>? Completed;

    /// <summary>Something was found for the first time.</summary>
    public void TryFindChainGoal(MatchObjectDefinition found)
    {
        if (!Game.InHomeCampArea || !_firstGoalDict.TryGetValue(found.PrefabName, out var first) || !NewTutorTaskSystem.Instance.IsFinished(false)) return;

        Start([first.GoalId]);
        Save();
        Changed?.Invoke();
    }

    /// <summary>Those of them that are known and do not run already.</summary>
    List<ChainGoal> Start(string[] ids)
    {
        var begun = new List<ChainGoal>();
        foreach (string id in ids)
            if (GetChainGoal(id) is { } task && !_activeChainGoalsList.Contains(task))
            {
                task.Reset();
                _activeChainGoalsList.Add(task);
                begun.Add(task);
            }
        return begun;
    }
}
