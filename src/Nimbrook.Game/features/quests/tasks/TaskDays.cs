using System.Globalization;
using CorvaneGames.Nimbrook.Goals;
using Nimbrook;

namespace MyGame.Task;

/// <summary>New tasks on each of some days. What they bring adds up to steps with gifts of their own. Whoever has such days says when they are, and stores what was done.</summary>
public abstract class TaskDays
{
    static readonly List<TaskDays> all = [];            // with their sheets

    protected readonly List<CommonTaskData> Tasks = [];

    public int Task_GetCurScore { get; protected set; }
    public int Task_GetProgressReceived { get; protected set; } = -1;
    public List<CommonProgressData> Task_GetProgressData { get; private set; } = [];

    /// <summary>How many days bring new tasks.</summary>
    public abstract int Days { get; }

    /// <summary>Today, from 1. It goes on when there are no new tasks any more.</summary>
    public abstract int Task_GetContinueDay { get; }

    public abstract DateTime Task_GetEndTime { get; }

    /// <summary>What the player does counts.</summary>
    protected abstract bool IsCounting { get; }

    protected abstract RewardFromType TaskReward { get; }

    /// <summary>The text with their name.</summary>
    protected abstract string Title { get; }

    /// <summary>Written with the place: each save has all that was counted until then.</summary>
    protected abstract void Keep();

    protected abstract void Track(string source, string taskId);

    /// <summary>The sheets, and what the player does. Once.</summary>
    protected void Load(string tasks, string steps)
    {
        Tasks.AddRange(new ExcelTextDatabase().InitByResources(tasks).Rows.ConvertAll(static row => new CommonTaskData(row)).FindAll(IsKnown));
        Task_GetProgressData = [.. new ExcelTextDatabase().InitByResources(steps).Rows.ConvertAll(static row => new CommonProgressData(row)).OrderBy(static step => step.ProgressId)];
        all.Add(this);
        GameTaskHandler.OnBaseAction += action => Count(action, static (task, _) => task.IsMatch(), 0, 1, false);
        GameTaskHandler.OnCountAction += (action, count, isTotal) => Count(action, static (task, _) => task.IsMatch(), 0, count, isTotal);
        GameTaskHandler.OnDefinitionAction += (action, kind) => Count(action, static (task, kind) => task.IsMatch(kind), kind, 1, false);
        GameTaskHandler.OnActivityAction += (action, activity, count, isTotal) => Count(action, static (task, activity) => task.IsMatch(activity), activity, count, isTotal);
    }

    /// <summary>Nobody is asked for what this version of the game does not have.</summary>
    static bool IsKnown(CommonTaskData task) =>
        task.TaskId != "" && (task.TargetActivity == TaskActivity.None || Features.All.SelectMany(static feature => feature.Jumps).Any(jump => jump.To == task.JumpPos));

    protected string TasksToSave() => string.Concat(Tasks.Select(static task => task.GetSaveData()));

    protected void ReadTasks(string text)
    {
        string[] saved = text.Split(';');
        foreach (var task in Tasks) task.ParseSaveData("0,n");
        for (int i = 0; i + 1 < saved.Length; i += 2) Tasks.Find(task => task.TaskId == saved[i])?.ParseSaveData(saved[i + 1]);
    }

    /// <summary>Of a saved list.</summary>
    protected static int Number(string[] parts, int place, int usual = 0) =>
        int.TryParse(parts.ElementAtOrDefault(place), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : usual;

    void Count<T>(GameActionTypeID action, Func<CommonTaskData, T, bool> isMeant, T what, int count, bool isTotal)
    {
        if (count <= 0 || action == GameActionTypeID.None || !IsCounting) return;

        int today = Task_GetContinueDay;
        bool hasCounted = false;
        foreach (var task in Tasks)
        {
            if (task.TaskType != action || task.Day > today && !task.IsAccumulate || !isMeant(task, what)) continue;

            task.SatisfyCount(count, isTotal);
            hasCounted = true;
        }
        if (hasCounted) Keep();
    }

    public IEnumerable<CommonTaskData> Task_GetTaskByDay(int day) => Tasks.Where(task => task.Day == day);
    public bool Task_GetDayPipState(int day) => Tasks.Exists(task => task.Day == day && task.IsWaiting);

    /// <summary>How much calls the player.</summary>
    public int Waiting => DoneUntilToday.Count() + Task_GetProgressData.Count(IsReached);

    /// <summary>Some tasks count before their day. Whoever has done one so early finds its gift on the page of that day, and is not called there.</summary>
    IEnumerable<CommonTaskData> DoneUntilToday
    {
        get
        {
            int today = Task_GetContinueDay;
            return Tasks.Where(task => task.Day <= today && task.IsWaiting);
        }
    }

    /// <summary>Some of these tasks want the same now.</summary>
    public static bool AnyAsksFor(GameActionTypeID deed, CategoryID category) => all.Exists(days => days.IsCounting && days.Tasks.Exists(task =>
        task.Day <= days.Task_GetContinueDay && task.IsUnComplete && task.TaskType == deed && task.TargetCategory == category));

    /// <summary>All that calls him.</summary>
    public void TakeAll()
    {
        foreach (var task in DoneUntilToday) Task_TryCompletedTask(task);
        Task_TryReceiveProgressReward();
    }

    public bool IsReached(CommonProgressData step) => step.ProgressScore <= Task_GetCurScore && step.ProgressId > Task_GetProgressReceived;

    /// <summary>False when there is nothing to take, or while the game may not save.</summary>
    public bool Task_TryCompletedTask(CommonTaskData task)
    {
        if (!task.IsWaiting || !Trade.Claim(task.RewardList, TaskReward, () =>
        {
            task.Complete();
            Task_GetCurScore += task.RewardScore;
            Keep();
        })) return false;

        Track("CompletedTask", task.TaskId);
        return true;
    }

    /// <summary>All steps that were reached, at once.</summary>
    public bool Task_TryReceiveProgressReward()
    {
        var reached = Task_GetProgressData.FindAll(IsReached);
        if (reached.Count == 0 || !Trade.Claim([.. reached.SelectMany(static step => step.RewardList)], RewardFromType.SevenDayTaskProgress, () =>
        {
            Task_GetProgressReceived = reached[^1].ProgressId;
            Keep();
        })) return false;

        Track("ReceiveProgress", "");
        return true;
    }

    /// <summary>For when the days are over: what was reached and not taken comes by post.</summary>
    protected void SendLeftovers()
    {
        if (Tasks.Exists(static task => task.IsWaiting) || Task_GetProgressData.Exists(IsReached)) OfferClaim.Run(() => Endings.Run(() =>
        {
            Letter.SendLeftovers(TakeLeftovers(), Title);
            Keep();
        }));
    }

    /// <summary>Of all days. From here on it counts as taken.</summary>
    protected List<GoodsData> TakeLeftovers()
    {
        var done = Tasks.FindAll(static task => task.IsWaiting);
        foreach (var task in done) task.Complete();
        Task_GetCurScore += done.Sum(static task => task.RewardScore);
        var steps = Task_GetProgressData.FindAll(IsReached);
        if (steps.Count > 0) Task_GetProgressReceived = steps[^1].ProgressId;
        return [.. done.SelectMany(static task => task.RewardList), .. steps.SelectMany(static step => step.RewardList)];
    }
}
