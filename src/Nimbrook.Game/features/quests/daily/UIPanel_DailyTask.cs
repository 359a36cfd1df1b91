namespace Nimbrook;

/// <summary>Today's tasks on the notice board, and the chests for whoever does them all.</summary>
public sealed class UIPanel_DailyTask : PopupUIBase
{
    public Node UiGrid = null!, shipPlace = null!;
    public UI_DailyTask_Item cloneItem = null!;
    public UI_DailyTask_Chest[] Chests = [];
    public Slider untilChest = null!;
    public Label TimeToUpdate = null!, todayProgress = null!;

    /// <summary>The picture of what is taken now.</summary>
    internal UICommonIconItem? GivesFrom;

    readonly List<UI_DailyTask_Item> DailyTaskItems = [];
    List<DailyTask>? shown;
    int shownSecond = -1;

    public static void Show() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_DailyTask);

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        ShipSetting = new() { homeShipPos = shipPlace, closeToCollectToShipImmediately = false };
        IsInit = true;
    }

    public override void OnRefresh() => shown = null;

    /// <summary>A new day brings other tasks while one looks.</summary>
    protected override void OnFrame()
    {
        if (shown != DailyTaskSystem.Instance.DailyTasks) ShowTasks();

        int second = Tools.GetCurrentDayRemainSeconds();
        if (second == shownSecond) return;

        shownSecond = second;
        TimeToUpdate.Text = LanguageManager.GetText("DailyTask/New").Replace("{0}", Tools.GetCurrentDayRemainString());
    }

    /// <summary>What can be taken comes first, what was taken last.</summary>
    void ShowTasks()
    {
        shown = DailyTaskSystem.Instance.DailyTasks;
        foreach (var item in DailyTaskItems) item.Node.Destroy();
        DailyTaskItems.Clear();
        foreach (var task in shown.OrderBy(static task => task.Receive).ThenByDescending(static task => task.Complete).ThenBy(static task => task.Data.TaskID))
        {
            DailyTaskItems.Add(cloneItem.Node.Copy(UiGrid).Get<UI_DailyTask_Item>()!);
            DailyTaskItems[^1].SetItemInfo(task, this);
        }
        UpdateChestStats();
    }

    public void UpdateChestStats()
    {
        for (int i = 0; i < Chests.Length; i++) Chests[i].SetInfo(i, this);
        todayProgress.Text = LanguageManager.GetText(DailyTaskSystem.ChestTakenToday ? "DailyTask/NextChest" : "DailyTask/Chest").Replace("{0}", DailyTaskSystem.Instance.TodayTasksProgress);
        untilChest.Value = DailyTaskSystem.Instance.HowManyTasksFinishedToday / Math.Max(1f, shown!.Count);
    }

    public override Vector3[]? GetRewardItemsPos() => GivesFrom ? [GivesFrom.Node.WorldPosition] : null;

    public void Event_HelpClicked() =>
        UIManager.ShowNewUI(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("UI/DailyTask/InfoTitle"), LanguageManager.GetText("UI/Tutorial/DailyTask_2")), UILayer.Tip);
}
