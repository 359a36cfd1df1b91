namespace Nimbrook;

public sealed partial class SaveData_DailyQuest : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(Version);
        w.Write(Version);
        w.Write(quest.numOfTimesPlayerEnteredCamp);
        w.Write(quest.numOfQuestsCompleted);
        w.Write(quest.isEnabled);
        w.Write(quest.hasFeature);
        w.Write(quest.playerHasLookedAtQuest);
        w.Write(quest.lastRefreshTime.Ticks);
        w.Write(quest.previousQuestId);
        w.Write(quest.activeQuestInfo != null);
        if (quest.activeQuestInfo is not { } trade) return;

        w.Write(trade.questId);
        w.Write(trade.questTextKey);
        w.Write(trade.requestedItemId);
        w.Write(trade.requestedItemCount);
        w.Write(trade.collectedItemCount);
        w.Write(trade.rewardedItemId);
        w.Write(trade.rewardItemCount);
        w.Write(trade.bonusChance);
        w.Write(trade.bonusItemId);
        w.Write(trade.bonusItemCount);
    }

    public override void Read(QmBinaryReader r)
    {
        r.Read<int>();
        r.Read<int>();
        quest = new();
        r.Read(out quest.numOfTimesPlayerEnteredCamp);
        r.Read(out quest.numOfQuestsCompleted);
        r.Read(out quest.isEnabled);
        r.Read(out quest.hasFeature);
        r.Read(out quest.playerHasLookedAtQuest);
        quest.lastRefreshTime = r.ReadTime();
        r.Read(out quest.previousQuestId);
        if (!r.Read<bool>()) return;

        var trade = new DailyQuestActiveInfo();
        r.Read(out trade.questId);
        r.Read(out trade.questTextKey);
        r.Read(out trade.requestedItemId);
        r.Read(out trade.requestedItemCount);
        r.Read(out trade.collectedItemCount);
        r.Read(out trade.rewardedItemId);
        r.Read(out trade.rewardItemCount);
        r.Read(out trade.bonusChance);
        r.Read(out trade.bonusItemId);
        r.Read(out trade.bonusItemCount);
        quest.activeQuestInfo = trade;
    }
}
