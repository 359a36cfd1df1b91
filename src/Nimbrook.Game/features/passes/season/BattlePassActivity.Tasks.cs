using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;
using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

// What counts for the next level, wherever the player is. All of it comes in the middle of merges and harvests.
public sealed partial class BattlePassActivity
{
    /// <summary>A season that is over and not settled yet stands still.</summary>
    static bool IsCounting => CompetitionSeason.Instance.IsRunning && IsOpen;

    public void InitGameAction()
    {
        GameActionHandler.OnAction -= ShowStep;
        GameActionHandler.OnAction += ShowStep;
        GameTaskHandler.OnDefinitionAction -= CategoryBasedGoalAction;
        GameTaskHandler.OnDefinitionAction += CategoryBasedGoalAction;
        GameTaskHandler.OnBaseAction -= GenericSatisfyOnce_GoalChecker;
        GameTaskHandler.OnBaseAction += GenericSatisfyOnce_GoalChecker;
        GameTaskHandler.OnCountAction -= SetSatisfactionCount;
        GameTaskHandler.OnCountAction += SetSatisfactionCount;
    }

    bool IsAskedFor(GameActionTypeID actionType) => NextLevelData?.levelTaskType == actionType && IsCounting;
    bool IsAskedFor(GameActionTypeID actionType, MatchObjectDefinition target) => IsAskedFor(actionType) && target.CountsAs(NextLevelData!.TargetCategory);

    /// <summary>It is counted right afterwards.</summary>
    void ShowStep(GameActionTypeID actionType, DrawnObject target)
    {
        if (target.Definition is { } kind && IsAskedFor(actionType, kind)) BattlePassSystem.ShowStep(target);
    }

    void CategoryBasedGoalAction(GameActionTypeID actionType, MatchObjectDefinition target)
    {
        if (IsAskedFor(actionType, target)) SetSatisfactionCount(nextLevelTimesDoneSoFar + 1);
    }

    /// <summary>What happens to land and hushlings.</summary>
    void GenericSatisfyOnce_GoalChecker(GameActionTypeID actionType)
    {
        if (IsAskedFor(actionType)) SetSatisfactionCount(nextLevelTimesDoneSoFar + 1);
    }

    void SetSatisfactionCount(GameActionTypeID actionType, int count, bool isTotal)
    {
        if (IsAskedFor(actionType)) SetSatisfactionCount(isTotal ? count : nextLevelTimesDoneSoFar + count);
    }

    void SetSatisfactionCount(int numberComplete)
    {
        numberComplete = Math.Min(numberComplete, NextLevelData!.levelTimesToComplete);
        if (numberComplete == nextLevelTimesDoneSoFar) return;

        nextLevelTimesDoneSoFar = numberComplete;
        TryComplete();
        Changed();
    }

    /// <summary>The next level is reached once its task is done.</summary>
    void TryComplete()
    {
        if (NextLevelData is not { } next || nextLevelTimesDoneSoFar < next.levelTimesToComplete) return;

        ReachNextLevel();
        if (Game.InHomeCampArea) BattlePassSystem.BringGift().Forget();
    }

    void ReachNextLevel()
    {
        if (NextLevelData == null) return;

        m_curentLevel++;
        nextLevelTimesDoneSoFar = 0;
        GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityFinishTask, TaskActivity.BattlePass, 1, false);
        GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityReachLevel, TaskActivity.BattlePass, m_curentLevel, true);
    }

    /// <summary>For tests and the developer page: does what the next level asks for.</summary>
    internal void FinishTask()
    {
        if (NextLevelData is { } next) SetSatisfactionCount(next.levelTimesToComplete);
    }
}
