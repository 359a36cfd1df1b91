using System.Globalization;

namespace Nimbrook;

// The trade before this one, or her rest after it, and the pass before: who plays with a wrong clock for a while finds them again.
public sealed partial class DailyQuestManager
{
    const string DayOfTrade = "Trade.Day", TradeBefore = "Trade.Before", PassNumber = "Trade.Pass", PassBefore = "Trade.PassBefore";

    void KeepLast()
    {
        LocalSaveManager.SetWithPlace(TradeBefore, IsBegun ? "" : QmJson.Serialize(quest) ?? "");       // what was given for it has come back
        Endings.Run(static () => LocalSaveManager.SetWithPlace(DayOfTrade, UExt.GetDayString()));
    }

    /// <summary>The day of this trade has been taken back when the store names another one.</summary>
    static DailyQuest OfToday(DailyQuest saved)
    {
        if (saved.activeQuestInfo is { collectedItemCount: > 0 }) return saved;         // she has something for it
        if (LocalSaveManager.GetString(TradeBefore, "") is not { Length: > 0 } text || LocalSaveManager.GetString(DayOfTrade, "") == saved.lastRefreshTime.ToString(Consts.TimeFormat_Day)) return saved;
        if (QmJson.Deserialize<DailyQuest>(text) is not { } before) return saved;

        (saved.activeQuestInfo, saved.lastRefreshTime, saved.previousQuestId) = (before.activeQuestInfo, before.lastRefreshTime, before.previousQuestId);
        return saved;
    }

    void KeepLastPass()
    {
        LocalSaveManager.SetWithPlace(PassBefore, string.Create(CultureInfo.InvariantCulture, $"{VipRewardGroupIndex}|{(IsBuyVip ? 1 : 0)}|{FinishedRewardCount}|{LocalDB.TextOf(LastBPRefreshTime)}|{RewardStatus}"));
        Endings.Run(() => LocalSaveManager.SetWithPlace(PassNumber, VipRewardGroupIndex + 1));
    }

    /// <summary>The day on which this one began has been taken back when the store names an earlier one.</summary>
    void FindLastPass()
    {
        if (LocalSaveManager.GetString(PassBefore, "").Split('|') is not [var number, var isPaid, var finished, var since, var status] || !LocalDB.TryGetDate(since, out var began)) return;

        int last = int.Parse(number, CultureInfo.InvariantCulture);
        if (VipRewardGroupIndex != last + 1 || last < 0 || LocalSaveManager.GetInt(PassNumber, last) > last) return;

        (VipRewardGroupIndex, IsBuyVip) = (last, isPaid == "1");
        (FinishedRewardCount, LastBPRefreshTime) = (int.Parse(finished, CultureInfo.InvariantCulture), began);
        ReadStatus(status);
    }
}
