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
        GameActionHandler.OnAction -= CategoryBasedGoalAction;
        GameActionHandler.OnAction += CategoryBasedGoalAction;
    }

    public static void CategoryBasedGoalAction(GameActionTypeID actionType, DrawnObject targetObject)
    {
        if (Instance.NextLevelData is not { } next || next.levelTaskType != actionType || targetObject.Definition?.CountsAs(next.TargetCategory) != true || !IsCounting) return;

        BattlePassSystem.ShowStep(targetObject);
        Instance.SetSatisfactionCount(Instance.nextLevelTimesDoneSoFar + 1);
    }

    /// <summary>What happens to land and hushlings.</summary>
    public void GenericSatisfyOnce_GoalChecker(GameActionTypeID actionType)
    {
        if (NextLevelData?.levelTaskType == actionType && IsCounting) SetSatisfactionCount(nextLevelTimesDoneSoFar + 1);
    }

    public void HaveHealedLandTotal()
    {
        if (NextLevelData?.levelTaskType == GameActionTypeID.HaveHealedLand && IsCounting) SetSatisfactionCount(Board.Instance.LivingCells.Count);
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
        LocalSaveManager.SetWithPlace(Consts.BP_LevelRewardTipReady, 1);
        BattlePassSystem.CelebrateLevelSoon();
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
