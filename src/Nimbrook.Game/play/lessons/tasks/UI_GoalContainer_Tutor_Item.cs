namespace Nimbrook;

/// <summary>One task: what it is about, how far it is and what it brings. A tap tells what to do.</summary>
public sealed class UI_GoalContainer_Tutor_Item : Component
{
    const string LastOfThree = "CompleteLevel_02";      // its words name one islet, its count is of all on the way there

    public Component_Vexa_DrawnObjectIcon GoalButtons_GoalObj = null!;
    public Image card = null!;
    public Node GoalStarNewLabels = null!;
    public Label GoalButtons_GoalCount = null!, words = null!;
    public UI_TaskReward reward = null!;

    public Goal Goal { get; private set; } = null!;

    /// <summary>It is done, and its reward has not left yet.</summary>
    public bool IsGolden { get; private set; }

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
        words.Text = Goal.Text;
        GoalButtons_GoalCount.Text = Goal.Complete ? LanguageManager.GetText("Menu/Done") : Goal.LocalID == LastOfThree ? "" : Goal.CountLabelText;
        if (!show) return;

        Tween.PunchScale(Node, new(0.08f, 0.08f, 0), 0.4f);
        Globals.CreateParticlesOverUI(PrefabDB.kPrefabName_Particles_GoalProgressUI, GoalButtons_GoalObj.Node.Get<Widget>()!, GoalButtons_GoalObj.Node).Forget();
        if (!Goal.Complete) AudioPlayer.PlaySound("SFX_QuestProgressed");
    }

    /// <summary>Like those of the camp.</summary>
    public void TurnGolden()
    {
        IsGolden = true;
        GoalStarNewLabels.IsOn = false;
        card.PictureName = "card_gold";
        Tween.PunchScale(card.Node, new(0.12f, 0.12f, 0), 0.5f);
        Globals.CreateParticlesOverUI(PrefabDB.kPrefabName_Particles_GoalCompleteUI, reward.Node.Get<Widget>()!, reward.Node).Forget();
        AudioPlayer.PlaySound("SFX_ShortCelebration_1");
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
