namespace Nimbrook;

// New tasks enter the list at once.
public sealed partial class NewTutorTaskSystem
{
    const int CoinsForLastTask = 30, GemsForLastTask = 20;
    const int WinsOfCompleteLevel = 3;                  // whoever has so many already is not asked for them

    /// <summary>Called by the game where a task begins. Nothing happens when it runs already, or when its aim is reached for good.</summary>
    public void AddNewTaskFromCoding(string tutorTaskID) => AddNewTaskFromCoding([tutorTaskID]);

    public void AddNewTaskFromCoding(List<string> tutorTaskIDs)
    {
        var added = Add(tutorTaskIDs);
        if (added.Count == 0) return;

        Keep();
        Announce();
    }

    public void ShowNewTaskPanel(List<NewTutorTaskDataItem> tasks)
    {
        var added = Add(tasks.ConvertAll(static task => task.TaskName));
        if (added.Count > 0) Keep();
        Announce();
    }

    /// <summary>Some land brings its task, which is saved together with it.</summary>
    internal void LandIsFree(FogGroupID land)
    {
        if (land == FogGroupID.A) AddNewTaskFromCoding("ClickCoins");
        if (land == FogGroupID.B) AddNewTaskFromCoding("ElfHarvest");
    }

    List<Goal> Add(List<string> names)
    {
        var added = new List<Goal>();
        if (names.Contains("CompleteLevel_hard") && !IsFinished(true) && LevelDataManager.GetLevel5Data() is { EverCompleted: true }) PayForLastTask();
        foreach (string name in names)
            if (!IsFinished(true) && GetTaskDataByTaskName(name) is { } task && !HasTaskRunning(name) && !IsPointless(name))
            {
                activeTasks.Add(task.ToGoal());
                added.Add(activeTasks[^1]);
                TryShowTaskTip(task);
            }
        CatchUp();
        return added;
    }

    /// <summary>Its islet was won before anybody asked for it. The tasks end with it all the same, and what that brings is saved together with their end.</summary>
    void PayForLastTask()
    {
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_CompleteLevel_hard, false);
        Currencies.UpdateCurrencyAmount(CurrencyID.Emblems, CoinsForLastTask, isNewGame: false, forceAdd: false, "tutor skip");
        Currencies.UpdateCurrencyAmount(CurrencyID.Premium, GemsForLastTask, isNewGame: false, forceAdd: false, "tutor skip");
        FinishAllNewTutorTask();
    }

    static bool IsPointless(string name) => name switch
    {
        "CompleteLevel" => LevelDataManager.GetNumLevelsWon() >= WinsOfCompleteLevel,
        "CompleteLevel_02" => LevelDataManager.GetLevel4Data() is { EverCompleted: true },
        _ => false,
    };

    /// <summary>What the player did before counts where it can still be seen.</summary>
    void CatchUp()
    {
        CheckCompleteLevel02();
        GoalManager.Instance.HaveHealedLandTotal_Tutor();
        GoalManager.Instance.DragonPowerChanged_Tutor();
    }
}
