using Keys = Nimbrook.SyncData_DailyQuest.Keys;

namespace Nimbrook;

/// <summary>Odda's trades and their pass, in the player's record.</summary>
public sealed partial class SaveData_DailyQuest : SaveRecord<SyncData_DailyQuest>
{
    const int Version = 1;

    public DailyQuest quest = new();

    // the pass
    public bool IsBuyVip;
    public int FinishedRewardCount, VipRewardGroupIndex = -1, LastRewardGroupCount;
    public DateTime LastBPRefreshTime;
    public string? RewardStatus;

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_DailyQuest.TimeVersion, Version);
        to.Set(SyncData_DailyQuest.FirstVersion, Version);
        to.Set(Keys.NumOfTimesPlayerEnteredCamp, quest.numOfTimesPlayerEnteredCamp);
        to.Set(Keys.NumOfQuestsCompleted, quest.numOfQuestsCompleted);
        to.Set(Keys.IsEnabled, quest.isEnabled);
        to.Set(Keys.HasFeature, quest.hasFeature);
        to.Set(Keys.PlayerHasLookedAtQuest, quest.playerHasLookedAtQuest);
        to.Set(Keys.LastRefreshTime, quest.lastRefreshTime.Ticks);
        to.Set(Keys.PreviousQuestId, quest.previousQuestId);
        to.Set(Keys.HasActiveQuest, quest.activeQuestInfo != null);
        if (quest.activeQuestInfo is { } trade)
        {
            to.Set(Keys.QuestId, trade.questId);
            to.Set(Keys.QuestTextKey, trade.questTextKey);
            to.Set(Keys.RequestedItemId, trade.requestedItemId);
            to.Set(Keys.RequestedItemCount, trade.requestedItemCount);
            to.Set(Keys.CollectedItemCount, trade.collectedItemCount);
            to.Set(Keys.RewardedItemId, trade.rewardedItemId);
            to.Set(Keys.RewardItemCount, trade.rewardItemCount);
            to.Set(Keys.BonusChance, trade.bonusChance);
            to.Set(Keys.BonusItemId, trade.bonusItemId);
            to.Set(Keys.BonusItemCount, trade.bonusItemCount);
        }
        to.Set(Keys.IsBuyVip, IsBuyVip);
        to.Set(Keys.FinishedRewardCount, FinishedRewardCount);
        to.Set(Keys.LastBPRefreshTime, LastBPRefreshTime.Ticks);
        to.Set(Keys.VipRewardGroupIndex, VipRewardGroupIndex);
        to.Set(Keys.RewardStatus, RewardStatus);
        to.Set(Keys.LastRewardGroupCount, LastRewardGroupCount);
    }

    public override void Import(QmSyncObject data)
    {
        quest = new()
        {
            numOfTimesPlayerEnteredCamp = data.GetInt(Keys.NumOfTimesPlayerEnteredCamp), numOfQuestsCompleted = data.GetInt(Keys.NumOfQuestsCompleted),
            isEnabled = data.GetBool(Keys.IsEnabled), hasFeature = data.GetBool(Keys.HasFeature), playerHasLookedAtQuest = data.GetBool(Keys.PlayerHasLookedAtQuest),
            lastRefreshTime = data.Has(SyncData_DailyQuest.TimeVersion) ? data.GetTime(Keys.LastRefreshTime) : FileTime.Read(data.GetLong(Keys.LastRefreshTime)).ToLocalTime(),
            previousQuestId = data.GetString(Keys.PreviousQuestId) ?? "",
        };
        if (data.GetBool(Keys.HasActiveQuest))
            quest.activeQuestInfo = new()
            {
                questId = data.GetString(Keys.QuestId) ?? "", questTextKey = data.GetString(Keys.QuestTextKey) ?? "", requestedItemId = data.GetString(Keys.RequestedItemId) ?? "",
                requestedItemCount = data.GetInt(Keys.RequestedItemCount), collectedItemCount = data.GetInt(Keys.CollectedItemCount),
                rewardedItemId = data.GetString(Keys.RewardedItemId) ?? "", rewardItemCount = data.GetInt(Keys.RewardItemCount),
                bonusChance = data.GetFloat(Keys.BonusChance), bonusItemId = data.GetString(Keys.BonusItemId) ?? "", bonusItemCount = data.GetInt(Keys.BonusItemCount),
            };
        (IsBuyVip, FinishedRewardCount, LastBPRefreshTime) = (data.GetBool(Keys.IsBuyVip), data.GetInt(Keys.FinishedRewardCount), data.GetTime(Keys.LastBPRefreshTime));
        (VipRewardGroupIndex, RewardStatus, LastRewardGroupCount) = (data.GetInt(Keys.VipRewardGroupIndex), data.GetString(Keys.RewardStatus), data.GetInt(Keys.LastRewardGroupCount));
    }
}

public sealed class SyncData_DailyQuest : KeyedSyncObject<SyncData_DailyQuest.Keys>
{
    public enum Keys
    {
        NumOfTimesPlayerEnteredCamp, NumOfQuestsCompleted, IsEnabled, HasFeature, PlayerHasLookedAtQuest, LastRefreshTime, PreviousQuestId, HasActiveQuest,
        QuestId, QuestTextKey, RequestedItemId, RequestedItemCount, CollectedItemCount, RewardedItemId, RewardItemCount, BonusChance, BonusItemId, BonusItemCount,
        IsBuyVip, FinishedRewardCount, LastBPRefreshTime, VipRewardGroupIndex, RewardStatus, LastRewardGroupCount,
    }

    // Keys without a name. Before the first of them the refresh was a file time.
    public const Keys TimeVersion = (Keys)(-2), FirstVersion = (Keys)(-1);
}
