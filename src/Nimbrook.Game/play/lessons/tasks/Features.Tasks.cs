namespace Nimbrook;

public static partial class Features
{
    static Feature Tasks() => new()
    {
        Tables = [new("tasks of new players", NewTutorTaskSystem.Instance.Init)],
        Records = [new("tasks of new players", NewTutorTaskSystem.Instance.CheckAnyIncompleteTask)],
    };
}
