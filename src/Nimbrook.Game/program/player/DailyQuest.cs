/*
 * Holds how the player stands with the daily trades: counters and flags in DailyQuest, and the
 * terms and progress of the trade under way in DailyQuestActiveInfo. Copy makes a snapshot that
 * later play can't change, by cloning the outer object and then the inner one. The ToString
 * methods nest in the same way, so one text shows the whole state.
 */
namespace Nimbrook;

/// <summary>How the player stands with Odda's daily trades.</summary>
public sealed class DailyQuest
{
    public int numOfTimesPlayerEnteredCamp, numOfQuestsCompleted;
    public bool isEnabled, playerHasLookedAtQuest;
    public bool hasFeature = NimbrookAppConfig.DAILY_QUEST_ENABLED;
    public DateTime lastRefreshTime = DateTime.UnixEpoch;
    public DailyQuestActiveInfo? activeQuestInfo;       // null while she rests
    public string previousQuestId = "";

    /// <summary>The game goes on while it is written.</summary>
    public DailyQuest Copy()
    {
        var copy = (DailyQuest)MemberwiseClone();
        // MemberwiseClone alone would leave both quests sharing one activeQuestInfo, and items
        // collected later would show up in the copy. Null stays null.
        copy.activeQuestInfo = activeQuestInfo?.Copy();
        return copy;
    }

    public override string ToString() =>
        $"NumOfTimesPlayerEnteredCamp: {numOfTimesPlayerEnteredCamp}, NumOfQuestsCompleted: {numOfQuestsCompleted}, IsEnabled: {isEnabled}, "
        + $"PlayerHasLookedAtQuest: {playerHasLookedAtQuest}, LastRefreshTime: {lastRefreshTime}, ActiveQuestInfo: {activeQuestInfo}, "
        + $"PreviousQuestId: {previousQuestId}";
}

/// <summary>The trade under way.</summary>
public sealed class DailyQuestActiveInfo
{
    public string questId = "", questTextKey = "", requestedItemId = "", rewardedItemId = "", bonusItemId = "";
    public int requestedItemCount, collectedItemCount, rewardItemCount, bonusItemCount;
    public float bonusChance;                           // percent

    /// <summary>
    /// A shallow clone is enough while the fields are numbers and immutable strings. A list or
    /// other mutable object added here would need a copy of its own.
    /// </summary>
    public DailyQuestActiveInfo Copy() => (DailyQuestActiveInfo)MemberwiseClone();

    public override string ToString() =>
        $"QuestId: {questId}, QuestTextKey: {questTextKey}, "
        + $"RequestedItemId: {requestedItemId}, RequestedItemCount: {requestedItemCount}, CollectedItemCount: {collectedItemCount}, "
        + $"RewardedItemId: {rewardedItemId}, RewardItemCount: {rewardItemCount}, "
        + $"BonusChance: {bonusChance}, BonusItemId: {bonusItemId}, BonusItemCount: {bonusItemCount}";
}
