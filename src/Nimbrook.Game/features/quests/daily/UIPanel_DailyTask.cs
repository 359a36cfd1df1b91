namespace Nimbrook;

/// <summary>The tasks of the day on the board behind "Today", with the chests for whoever does them all.</summary>
public sealed class UIPanel_DailyTask : BoardNotes
{
    public UI_DailyTask_Item note = null!;              // the others are copies
    public Node whole = null!;                          // chests and their shelf, once there are tasks
    public UI_DailyTask_Chest[] chests = [];
    public Slider untilChest = null!;
    public Label todayProgress = null!;

    List<DailyTask>? shown;

    public UIPanel_Today Board => Node.Above<UIPanel_Today>()!;

    public override bool HaveChanged => shown != DailyTaskSystem.Instance.DailyTasks;

    protected override void OnShown() => DailyTaskSystem.Instance.GiveWayToGoals();

    /// <summary>What can be taken comes first, what was taken last.</summary>
    public override IEnumerable<Node> HangOn(Node board)
    {
        shown = DailyTaskSystem.Instance.DailyTasks;
        whole.IsOn = DailyTaskSystem.IsOpen && shown.Count > 0;
        if (!whole.IsOn) return [];

        UpdateChestStats();
        return shown.OrderBy(static task => task.Receive).ThenByDescending(static task => task.Complete).ThenBy(static task => task.Data.TaskID).Select(task =>
        {
            var one = note.Node.Copy(board);
            one.Get<UI_DailyTask_Item>()!.SetItemInfo(task, this);
            return one;
        });
    }

    /// <summary>Something of it was taken.</summary>
    public void Refresh()
    {
        UpdateChestStats();
        Board.SayWhatWaits();
    }

    void UpdateChestStats()
    {
        for (int i = 0; i < chests.Length; i++) chests[i].SetInfo(i, this);
        todayProgress.Text = LanguageManager.GetText(DailyTaskSystem.ChestTakenToday ? "DailyTask/NextChest" : "DailyTask/Chest").With(DailyTaskSystem.Instance.TodayTasksProgress);
        untilChest.Value = DailyTaskSystem.Instance.HowManyTasksFinishedToday / Math.Max(1f, shown!.Count);
    }

    public void Event_HelpClicked() =>
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("UI/DailyTask/InfoTitle"), LanguageManager.GetText("UI/Tutorial/DailyTask_2"), picture: "icon_quest"), UILayer.Tip);
}
