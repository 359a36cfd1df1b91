using Nimbrook;

namespace MyGame.Task;

/// <summary>New tasks for some days, a tab for each of them, and the steps to which they lead.</summary>
public abstract class TaskDaysPanel : PopupUIBase
{
    const int LeastStars = 3, MostStars = 10;
    const float StarSeconds = 0.5f, SecondsBetweenStars = 0.05f;

    public Node _tabGrid = null!, _taskItemGrid = null!, _progressGrid = null!, _goAnimRoot = null!, _goAnimPrefab = null!, _goAnimEndPos = null!, shipPlace = null!;
    public UI_SubTab _tabPrefab = null!;
    public UI_SDT_TaskItem _taskItemPrefab = null!;
    public UI_SDT_RewardItem _rewardItemPrefab = null!;
    [MayBeEmpty] public UI_SDT_RewardItem _finalRewardItem = null!;         // for the last step, where it stands apart
    public Label _timeCount = null!, _labelCurScore = null!;
    public Slider _mainScoreSlider = null!;

    /// <summary>The pictures of what is taken now.</summary>
    internal UICommonIconItem[] GivesFrom = [];

    readonly List<UI_SubTab> _tabs = [];
    readonly List<UI_SDT_TaskItem> _taskItems = [];
    readonly List<UI_SDT_RewardItem> _rewardItems = [];

    int _curSelectTab, shownDay, shownSecond = -1;

    protected internal abstract TaskDays Manager { get; }

    public override void InitPanel()
    {
        InitAsPopup();
        ShipSetting = new() { homeShipPos = shipPlace, closeToCollectToShipImmediately = false };
        for (int day = 1; day <= Manager.Days; day++) _tabs.Add(_tabPrefab.Node.Copy(_tabGrid).Get<UI_SubTab>()!);
        foreach (var step in Manager.Task_GetProgressData)
        {
            bool standsApart = _finalRewardItem && step == Manager.Task_GetProgressData[^1];
            _rewardItems.Add(standsApart ? _finalRewardItem : _rewardItemPrefab.Node.Copy(_progressGrid).Get<UI_SDT_RewardItem>()!);
            _rewardItems[^1].SetInfo(step, this);
        }
    }

    public override void OnRefresh() => shownDay = 0;

    /// <summary>The next day begins while one looks, or the last one ends.</summary>
    protected override void OnFrame()
    {
        var left = Manager.Task_GetEndTime - TimeC.Cn.Now;
        if ((int)left.TotalSeconds == shownSecond && shownDay == Manager.Task_GetContinueDay) return;

        shownSecond = (int)left.TotalSeconds;
        _timeCount.Text = LanguageManager.GetText("FirstWeek/EndsIn").With(UIGlobal.GetFormatTime(left));
        if (shownDay != Manager.Task_GetContinueDay) ShowDays();
        if (left <= TimeSpan.Zero && isShowUI) ClickCloseBtnEvent();
    }

    /// <summary>In front is today, or an earlier day on which something waits.</summary>
    void ShowDays()
    {
        shownDay = Manager.Task_GetContinueDay;
        for (int i = 0; i < _tabs.Count; i++)
        {
            _tabs[i].Node.IsOn = true;
            _tabs[i].SetInfo(i + 1, LanguageManager.GetText("UI/DayCount").With(i + 1), isLock: i + 1 > shownDay, Select);
        }
        int today = Math.Clamp(shownDay, 1, Manager.Days), waiting = Enumerable.Range(1, today).FirstOrDefault(Manager.Task_GetDayPipState);
        Select(waiting > 0 ? waiting : today);
    }

    /// <summary>Those still locked can be looked at.</summary>
    void Select(int day)
    {
        _curSelectTab = day;
        foreach (var item in _taskItems) item.Node.Destroy();
        _taskItems.Clear();
        foreach (var task in Manager.Task_GetTaskByDay(day).OrderBy(static task => task.SortPriority))
        {
            _taskItems.Add(_taskItemPrefab.Node.Copy(_taskItemGrid).Get<UI_SDT_TaskItem>()!);
            _taskItems[^1].SetInfo(task, this);
        }
        RefreshState();
    }

    /// <summary>What can be taken first, what was taken last.</summary>
    internal void SortTasks()
    {
        foreach (var item in _taskItems.OrderBy(static item => item.task.SortPriority)) item.Node.Index = _taskItemGrid.Children.Count - 1;
    }

    internal void RefreshState()
    {
        for (int i = 0; i < _tabs.Count; i++)
        {
            _tabs[i].SetState(i + 1 == _curSelectTab);
            _tabs[i].SetPip(Manager.Task_GetDayPipState(i + 1));
        }
        foreach (var item in _taskItems) item.Refresh();
        foreach (var item in _rewardItems) item.Refresh();
        _labelCurScore.Text = $"{Manager.Task_GetCurScore}";
        _mainScoreSlider.Value = ShareOf(Manager.Task_GetCurScore, Manager.Task_GetProgressData);
    }

    /// <summary>The steps stand equally far apart, each in the middle of its part.</summary>
    internal static float ShareOf(int score, IReadOnlyList<CommonProgressData> steps)
    {
        int reached = steps.Count(step => step.ProgressScore <= score);
        if (reached == steps.Count) return 1;

        int from = reached == 0 ? 0 : steps[reached - 1].ProgressScore;
        float way = (score - from) / (float)Math.Max(1, steps[reached].ProgressScore - from);
        return (reached == 0 ? way / 2 : reached - 0.5f + way) / steps.Count;
    }

    /// <summary>Small stars tell where the points go.</summary>
    internal void FlyScore(Vector3 from, int score)
    {
        for (int i = 0; i < Math.Clamp(score / 2, LeastStars, MostStars); i++)
        {
            var star = _goAnimPrefab.Copy(_goAnimRoot);
            (star.IsOn, star.WorldPosition, star.Scale) = (true, from, new(0.5f, 0.5f, 1));
            Tween.Scale(star, Vector3.One, StarSeconds).After(i * SecondsBetweenStars);
            Tween.Move(star, _goAnimEndPos.WorldPosition, StarSeconds, world: true).With(Ease.InQuad).After(i * SecondsBetweenStars).Then(star.DestroyNow);
        }
    }

    public override Vector3[]? GetRewardItemsPos() => GivesFrom.Length == 0 ? null : [.. GivesFrom.Select(static item => item.Node.WorldPosition)];
}
