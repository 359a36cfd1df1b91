namespace Nimbrook;

/// <summary>The farewell to a driftland that has gone: its lanterns, and what came along. The gifts that were not reached can be had once more: one after the other, for less.</summary>
public static class EventReclaim
{
    const float ShareOfPrice = 0.75f;

    static string LeftKey(EventArea area) => area.Prefix + "_ReclaimLeft";          // the end of the land whose gifts were left behind

    /// <summary>The land that has not been taken leave of.</summary>
    public static FinishedTrack? Of(EventArea area) =>
        EventSettlement.Last(area.IsFestival) is { } over && LocalSaveManager.GetString(LeftKey(area), "") != $"{over.End}" ? over : null;

    /// <summary>Only the first that was not reached is sold.</summary>
    public static ScoreRewardData? NextStep(EventArea area, FinishedTrack over) => EventLevelScoreRewardData.For(over.Id, area).ElementAtOrDefault(over.Steps);

    public static int PriceOf(ScoreRewardData step) => (int)(step.gemPrice * ShareOfPrice);

    /// <summary>Paid, given and counted in one step.</summary>
    public static TradeResult Buy(EventArea area)
    {
        if (Of(area) is not { } over || NextStep(area, over) is not { } step) return TradeResult.SoldOut;

        var result = Trade.Buy(CurrencyID.Premium, PriceOf(step), [], RewardFromType.EventLevelReclaimScoreReward, () =>
        {
            Rewards.Give(GiftsOf(area, over, step, onlyShow: false), RewardFromType.EventLevelReclaimScoreReward);
            EventSettlement.Keep(area, over with { Steps = over.Steps + 1 });
            return true;
        });
        if (result != TradeResult.Done) return result;

        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, PriceOf(step));
        QmAnalyticsHelper.TrackRemains(area, over.Id, $"point_reward{over.Steps + 1}", 1);
        if (over.IsPayVip) QmAnalyticsHelper.TrackRemains(area, over.Id, $"bp_reward{over.Steps + 1}", 1);
        QmAnalyticsHelper.TrackRemains(area, over.Id, "remains_replacement", PriceOf(step));
        return result;
    }

    static List<GoodsData> GiftsOf(EventArea area, FinishedTrack over, ScoreRewardData step, bool onlyShow) =>
        [.. area.Track.GiftsOf(over.Id, step, onlyShow), .. over.IsPayVip ? area.Track.VipGiftsOf(over.Id, step) : []];

    public static void Leave(EventArea area, FinishedTrack over) => LocalSaveManager.SetString(LeftKey(area), $"{over.End}");

    /// <summary>The same land passes by once more: nobody says goodbye to it.</summary>
    internal static bool IsBack(EventArea area, FinishedTrack over) => area.IsRunning && area.Current == over.Id;

    /// <summary>To which the player has not waved.</summary>
    internal static FinishedTrack? Waiting(EventArea area) => Of(area) is { } over && !IsBack(area, over) && LocalSaveManager.GetString(SeenKey(area), "") != $"{over.End}" ? over : null;

    static string SeenKey(EventArea area) => area.Prefix + "_ReclaimSeen";          // the end of the last land to which the player has waved

    static bool IsBack(EventArea area) => Of(area) is { } over && IsBack(area, over);

    /// <summary>It is the first thing on the board when the player comes home, one land after the other. Once he has waved it lies with the events, as long as the land is remembered; when that is back, only for whoever has paid for gifts that he has not reached.</summary>
    internal static HudButton[] Cards(string name, EventArea area)
    {
        var later = new HudButton(name, HudRow.Right)
        {
            Shelf = Shelf.Events, Order = 30, Tapped = () => Open(area), IconNow = () => EventPoster.LandOf(Of(area)?.Id ?? EventLevelID.Undefine),
            TitleNow = () => EventArea.KeyOf(Of(area)?.Id ?? area.Current), Task = () => LanguageManager.GetText(IsBack(area) ? "Reclaim/OneMore" : "Reclaim/Look"),
            Shows = place => place.IsAHomeArea && Of(area) is { } over && Waiting(area) == null && (!IsBack(area, over) || over.IsPayVip && NextStep(area, over) != null),
        };
        var greeting = later with
        {
            Name = name + "Today", Shelf = Shelf.Today, ComesFirst = true, Way = "Shore/LookAtCards",
            Shows = place => place.IsAHomeArea && Waiting(area) != null && (area == EventArea.Event || Waiting(EventArea.Event) == null), News = static () => HudButton.New,
        };
        return [greeting, later];
    }

    static void Open(EventArea area)
    {
        LocalSaveManager.SetString(SeenKey(area), $"{Of(area)?.End}");
        UIManager.Instance.OpenUIPanel(area.IsFestival ? Consts.UIPanel_Festival_ReclaimPanel : Consts.UIPanel_Event_ReclaimPanel);
    }
}
