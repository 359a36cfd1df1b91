namespace Nimbrook;

/// <summary>The gifts of a driftland, in a save. Festivals have the same under another name.</summary>
public sealed partial class SaveData_EventLevelScoreRewardList : SaveRecord<SyncData_EventLevelScoreRewardList>
{
    public List<SaveData_EventLevelScoreReward> rewardDataList = [];
    public bool isPayVip;
    public string? eventLevelId;
    public long eventEndSecTime;

    protected override void Fields(RecordFields f) => f
        .List(SyncData_EventLevelScoreRewardList.Keys.RewardList, ref rewardDataList, static step => step.rewardId).Value(SyncData_EventLevelScoreRewardList.Keys.IsPayVip, ref isPayVip)
        .Value(SyncData_EventLevelScoreRewardList.Keys.EventLevelId, ref eventLevelId).Value(SyncData_EventLevelScoreRewardList.Keys.EventEndSecTime, ref eventEndSecTime);
}

public sealed class SyncData_EventLevelScoreRewardList : KeyedSyncObject<SyncData_EventLevelScoreRewardList.Keys>
{
    public enum Keys { RewardList, IsPayVip, EventLevelId, EventEndSecTime }
}

public sealed partial class SaveData_EventLevelScoreReward : SaveRecord<SyncData_EventLevelScoreReward>
{
    public string rewardId = "";
    public bool isCompleted;
    public int rewardReceivedTimes, watchVideoTimes, rewardReceivedPayTimes;
    public long watchVideoSecTime;

    protected override void Fields(RecordFields f) => f
        .Value(SyncData_EventLevelScoreReward.Keys.LocalID, ref rewardId).Value(SyncData_EventLevelScoreReward.Keys.IsCompleted, ref isCompleted)
        .Value(SyncData_EventLevelScoreReward.Keys.RewardReceivedTimes, ref rewardReceivedTimes).Value(SyncData_EventLevelScoreReward.Keys.WatchVideoTimes, ref watchVideoTimes)
        .Value(SyncData_EventLevelScoreReward.Keys.WatchVideoSecTime, ref watchVideoSecTime).Value(SyncData_EventLevelScoreReward.Keys.RewardReceivedPayTimes, ref rewardReceivedPayTimes);
}

public sealed class SyncData_EventLevelScoreReward : KeyedSyncObject<SyncData_EventLevelScoreReward.Keys>
{
    public enum Keys { LocalID, IsCompleted, RewardReceivedTimes, WatchVideoTimes, WatchVideoSecTime, RewardReceivedPayTimes }
}
