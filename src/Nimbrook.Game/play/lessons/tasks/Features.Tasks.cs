namespace Nimbrook;

public static partial class Features
{
    static Feature Tasks() => new()
    {
        Tables = [new("tasks of new players", NewTutorTaskSystem.Instance.Init)],
        Records = [new("tasks of new players", NewTutorTaskSystem.Instance.CheckAnyIncompleteTask)],
        PlaceReady = NewTutorTaskSystem.Instance.ShowInPlace,
        Merged = NewTutorTaskSystem.Instance.SeeMerge,
        LeavePlace = static () => UI_TutorManager.Instance.CloseProfileTaskTip(),
        Gallery =
        [
            new("UIPanel_NewTask_Tutorial", static () => UIManager.Show(new UIPanel_NewTask_Tutorial.UIPanelData_NewTask_Tutorial([Task("UpgradeDragonPower_01")]))),
            new("UIPanel_NewTask_Complete_Tutorial", static () => UIManager.Show(new UIPanel_NewTask_Complete_Tutorial.UIPanelData_NewTask_Complete_Tutorial(Task("ClickNest")))),
        ],
    };

    static Goal Task(string name) => NewTutorTaskSystem.Instance.GetTaskDataByTaskName(name)!.ToGoal();
}
