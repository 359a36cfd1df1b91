namespace Nimbrook;

/// <summary>
/// The goals of the place at the edge of the screen, one below the other. In the camp and on the Far Shore they and its running tasks are one deck: in front is
/// the card to which something happened last. One that is being announced in the middle of the screen has its place here already, but is not
/// seen there before it lands.
/// </summary>
public sealed partial class UI_GoalContainer : Component
{
    const float SecondsBetweenLooks = 0.5f;             // at what lies on the board, and at who still announces something
    const float WidthOfCell = 300, HeightOfCell = 96, MostSeen = 4.5f;     // cells; the rest is scrolled to
    const float SecondsGolden = 1.1f;                   // a card that is done, before its gift flies to the land

    static readonly Vector2 cardOfCamp = new(470, 132);

    public Node _cellPrefab = null!, _campCellPrefab = null!, deck = null!;
    public Grid _goalCellGrid = null!;
    public ScrollView _scrollView = null!;
    public Component_Vexa_GoalProgressPopup _com_goalProgressPopup = null!;

    readonly List<UI_GoalCell> _goalCells = [];         // as the goals of the place
    readonly Dictionary<string, UI_GoalCell> _chainGoalCellsDict = [];
    readonly HashSet<object> announced = [];            // goals and tasks

    float _timer;
    bool wereHidden, isDeck;
    UI_GoalCell? front;

    protected override void OnCreated()
    {
        _cellPrefab.IsOn = _campCellPrefab.IsOn = false;
        ChainGoalManager.Instance.Changed += ShowTasks;
        ChainGoalManager.Instance.Completed += Celebrate;
        ChainGoalManager.Instance.Progressed += ActivateChainGoalProgressed;
    }

    protected override void OnDestroyed()
    {
        ChainGoalManager.Instance.Changed -= ShowTasks;
        ChainGoalManager.Instance.Completed -= Celebrate;
        ChainGoalManager.Instance.Progressed -= ActivateChainGoalProgressed;
    }

    protected override void OnFrame()
    {
        if ((_timer -= Time.Delta) > 0) return;

        _timer = SecondsBetweenLooks;
        if (wereHidden != GoalManager.AreHidden) SetGoals(GoalManager.StarGoals);
        CelebrateWhatIsDone();
        foreach (var cell in _goalCells)
            if (cell.Node.IsOn) cell.LookAtParts();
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
        if (isDeck != HasDeck) BeginAnew();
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

    public static bool HasDeck => Game.InHomeCampArea || Game.InDemonIsland;

    /// <summary>Cards of a deck are larger and say what to do.</summary>
    void BeginAnew()
    {
        isDeck = HasDeck;
        foreach (var cell in _goalCells.Concat(_chainGoalCellsDict.Values)) cell.Node.Destroy();
        _goalCells.Clear();
        _chainGoalCellsDict.Clear();
        front = null;
    }

    void ShowTasks()
    {
        var running = ChainGoalManager.Instance.Shown.ToList();
        foreach (string id in _chainGoalCellsDict.Keys.Where(id => !_chainGoalCellsDict[id].IsGolden && !running.Exists(task => task.GoalId == id)).ToArray())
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
        var cell = (isDeck ? _campCellPrefab : _cellPrefab).Copy(_goalCellGrid.Node).Get<UI_GoalCell>()!;
        cell.Node.IsOn = true;
        return cell;
    }

    /// <summary>The window is as high as its cells, so that the land beside them can be touched.</summary>
    void Fit()
    {
        if (isDeck) { ShowFront(); return; }

        deck.IsOn = false;
        int cells = _goalCells.Count(static cell => cell.Node.IsOn) + _chainGoalCellsDict.Count;
        var window = _scrollView.Node.Get<Panel>()!;
        window.Size = new(WidthOfCell, Math.Min(cells, MostSeen) * HeightOfCell);
        _goalCellGrid.Arrange();
    }

    IEnumerable<UI_GoalCell> Deck => _goalCells.Where(static cell => cell.Node.IsOn).Concat(_chainGoalCellsDict.Values);

    /// <summary>A golden card first, then one that can be taken, then the one that came on last, and for whoever has just come the one that asks for something new, unless it waits for gems.</summary>
    void ShowFront()
    {
        var before = front.Alive();
        front = Deck.OrderByDescending(static cell => cell.IsGolden)
            .ThenByDescending(static cell => cell.Goal is { Complete: true })
            .ThenByDescending(cell => cell == before)
            .ThenByDescending(static cell => cell.Goal is { IsFind: true, Errand: null } find && Wishes.HasGemsFor(find))
            .FirstOrDefault();
        foreach (var cell in Deck) cell.card.Node.IsOn = cell == front;
        if (front.Alive() is { } shown)
        {
            shown.Node.Index = 0;
            if (shown != before) shown.SlideIn();
        }
        deck.IsOn = Deck.Skip(1).Any();
        _scrollView.Node.Get<Panel>()!.Size = cardOfCamp;
        _goalCellGrid.Arrange();
    }

    /// <summary>Also what an earlier visit has left.</summary>
    void CelebrateWhatIsDone()
    {
        foreach (var cell in _goalCells)
            if (cell is { IsGolden: false, Goal: { } goal } && cell.Node.IsOn && InLevel_UIEventHandler.IsWaitingForPlayer(goal)) Celebrate(goal);
    }

    void Celebrate(Goal goal) => Celebrate(goal, goal.GetNormalRewardPrefab(), () =>
    {
        if (InLevel_UIEventHandler.Exists && InLevel_UIEventHandler.IsWaitingForPlayer(goal)) InLevel_UIEventHandler.Instance.OnNextQuestClick(goal.UIIndex, ignoreIncomplete: true);
    });

    void Celebrate(ChainGoal task) => Celebrate(task, task.RewardList is [var first, ..] ? first.goodsName : "", ChainGoalManager.Instance.TryClaimReward);

    /// <summary>The card turns golden, and its gift flies to the land. Nothing waits for the player.</summary>
    void Celebrate(object goal, string gift, Action taken)
    {
        if (CellOf(goal) is not { } cell) { taken(); return; }

        cell.TurnGolden();
        Fit();
        AudioPlayer.PlaySound("SFX_ShortCelebration_1");
        DelayInvoke.DelayDo(() =>
        {
            if (cell && gift != "" && UIPanel_MainPanel.Current is { } screen) GoalFlight.Start(gift, cell._icon_Star, GoalFlight.SizeInList, screen.Node, 1, 0, End);
            else End();
        }, SecondsGolden);

        void End()
        {
            if (cell) cell.IsGolden = false;
            taken();
            UIPanel_MainPanel.Current.Alive()?.RefreshProfile(playFeedback: true);
            if (this) ShowTasks();
        }
    }

    public UI_GoalCell? CellOf(object goal) => _chainGoalCellsDict.Values
        .Concat(_goalCells)
        .FirstOrDefault(cell => cell.Node.IsOn && (cell.Goal == goal || goal is ChainGoal task && _chainGoalCellsDict.GetValueOrDefault(task.GoalId) == cell));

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

            if (isDeck) ShowFront();
            else cell.card.Node.IsOn = true;
            if (!cell.card.Node.IsOn) continue;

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
        ComeToFront(cell);
        ShowProgress(cell, goal.CountLabelText, goal.Complete);
        if (goal.Complete) MoveScrollViewToTop();
    }

    void ActivateChainGoalProgressed(ChainGoal task)
    {
        if (CellOf(task) is not { } cell) return;

        cell.UpdateInfo(task);
        ComeToFront(cell);
        ShowProgress(cell, $"{task.TimesDoneSoFar} / {task.TimesToComplete}", isComplete: false);
    }

    void ComeToFront(UI_GoalCell cell)
    {
        if (!isDeck || front == cell || front is { IsGolden: true }) return;

        front = cell;
        ShowFront();
        cell.SlideIn();
    }

    void ShowProgress(UI_GoalCell cell, string count, bool isComplete)
    {
        if (Game.Instance.CurrentLevel is { m_state: LevelStateID.Complete }) return;

        if (!isComplete) cell.CreateProgressEffect();
        Tween.PunchScale(cell.Node, new(0.08f, 0.08f, 0), 0.4f);
        if (isComplete) _com_goalProgressPopup.HideNow();
        else if (!isDeck) _com_goalProgressPopup.Show(cell.Node, count, isComplete: false);     // the card in front and the golden one say it themselves
        AudioPlayer.PlaySound("SFX_QuestProgressed");
    }

    /// <summary>At the goals that can still be reached.</summary>
    public void PointAtOpen()
    {
        foreach (var cell in _goalCells)
            if (cell is { Goal: { Complete: false, CanStillBeDone: true }, Node.IsOn: true }) cell.Pulse();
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
