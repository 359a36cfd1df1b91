using System.Globalization;

namespace Nimbrook;

// The list in the store: "ElfHarvest,2;CompleteLevel,0".
public sealed partial class NewTutorTaskSystem
{
    /// <summary>What was stored, in place of what is in memory. Names that are no longer known are left out.</summary>
    public void CheckAnyIncompleteTask()
    {
        activeTasks.Clear();
        if (IsFinished(true)) return;

        foreach (string entry in LocalSaveManager.GetString(Consts.NTTS_LastTaskName, "").Split(';'))
        {
            string[] parts = entry.Split(',');
            if (GetTaskDataByTaskName(parts[0]) is not { } task) continue;

            int done = parts.Length > 1 && int.TryParse(parts[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
            if (Running(task.TaskName) is not { } goal) activeTasks.Add(goal = task.ToGoal());
            if (done > 0) goal.TimesDoneSoFar = Math.Min(done, goal.TimesToComplete);
            goal.Complete = goal.TimesDoneSoFar == goal.TimesToComplete;
        }
    }

    /// <summary>Drops them from memory. The store keeps them for the next start.</summary>
    public void Reload()
    {
        activeTasks.Clear();
        CloseAllTaskTip();
    }

    /// <summary>Stored with the place, as soon as it can be saved.</summary>
    void Keep()
    {
        KeepLater();
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: true);
    }

    /// <summary>Stored with the place when that is saved for what was done there.</summary>
    void KeepLater() =>
        LocalSaveManager.SetWithPlace(Consts.NTTS_LastTaskName, string.Join(';', activeTasks.Select(static goal => $"{goal.LocalID},{goal.TimesDoneSoFar}")));
}
