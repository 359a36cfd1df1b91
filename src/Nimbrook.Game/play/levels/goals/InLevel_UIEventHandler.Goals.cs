using MyGame.Task;

namespace Nimbrook;

// Goals tell here what happened to them.
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilFeedback = 0.5f;            // the merge itself is looked at first

    static UI_GoalContainer? Goals => UIPanel_MainPanel.Current?.GoalContainer.Alive();

    public void GoalProgressedButNotComplete(int uiIndex, bool playProgressFeedback, Goal goal)
    {
        if (uiIndex < 0 || Goals is not { } goals) return;

        goals.UpdateGoalBtnsState(uiIndex, goal);
        if (playProgressFeedback) DelayInvoke.DelayDo(() => { if (goals) goals.ActivateGoalProgressed(uiIndex, goal); }, SecondsUntilFeedback);
    }

    public void CompleteGoal(int uiIndex, Goal goal)
    {
        if (uiIndex < 0) return;

        Goals.Alive()?.ActivateGoalProgressed(uiIndex, goal);
        GameTaskHandler.TryTriggerAction(GameActionTypeID.FinishGoals);
    }

    /// <summary>Its star was not taken yet. A level that was won meanwhile shows its stars itself.</summary>
    internal static bool IsWaitingForPlayer(Goal goal) => goal is { Complete: true, Receive: false, UIIndex: >= 0 }
        && Game.CurrentLevelID == goal.LevelID
        && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing };

    /// <summary>So many of what wins the level are there.</summary>
    public void UpdateTopGoal(int number) => UIPanel_MainPanel.Current?.TopLevelGoal.Alive()?.UpdateGoalCount(number);

    /// <summary>Takes the star of a goal that is done; the next goal of its chain takes its place.</summary>
    public void OnNextQuestClick(int index, bool ignoreIncomplete)
    {
        if (Game.Instance.CurrentLevel?.Data is not { } level || GoalManager.StarGoals.ElementAtOrDefault(index) is not { } goal) return;

        if (!goal.Complete)
        {
            if (!ignoreIncomplete) Goals.Alive()?.UpdateGoalBtnsState(index, goal);
            return;
        }
        goal.DropReward();
        AudioPlayer.PlaySound("SFX_ShortCelebration_1");
        level.TryUpdateActiveGoalSetIfChainsExist();
        GoalManager.Instance.RefreshActiveGoals();
        Goals.Alive()?.SetGoals(GoalManager.StarGoals);
    }

    // What the player wants to know of them.

    /// <summary>An index that no goal has is left alone, and at home also one that is done: its star is taken by a tap.</summary>
    public void ToggleGoalInfoPanel(int index)
    {
        if (GoalManager.StarGoals.ElementAtOrDefault(index) is not { } goal || goal.Complete && Game.InAHomeArea) return;

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_HomeTask, success: panel => { if (panel.Alive() is UIPanelGoalInfo info) info.SetGoalInfoPanelTextAndState(index); });
    }

    public void ShowChainGoalInfo(ChainGoal task) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_HomeTask, success: panel => { if (panel.Alive() is UIPanelGoalInfo info) info.SetChainGoalInfo(task); });

    /// <summary>Pays gems for the goal whose panel is open. False when it cannot be had for gems, or when there are too few.</summary>
    public bool SkipQuest()
    {
        return GoalManager.StarGoals.ElementAtOrDefault(CommonUISystem.Instance.m_activeGoalInfoPanel) is { Complete: false, CanPayToSkip: true } goal
            && Trade.Pay(CurrencyID.Premium, goal.PriceToSkip, GemSpendTo.SkipMapGoal, () => goal.Skip());
    }

    public void HideGoalInfoPanel() => CommonUISystem.Instance.m_activeGoalInfoPanel = CommonUISystem.k_NO_ACTIVE_GOAL_PANEL;
}
