namespace Nimbrook;

/// <summary>
/// The goals of the place at the edge of the screen, one below the other, and in the camp its running tasks. One that is being announced in
/// the middle of the screen has its place here already, but is not seen there before it lands.
/// </summary>
public sealed partial class UI_GoalContainer : Component
{
    const float SecondsBetweenLooks = 0.5f;             // at what lies on the board, and at who still announces something
    const float HeightOfCell = 96, MostSeen = 4.5f;     // cells; the rest is scrolled to

    public Node _cellPrefab = null!;
    public Grid _goalCellGrid = null!;
    public ScrollView _scrollView = null!;
    public Component_Vexa_GoalProgressPopup _com_goalProgressPopup = null!;

    readonly List<UI_GoalCell> _goalCells = [];         // as the goals of the place
    readonly Dictionary<string, UI_GoalCell> _chainGoalCellsDict = [];
    readonly HashSet<object> announced = [];            // goals and tasks

    float _timer;
    bool wereHidden;

    protected override void OnCreated()
    {
        _cellPrefab.IsOn = false;
        ChainGoalManager.Instance.Changed += ShowTasks;
        ChainGoalManager.Instance.Progressed += ActivateChainGoalProgressed;
    }

    protected override void OnDestroyed()
    {
        ChainGoalManager.Instance.Changed -= ShowTasks;
        ChainGoalManager.Instance.Progressed -= ActivateChainGoalProgressed;
    }

    protected override void OnFrame()
    {
        if ((_timer -= Time.Delta) > 0) return;

        _timer = SecondsBetweenLooks;
        if (wereHidden != GoalManager.AreHidden) SetGoals(GoalManager.StarGoals);
        if (announced.Count > 0 && UIManager.Instance.GetPanelDequeueCount() == 0 && GoalFlight.Running == 0) Arrived(null);
        if (Game.InALevelArea)
            foreach (var cell in _goalCells)
                if (cell.Node.IsOn && cell.Goal is { } goal) cell.ShowChances(goal);
    }

    /// <summary>One cell for each goal of the place.</summary>
    public void SetGoals(List<Goal> goals)
    {
        wereHidden = GoalManager.AreHidden;
        _com_goalProgressPopup.HideNow();
        while (_goalCells.Count < goals.Count) _goalCells.Add(NewCell());
        for (int slot = 0; slot < _goalCells.Count; slot++)
        {
            _goalCells[slot].Node.IsOn = slot < goals.Count;
            if (slot >= goals.Count) continue;

            _goalCells[slot].UpdateInfo(goals[slot]);
            _goalCells[slot].card.Node.IsOn = !announced.Contains(goals[slot]);
        }
        ShowTasks();
    }

    void ShowTasks()
    {
        var running = Game.InHomeCampArea ? ChainGoalManager.Instance.Running : [];
        foreach (string id in _chainGoalCellsDict.Keys.Where(id => !running.Any(task => task.GoalId == id)).ToArray())
        {
            _chainGoalCellsDict[id].Node.Destroy();
            _chainGoalCellsDict.Remove(id);
        }
        foreach (var task in running)
        {
            if (!_chainGoalCellsDict.TryGetValue(task.GoalId, out var cell)) _chainGoalCellsDict[task.GoalId] = cell = NewCell();
            cell.UpdateInfo(task);
            cell.card.Node.IsOn = !announced.Contains(task);
        }
        Fit();
    }

    UI_GoalCell NewCell()
    {
        var cell = _cellPrefab.Copy(_goalCellGrid.Node).Get<UI_GoalCell>()!;
        cell.Node.IsOn = true;
        return cell;
    }

    /// <summary>The window is as high as its cells, so that the land beside them can be touched.</summary>
    void Fit()
    {
        int cells = _goalCells.Count(static cell => cell.Node.IsOn) + _chainGoalCellsDict.Count;
        var window = _scrollView.Node.Get<Panel>()!;
        window.Size = window.Size with { Y = Math.Min(cells, MostSeen) * HeightOfCell };
        _goalCellGrid.Arrange();
    }

    public UI_GoalCell? CellOf(object goal) => _chainGoalCellsDict.Values.Concat(_goalCells).FirstOrDefault(cell => cell.Node.IsOn && (cell.Goal == goal || goal is ChainGoal task && _chainGoalCellsDict.GetValueOrDefault(task.GoalId) == cell));

    /// <summary>It will come from the middle of the screen.</summary>
    public void Announce(object goal)
    {
        announced.Add(goal);
        if (CellOf(goal) is { } cell) cell.card.Node.IsOn = false;
    }

    /// <summary>It has landed; null: all have, however it went.</summary>
    public void Arrived(object? goal)
    {
        foreach (object landed in announced.Where(one => goal == null || one == goal).ToArray())
        {
            announced.Remove(landed);
            if (CellOf(landed) is not { } cell) continue;

            cell.card.Node.IsOn = true;
            Tween.PunchScale(cell.Node, new(0.08f, 0.08f, 0), 0.4f);
            cell.CreateProgressEffect();
        }
    }

    /// <summary>The player has looked at it.</summary>
    public void HideTip(object goal) => CellOf(goal).Alive()?.HideTip();

    public void UpdateGoalBtnsState(int goalIdx, Goal goal)
    {
        if (CellOf(goal) is { } cell) cell.UpdateInfo(goal);
    }

    /// <summary>Says how far the goal is, if it is still the one in its place.</summary>
    public void ActivateGoalProgressed(int goalIdx, Goal goal)
    {
        if (GoalManager.StarGoals.ElementAtOrDefault(goalIdx) != goal || CellOf(goal) is not { } cell) return;

        cell.UpdateInfo(goal);
        if (goal.Complete) cell.CreateCompleteEffect();
        ShowProgress(cell, goal.CountLabelText, goal.Complete);
        if (goal.Complete) MoveScrollViewToTop();
    }

    void ActivateChainGoalProgressed(ChainGoal task)
    {
        if (CellOf(task) is not { } cell) return;

        cell.UpdateInfo(task);
        ShowProgress(cell, $"{task.TimesDoneSoFar} / {task.TimesToComplete}", isComplete: false);
    }

    void ShowProgress(UI_GoalCell cell, string count, bool isComplete)
    {
        if (Game.Instance.CurrentLevel is { m_state: LevelStateID.Complete }) return;

        if (!isComplete) cell.CreateProgressEffect();
        Tween.PunchScale(cell.Node, new(0.08f, 0.08f, 0), 0.4f);
        _com_goalProgressPopup.Show(cell.Node, count, isComplete);
        AudioPlayer.PlaySound("SFX_QuestProgressed");
    }

    public void MoveScrollViewToTop() => _scrollView.GlideTo(Vector2.Zero);
    public void MoveScrollViewToBottom() => _scrollView.GlideTo(Vector2.One);

    /// <summary>Below 0: all of them.</summary>
    public void ShowGoalBtn(int goalIdx) => Show(goalIdx, true);
    public void HideGoalBtn(int goalIdx) => Show(goalIdx, false);

    void Show(int goalIdx, bool isOn)
    {
        if (goalIdx < 0) _scrollView.Node.IsOn = isOn;
        else if (goalIdx < _goalCells.Count) _goalCells[goalIdx].Node.IsOn = isOn;
        _com_goalProgressPopup.HideNow();
        Fit();
    }
}
