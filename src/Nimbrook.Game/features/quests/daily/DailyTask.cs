namespace Nimbrook;

/// <summary>One of today's tasks. What is counted on the board is stored together with the board.</summary>
public sealed class DailyTask(DailyTaskDataItem data)
{
    readonly string times = Consts.DT_ItemTimes + data.TaskID, completed = Consts.DT_ItemCompleted + data.TaskID, received = Consts.DT_ItemReceived + data.TaskID;

    public DailyTaskDataItem Data => data;
    public int TimesDoneSoFar => Complete ? data.TimesToComplete : LocalSaveManager.GetInt(times, 0);
    public bool Complete => LocalSaveManager.GetInt(completed, 0) > 0;
    public bool Receive => LocalSaveManager.GetInt(received, 0) > 0;
    public bool IsWaiting => Complete && !Receive;

    public void SatisfyOnce(int count = 1)
    {
        if (Complete) return;

        int now = TimesDoneSoFar + count;
        LocalSaveManager.SetWithPlace(times, now);
        if (now >= data.TimesToComplete) LocalSaveManager.SetWithPlace(completed, 1);
    }

    /// <summary>The other one begins where this one is left.</summary>
    internal DailyTask ReplacedBy(DailyTaskDataItem other)
    {
        var next = new DailyTask(other);
        next.ResetTask();
        if (TimesDoneSoFar * other.TimesToComplete / data.TimesToComplete is > 0 and var done) next.SatisfyOnce(done);
        return next;
    }

    public void ForceComplete() => SatisfyOnce(data.TimesToComplete);

    /// <summary>False when there is nothing to take, or while the game may not save.</summary>
    public bool TryReceive() => IsWaiting && Trade.Claim([.. data.rewardList.Select(static reward => reward.ToGoods())], RewardFromType.DailyTask, () => LocalSaveManager.SetInt(received, 1));

    public void ResetTask()
    {
        foreach (string key in new[] { times, completed, received }) LocalSaveManager.SetInt(key, 0);
    }
}
