namespace Nimbrook;

// The trade before this one, or her rest after it: a clock that was wrong for a while finds it again.
public sealed partial class DailyQuestManager
{
    const string DayOfTrade = "Trade.Day", TradeBefore = "Trade.Before";

    void KeepLast()
    {
        LocalSaveManager.SetWithPlace(TradeBefore, IsBegun ? "" : QmJson.Serialize(quest) ?? "");       // what was given for it has come back
        Endings.Run(static () => LocalSaveManager.SetWithPlace(DayOfTrade, UExt.GetDayString()));
    }

    /// <summary>The day of this trade has been taken back when the store names another one.</summary>
    static DailyQuest OfToday(DailyQuest saved)
    {
        if (LocalSaveManager.GetString(TradeBefore, "") is not { Length: > 0 } text || LocalSaveManager.GetString(DayOfTrade, "") == saved.lastRefreshTime.ToString(Consts.TimeFormat_Day)) return saved;
        if (QmJson.Deserialize<DailyQuest>(text) is not { } before) return saved;

        (saved.activeQuestInfo, saved.lastRefreshTime, saved.previousQuestId) = (before.activeQuestInfo, before.lastRefreshTime, before.previousQuestId);
        return saved;
    }
}
