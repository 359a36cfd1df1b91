namespace Nimbrook;

/// <summary>The tasks of a new player beside his camp, one below the other.</summary>
public sealed class UI_GoalContainer_Tutor : Component
{
    const float HeightOfGoal = 132;                     // the camp's own card is above them
    const float HeightOfCard = 200, RoomSeconds = 0.3f; // of a task that is done
    const string Moving = "room";

    public UI_GoalContainer_Tutor_Item cloneItem = null!;
    public Grid UiGrid = null!;

    readonly List<UI_GoalContainer_Tutor_Item> GoalButtons_Group = [];

    /// <summary>How many there are, or soon will be. 0 once all are done for good.</summary>
    public int Count => IsWanted ? Math.Max(1, GoalButtons_Group.Count) : 0;

    static bool IsWanted => Game.InAHomeArea && !NewTutorTaskSystem.Instance.IsFinished(true);

    protected override void OnCreated() => cloneItem.Node.IsOn = false;

    /// <summary>At home, until all tasks are done for good.</summary>
    public void CheckStatus()
    {
        Node.IsOn = IsWanted;
        MoveTo(0);
        foreach (var item in GoalButtons_Group) item.UpdateItemInfo(false);
    }

    /// <summary>Exactly these.</summary>
    public void ShowAll(IEnumerable<Goal> tasks)
    {
        ClearAllGoalBtn();
        CheckStatus();
        foreach (var task in tasks) ShowGoalBtn(task);
    }

    /// <summary>One that asks for the same as another waits until that has gone.</summary>
    public void ShowGoalBtn(Goal goal)
    {
        if (HasAlike(goal)) return;

        var item = cloneItem.Node.Copy(UiGrid.Node).Get<UI_GoalContainer_Tutor_Item>()!;
        GoalButtons_Group.Add(item);
        item.Node.IsOn = true;
        item.SetItemInfo(goal);
        UiGrid.Arrange();
    }

    /// <summary>It takes its place with a small bounce.</summary>
    public void ShowNewGoal(Goal goal)
    {
        if (HasAlike(goal)) return;

        CheckStatus();
        ShowGoalBtn(goal);
        if (ItemOf(goal) is not { } item) return;

        GameActionManager.Run(item.Node, "grow");
        AudioPlayer.PlaySound("Lootball_Reward_UIget");
    }

    bool HasAlike(Goal goal) => GoalManager.AskFor(goal.GoalType, goal.PrefabName, goal.TargetCategory)
        || GoalButtons_Group.Exists(item => item.Goal.GoalType == goal.GoalType
            && item.Goal.PrefabName == goal.PrefabName
            && item.Goal.TargetCategory == goal.TargetCategory);

    public void RemoveGoalBtn(Goal goal)
    {
        if (ItemOf(goal) is not { } item) return;

        GoalButtons_Group.Remove(item);
        item.Node.DestroyNow();
        UiGrid.Arrange();
    }

    /// <summary>The card of this task comes in above the others.</summary>
    public void MakeRoom(Goal done)
    {
        RemoveGoalBtn(done);
        MoveTo(-HeightOfCard);
    }

    public void CloseRoom() => MoveTo(0);

    void MoveTo(float y)
    {
        Tween.Stop(UiGrid.Node, Moving);
        Tween.Move(UiGrid.Node, new(0, GoalManager.StarGoals.Count > 0 ? y - HeightOfGoal : y, 0), RoomSeconds).Named(Moving);
    }

    public bool IsCelebrating => GoalButtons_Group.Exists(static item => item.IsGolden);

    public void UpdateGoalInfo(Goal goal) => ItemOf(goal).Alive()?.UpdateItemInfo(true);

    public void ClearAllGoalBtn()
    {
        foreach (var item in GoalButtons_Group) item.Node.DestroyNow();
        GoalButtons_Group.Clear();
    }

    /// <summary>Where the next task will stand, in the interface.</summary>
    public Vector3 NextPlace(int further) => UiGrid.Node.ToWorld(new(UiGrid.Cell.X / 2, -UiGrid.Cell.Y * (GoalButtons_Group.Count + further + 0.5f), 0));

    public UI_GoalContainer_Tutor_Item? ItemOf(Goal goal) => GoalButtons_Group.Find(item => item.Goal == goal);
}
