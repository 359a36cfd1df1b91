namespace Nimbrook;

public abstract partial class ScoreRewardTrack
{
    string RecordKey => Area.IsFestival ? QmSaveLoad.FestivalLevelScoreFileName : QmSaveLoad.EventLevelScoreFileName;

    SaveData_EventLevelScoreRewardList? Saved() => QmSaveLoad.Load<SaveData_EventLevelScoreRewardList>(RecordKey);

    public void SaveScoreRewardData()
    {
        if (GetSaveDataObject() is { } record) QmSaveLoad.Save(RecordKey, record);
    }

    /// <summary>Null when there is no driftland.</summary>
    internal SaveData_EventLevelScoreRewardList? GetSaveDataObject() => scoreRewardList.Count == 0 ? null : new()
    {
        isPayVip = isPayVip, eventLevelId = ownerId, eventEndSecTime = ownerEnd,
        rewardDataList = scoreRewardList.ConvertAll(static step => new SaveData_EventLevelScoreReward
        {
            rewardId = step.rewardId, isCompleted = step.isCompleted, rewardReceivedTimes = step.rewardReceivedTimes, rewardReceivedPayTimes = step.rewardReceivedPayTimes,
            watchVideoTimes = step.watchVideoTimes, watchVideoSecTime = step.watchVideoSecTime,
        }),
    };

    void InitScoreRewardFromSaveData(SaveData_EventLevelScoreRewardList saved)
    {
        isPayVip = saved.isPayVip;
        scoreRewardList = saved.rewardDataList.ConvertAll(static step => new EventLevelScoreReward
        {
            rewardId = step.rewardId, isCompleted = step.isCompleted, rewardReceivedTimes = step.rewardReceivedTimes, rewardReceivedPayTimes = step.rewardReceivedPayTimes,
            watchVideoTimes = step.watchVideoTimes, watchVideoSecTime = step.watchVideoSecTime,
        });
    }

    /// <summary>The saves were replaced under the running game.</summary>
    internal void Reload()
    {
        (scoreRewardList, isPayVip) = ([], false);
        LoadScoreRewardData().Forget();
    }
}
