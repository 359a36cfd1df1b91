namespace Nimbrook;

// What follows a task.
public sealed partial class NewTutorTaskSystem
{
    const int StarsOfWhoHasUnderstood = 5;

    /// <summary>
    /// The player has seen that it is done. Its reward, its end and the task after it are one change, which is stored with the camp in one
    /// piece; everything else shows it.
    /// </summary>
    /// <param name="from">Where the reward begins to fly.</param>
    internal void Confirm(Goal goal, Node? from)
    {
        if (!activeTasks.Remove(goal)) return;

        RewardItemSystem.GiveReward(RewardItemSystem.ParseRewardGroup(goal.RewardPrefabName)?.groupData, RewardFromType.NewTutorTask, new() { Tells = false, ThingsFrom = from });
        string? after = NextAfter(goal.LocalID);
        while (after != null && IsPointless(after)) after = NextAfter(after);
        if (after != null) Add([after]);
        DoWithIt(goal.LocalID);
        Keep();

        if (UI_TutorManager.MilestoneOf(goal.LocalID) is { } milestone) QmAnalyticsHelper.FirebaseTrackEvent(milestone);
        CloseTaskTip(goal);
        List.Alive()?.RemoveGoalBtn(goal);
        ShowGains(GoodsData.GetGoodsData(goal.RewardPrefabName), from);
        Announce();
        ShowAfterwards(goal.LocalID);
    }

    static string? NextAfter(string taskName) => taskName switch
    {
        "UpgradeDragonPower_01" => "ClickNest",
        "ElfHarvest" => "CompleteLevel",
        "CompleteLevel" => "UpgradeDragonPower_02",
        "MergeSoulEgg" when LevelDataManager.Level1EverCompleted => "CompleteLevel_02",
        "CompleteLevel_02" => "UpgradeDragonPower_03",
        _ => null,
    };

    /// <summary>Belongs to the same change.</summary>
    void DoWithIt(string taskName)
    {
        switch (taskName)
        {
            case "ElfHarvest" when UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_AllAsleep): Monster.AllMonsterToSleep(); break;
            case "CompleteLevel": BuffImproveManager.Instance.EndThoseOfNewcomers(); break;
            case "MergeSoulEgg": NotFinishedLevelOne(!LevelDataManager.Level1EverCompleted); break;
            case "CompleteLevel_hard": FinishAllNewTutorTask(); break;
        }
        CheckForceFinishAllNewTutor();
    }

    /// <summary>Whoever has seen the land heal on the islets needs no picture of it.</summary>
    void ShowAfterwards(string taskName)
    {
        if (taskName == "CompleteLevel" && LevelDataManager.TotalLevelStarsEarned < StarsOfWhoHasUnderstood) Queue(static () => UIManager.Show(new UIPanel_BaseGuideAnim.UIPanelData_BaseGuideAnim("MergeHeal")));
    }

    /// <summary>Code drops it, for it cannot be done any more.</summary>
    public void CodeRemoveTask(string taskName)
    {
        if (Running(taskName) is not { } goal) return;

        activeTasks.Remove(goal);
        Keep();
        CloseTaskTip(goal);
        List.Alive()?.RemoveGoalBtn(goal);
    }

    /// <summary>There are no more tasks, and never will be.</summary>
    public void FinishAllNewTutorTask()
    {
        Set(Consts.NTTS_FinishAllTask, true);
        NotFinishedLevelOne(false);
        NotFinishedLevelFour(false);
        activeTasks.Clear();
        Keep();
        CloseAllTaskTip();
        List.Alive()?.ShowAll([]);
    }

    /// <summary>The soul egg is merged, the fourth islet won, and the one with a clock, too, if there is one.</summary>
    public void CheckForceFinishAllNewTutor()
    {
        if (IsFinished(true) || activeTasks.Count > 0 || LevelDataManager.GetLevel4Data() is not { EverCompleted: true } || IsPending(TutorStep.Tip_SoulEgg1)) return;
        if (LevelDataManager.GetLevel5Data() == null || !IsPending(TutorStep.Tip_CompleteLevel_hard)) FinishAllNewTutorTask();

        static bool IsPending(TutorStep lesson) => UI_TutorManager.Instance.GetTutorState(lesson);
    }
}
