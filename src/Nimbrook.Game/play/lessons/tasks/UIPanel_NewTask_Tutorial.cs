namespace Nimbrook;

/// <summary>
/// Tells of new tasks. When it goes, by its button or otherwise, their pictures fly to the list beside the camp.
/// </summary>
public sealed class UIPanel_NewTask_Tutorial : PopupUIBase, IModalDialog
{
    const float FlySeconds = 0.7f, SecondsBetweenFlights = 0.2f;
    const float HeightOfFlight = 260, SizeAtArrival = 0.62f;

    public sealed class UIPanelData_NewTask_Tutorial(IReadOnlyList<Goal> goals) : ModalDialogDefinition(Consts.UIPanel_NewTask_Tutorial)
    {
        public readonly IReadOnlyList<Goal> goals = goals;
    }

    public Label Title = null!;
    public Grid Grid = null!;
    public Widget window = null!;
    public List<UI_NewTask_Item> task = [];
    public Component_Vexa_DrawnObjectIcon wick = null!, brookling = null!;

    bool closingUI;

    public override void InitPanel() => InitAsPopup();

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var goals = ((UIPanelData_NewTask_Tutorial)definition).goals;
        Title.Text = LanguageManager.GetText(goals.Count == 1 ? "UI/NewTask/Title_NewTask" : "Tut/Header/Tip_HomeLevelGoal_1");
        for (int slot = 0; slot < task.Count; slot++) task[slot].Show(goals.ElementAtOrDefault(slot));
        window.Size += new Vector2(0, Grid.Cell.Y * (Math.Min(goals.Count, task.Count) - 1));
        Grid.Arrange();
    }

    public override void OnShowBegin()
    {
        wick.Show("Speaker_Wick");
        brookling.Show(Consts.ElfPath_Dragon_Crimson_1);
        AudioPlayer.PlaySound("popup_new_level");
        UIPanel_MainPanel.Current?.HideMainPanelAnimation();
    }

    public void Event_OnConfirm() => ClickCloseBtnEvent();

    /// <summary>Another panel may also take its place, or the player leaves.</summary>
    public override void OnHideBegin()
    {
        if (closingUI) return;

        closingUI = true;
        AudioPlayer.PlaySound("Lootball_Reward_UIget");
        UIPanel_MainPanel.Current?.ShowMainPanelAnimation();
        if (UIPanel_MainPanel.Current?.GoalContainer_Tutor.Alive() is { } list)
        {
            list.CheckStatus();
            int number = 0;
            foreach (var line in task)
                if (line.Goal is { } goal) FlyToList(line, goal, list, number++);
        }
        if (UIManager.Instance.GetAllShowingUI().Contains(this)) UIManager.Instance.CloseAssignUI(this);    // another panel has only hidden it
    }

    static void FlyToList(UI_NewTask_Item line, Goal goal, UI_GoalContainer_Tutor list, int number)
    {
        var icon = new Node("NewTask", UIManager.GetUIParent(UILayer.MostTop));
        icon.Add<Widget>().Size = line.taskIcon.Node.Get<Widget>()!.Size;
        icon.WorldPosition = line.taskIcon.Node.WorldPosition;
        icon.Add<Component_Vexa_DrawnObjectIcon>().Show(goal.IconPrefabName);

        float delay = number * SecondsBetweenFlights;
        var (from, to) = (icon.Position, icon.Parent!.FromWorld(list.NextPlace(number)));
        Tween.Scale(icon, new(SizeAtArrival, SizeAtArrival, 1), FlySeconds).After(delay).With(Ease.InSine);
        Tween.Along(icon, [from, (from + to) / 2 + new Vector3(0, HeightOfFlight, 0), to], FlySeconds).After(delay).With(Ease.InSine).Then(() =>
        {
            AudioPlayer.PlaySound("LevelStar");
            icon.Destroy();
            if (list) list.ShowGoalBtn(goal);
        });
    }
}
