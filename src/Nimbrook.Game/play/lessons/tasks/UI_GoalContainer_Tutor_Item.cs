namespace Nimbrook;

/// <summary>One task: what it is about, how far it is and what it brings. A tap tells what to do.</summary>
public sealed class UI_GoalContainer_Tutor_Item : Component
{
    public Component_Vexa_DrawnObjectIcon GoalButtons_GoalObj = null!;
    public Node GoalButtons_GoalContainer = null!, GoalButtons_Full = null!, GoalStarNewLabels = null!;
    public Label GoalButtons_GoalCount = null!;
    public UI_TaskReward reward = null!;

    public Goal Goal { get; private set; } = null!;

    public void SetItemInfo(Goal goal)
    {
        Goal = goal;
        GoalButtons_GoalObj.Show(goal.IconPrefabName);
        reward.Show(goal);
        GoalStarNewLabels.IsOn = !goal.EverViewed;
        UpdateItemInfo(false);
    }

    /// <param name="show">The task has come on just now.</param>
    public void UpdateItemInfo(bool show)
    {
        GoalButtons_GoalCount.Text = Goal.CountLabelText;
        GoalButtons_Full.IsOn = Goal.Complete;
        GoalButtons_GoalContainer.IsOn = !Goal.Complete;
        if (!show) return;

        Tween.PunchScale(Node, new(0.08f, 0.08f, 0), 0.4f);
        Globals.CreateParticlesOverUI(PrefabDB.kPrefabName_Particles_GoalProgressUI, GoalButtons_GoalObj.Node.Get<Widget>()!, GoalButtons_GoalObj.Node).Forget();
        if (!Goal.Complete) AudioPlayer.PlaySound("SFX_QuestProgressed");
    }

    public void Goal_InfoPanelToggle()
    {
        if (UI_TutorManager.Instance.IsTutoring()) return;

        Goal.EverViewed = true;
        GoalStarNewLabels.IsOn = false;
        if (Goal.Complete) NewTutorTaskSystem.Instance.ShowTaskCompleted(Goal);
        else UIManager.Instance.OpenUIPanel(Consts.UIPanel_HomeTask, success: panel => (panel as UIPanelGoalInfo).Alive()?.SetGoalInfoPanelTextAndState_Tutor(Goal));
    }
}
