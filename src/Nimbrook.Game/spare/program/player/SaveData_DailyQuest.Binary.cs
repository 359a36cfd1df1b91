/*
 * Lists the daily quest's fields once for both reading and writing, so their order here is the
 * layout of the binary record. The trade's fields come last and are there only when the flag
 * before them is true.
 */
namespace Nimbrook;

public sealed partial class SaveData_DailyQuest : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        int version = Version;
        // When writing, this tells whether there is a trade; when reading, the stored flag
        // replaces it.
        bool hasTrade = quest.activeQuestInfo != null;
        f.Format(Version, first: 0).Value(ref version)
            .Value(ref quest.numOfTimesPlayerEnteredCamp).Value(ref quest.numOfQuestsCompleted).Value(ref quest.isEnabled).Value(ref quest.hasFeature).Value(ref quest.playerHasLookedAtQuest)
            .Time(ref quest.lastRefreshTime).Value(ref quest.previousQuestId).Value(ref hasTrade);
        if (!hasTrade) return;

        // Reading may need a new object to fill; writing gets here only with one present.
        var trade = quest.activeQuestInfo ??= new();
        f.Value(ref trade.questId).Value(ref trade.questTextKey).Value(ref trade.requestedItemId).Value(ref trade.requestedItemCount).Value(ref trade.collectedItemCount)
            .Value(ref trade.rewardedItemId).Value(ref trade.rewardItemCount).Value(ref trade.bonusChance).Value(ref trade.bonusItemId).Value(ref trade.bonusItemCount);
    }
}
