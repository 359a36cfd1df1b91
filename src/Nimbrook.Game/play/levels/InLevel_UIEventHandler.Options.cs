namespace Nimbrook;

// The buttons around a level.
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Not while the victory runs: leaving would lose the choice of rewards.</summary>
    public void LevelOptionsButtonClicked(bool challengePurchaseRejected = false)
    {
        if (Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing }) CommonUISystem.Instance.Modal_LevelOptions.Alive()?.Show();
    }

    /// <summary>Takes the star of a goal that is done; the next goal of its chain takes its place.</summary>
    public void OnNextQuestClick(int index, bool ignoreIncomplete)
    {
        if (Game.Instance.CurrentLevel?.Data is not { } level || level.ActiveStarGoals.ElementAtOrDefault(index) is not { } goal) return;

        if (goal.Complete)
        {
            goal.DropReward();
            AudioPlayer.PlaySound("SFX_ShortCelebration_1");
            level.TryUpdateActiveGoalSetIfChainsExist();
            GoalManager.Instance.RefreshActiveGoals();
            Goals.Alive()?.SetGoals(level.ActiveStarGoals);
        }
        else if (!ignoreIncomplete) Goals.Alive()?.UpdateGoalBtnsState(index, goal);
    }
}
