namespace Nimbrook;

/// <summary>The goals of the place at the edge of the screen, one below the other.</summary>
public sealed partial class UI_GoalContainer : Component
{
    const int Slots = 3;
    const float SecondsBetweenLooks = 0.5f;             // at what lies on the board

    public Node _cellPrefab = null!;
    public Grid _goalCellGrid = null!;

    readonly List<UI_GoalCell> cells = [];

    float untilLook;

    protected override void OnCreated() => Init();

    protected override void OnFrame()
    {
        if ((untilLook -= Time.Delta) > 0 || !Game.InALevelArea) return;

        untilLook = SecondsBetweenLooks;
        var goals = GoalManager.StarGoals;
        for (int slot = 0; slot < cells.Count && slot < goals.Count; slot++) cells[slot].ShowChances(goals[slot]);
    }

    public void Init()
    {
        if (cells.Count > 0) return;

        _cellPrefab.IsOn = false;
        for (int slot = 0; slot < Slots; slot++)
        {
            var cell = _cellPrefab.Copy(_goalCellGrid.Node).GetOrAdd<UI_GoalCell>();
            cell.InitInfo(slot);
            cells.Add(cell);
        }
    }

    UI_GoalCell? Cell(int slot)
    {
        Init();
        return slot >= 0 && slot < cells.Count ? cells[slot] : null;
    }

    /// <summary>One cell for each goal of the place; the others are hidden.</summary>
    public void SetGoals(List<Goal> goals)
    {
        Init();
        for (int slot = 0; slot < cells.Count; slot++)
        {
            cells[slot].HideGoalProgress();
            cells[slot].Node.IsOn = slot < goals.Count;
            if (slot < goals.Count) cells[slot].UpdateInfo(goals[slot]);
        }
        _goalCellGrid.Arrange();
    }

    public void UpdateGoalBtnsState(int goalIdx, Goal goal) => Cell(goalIdx).Alive()?.UpdateInfo(goal);

    /// <summary>Says how far the goal is, if it is still the one in its place.</summary>
    public void ActivateGoalProgressed(int goalIdx, Goal goal)
    {
        if (Cell(goalIdx) is not { } cell || GoalManager.StarGoals.ElementAtOrDefault(goalIdx) != goal) return;

        cell.UpdateInfo(goal);
        cell.ShowGoalProgress(goal);
        AudioPlayer.PlaySound("SFX_QuestProgressed");
    }

    /// <summary>Below 0: all of them.</summary>
    public void ShowGoalBtn(int goalIdx) => Show(goalIdx, true);
    public void HideGoalBtn(int goalIdx) => Show(goalIdx, false);

    void Show(int goalIdx, bool isOn)
    {
        var shown = goalIdx < 0 ? _goalCellGrid.Node : Cell(goalIdx).Alive()?.Node;
        if (shown.Alive() is { } node) node.IsOn = isOn;
        _goalCellGrid.Arrange();
    }
}
