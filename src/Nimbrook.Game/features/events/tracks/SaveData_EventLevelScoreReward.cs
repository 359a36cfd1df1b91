namespace Nimbrook;

/// <summary>The gifts of a driftland, in a save. Festivals have the same under another name.</summary>
public sealed partial class SaveData_EventLevelScoreRewardList : SaveRecord<SyncData_EventLevelScoreRewardList>
{
    public List<SaveData_EventLevelScoreReward> rewardDataList = [];
    public bool isPayVip;
    public string? eventLevelId;
    public long eventEndSecTime;

    public override void Put(SyncWriter to)
    {
        to.SetNamed(SyncData_EventLevelScoreRewardList.Keys.RewardList, rewardDataList, static step => step.rewardId);
        to.Set(SyncData_EventLevelScoreRewardList.Keys.IsPayVip, isPayVip);
        to.Set(SyncData_EventLevelScoreRewardList.Keys.EventLevelId, eventLevelId);
        to.Set(SyncData_EventLevelScoreRewardList.Keys.EventEndSecTime, eventEndSecTime);
    }

    public override void Import(QmSyncObject data)
    {
        rewardDataList = data.GetRecords<SyncData_EventLevelScoreRewardList.Keys, SaveData_EventLevelScoreReward>(SyncData_EventLevelScoreRewardList.Keys.RewardList);
        isPayVip = data.GetBool(SyncData_EventLevelScoreRewardList.Keys.IsPayVip);
        eventLevelId = data.GetString(SyncData_EventLevelScoreRewardList.Keys.EventLevelId);
        eventEndSecTime = data.GetLong(SyncData_EventLevelScoreRewardList.Keys.EventEndSecTime);
    }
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

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_EventLevelScoreReward.Keys.LocalID, rewardId);
        to.Set(SyncData_EventLevelScoreReward.Keys.IsCompleted, isCompleted);
        to.Set(SyncData_EventLevelScoreReward.Keys.RewardReceivedTimes, rewardReceivedTimes);
        to.Set(SyncData_EventLevelScoreReward.Keys.WatchVideoTimes, watchVideoTimes);
        to.Set(SyncData_EventLevelScoreReward.Keys.WatchVideoSecTime, watchVideoSecTime);
        to.Set(SyncData_EventLevelScoreReward.Keys.RewardReceivedPayTimes, rewardReceivedPayTimes);
    }

    public override void Import(QmSyncObject data)
    {
        rewardId = data.GetString(SyncData_EventLevelScoreReward.Keys.LocalID) ?? "";
        isCompleted = data.GetBool(SyncData_EventLevelScoreReward.Keys.IsCompleted);
        rewardReceivedTimes = data.GetInt(SyncData_EventLevelScoreReward.Keys.RewardReceivedTimes);
        watchVideoTimes = data.GetInt(SyncData_EventLevelScoreReward.Keys.WatchVideoTimes);
        watchVideoSecTime = data.GetLong(SyncData_EventLevelScoreReward.Keys.WatchVideoSecTime);
        rewardReceivedPayTimes = data.GetInt(SyncData_EventLevelScoreReward.Keys.RewardReceivedPayTimes);
    }
}

public sealed class SyncData_EventLevelScoreReward : KeyedSyncObject<SyncData_EventLevelScoreReward.Keys>
{
    public enum Keys { LocalID, IsCompleted, RewardReceivedTimes, WatchVideoTimes, WatchVideoSecTime, RewardReceivedPayTimes }
}
