/*
 * Carries the trade and the pass between the object and its record through one list of fields.
 * Fields runs in both directions: the refs give the values out when writing and take them in when
 * reading. Two values steer the rest and so must come before what depends on them: TimeVersion
 * decides how the refresh time is read, and HasActiveQuest decides whether the trade's own keys
 * are visited.
 */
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

    protected override void Fields(RecordFields f)
    {
        // Writing starts from 1 and so goes through Time below. Reading starts from 0, which
        // selects the file-time branch unless the record brings a version above 0.
        int version = Version, timeVersion = f.IsReading ? 0 : Version;
        bool hasTrade = quest.activeQuestInfo != null;
        f.Value(Keys.TimeVersion, ref timeVersion).Value(Keys.FirstVersion, ref version)
            .Value(Keys.NumOfTimesPlayerEnteredCamp, ref quest.numOfTimesPlayerEnteredCamp).Value(Keys.NumOfQuestsCompleted, ref quest.numOfQuestsCompleted)
            .Value(Keys.IsEnabled, ref quest.isEnabled).Value(Keys.HasFeature, ref quest.hasFeature).Value(Keys.PlayerHasLookedAtQuest, ref quest.playerHasLookedAtQuest);
        if (timeVersion > 0) f.Time(Keys.LastRefreshTime, ref quest.lastRefreshTime);
        else
        {
            long refreshed = 0;                         // before the first version, a file time
            f.Value(Keys.LastRefreshTime, ref refreshed);
            quest.lastRefreshTime = FileTime.Read(refreshed).ToLocalTime();
        }
        f.Value(Keys.PreviousQuestId, ref quest.previousQuestId).Value(Keys.HasActiveQuest, ref hasTrade);
        // When reading, hasTrade now holds the record's answer, and a true one creates the trade
        // if the object has none. When writing without a trade, its ten keys are left out.
        if (hasTrade)
        {
            var trade = quest.activeQuestInfo ??= new();
            f.Value(Keys.QuestId, ref trade.questId).Value(Keys.QuestTextKey, ref trade.questTextKey)
                .Value(Keys.RequestedItemId, ref trade.requestedItemId).Value(Keys.RequestedItemCount, ref trade.requestedItemCount).Value(Keys.CollectedItemCount, ref trade.collectedItemCount)
                .Value(Keys.RewardedItemId, ref trade.rewardedItemId).Value(Keys.RewardItemCount, ref trade.rewardItemCount)
                .Value(Keys.BonusChance, ref trade.bonusChance).Value(Keys.BonusItemId, ref trade.bonusItemId).Value(Keys.BonusItemCount, ref trade.bonusItemCount);
        }
        f.Value(Keys.IsBuyVip, ref IsBuyVip).Value(Keys.FinishedRewardCount, ref FinishedRewardCount).Time(Keys.LastBPRefreshTime, ref LastBPRefreshTime)
            .Value(Keys.VipRewardGroupIndex, ref VipRewardGroupIndex).Value(Keys.RewardStatus, ref RewardStatus).Value(Keys.LastRewardGroupCount, ref LastRewardGroupCount);
    }
}

public sealed class SyncData_DailyQuest : KeyedSyncObject<SyncData_DailyQuest.Keys>
{
    public enum Keys
    {
        TimeVersion = -2,                               // before it, the refresh was a file time
        /// <summary>
        /// Counts on from -2, so this is -1 and NumOfTimesPlayerEnteredCamp is 0. The number is
        /// what a value is stored under: a new key goes at the end, since one put in between would
        /// shift those after it.
        /// </summary>
        FirstVersion,
        NumOfTimesPlayerEnteredCamp, NumOfQuestsCompleted, IsEnabled, HasFeature, PlayerHasLookedAtQuest, LastRefreshTime, PreviousQuestId, HasActiveQuest,
        QuestId, QuestTextKey, RequestedItemId, RequestedItemCount, CollectedItemCount, RewardedItemId, RewardItemCount, BonusChance, BonusItemId, BonusItemCount,
        IsBuyVip, FinishedRewardCount, LastBPRefreshTime, VipRewardGroupIndex, RewardStatus, LastRewardGroupCount,
    }
}
