using System.Globalization;

namespace Nimbrook;

/// <summary>A driftland that has gone, for whom it was and how far he came. Second chances and late orders ask for it.</summary>
/// <param name="Steps">How many gifts were reached.</param>
public sealed record FinishedTrack(EventLevelID Id, long End, bool IsPayVip, int Steps);

/// <summary>The only way in which an event's data go away. All of it is one step: wherever the program is stopped, no gift is missing and none comes twice.</summary>
public static class EventSettlement
{
    const int DaysKept = 14;
    internal const int SecondsKept = DaysKept * 24 * 60 * 60;       // what a driftland was is known for so long

    public static void Run(bool festival)
    {
        var area = EventArea.Of(festival);
        if (!EventArea.IsReal(area.Current)) return;

        var id = area.Current;
        OfferClaim.Run(() =>
        {
            UnloadShips(area, id);
            Endings.Run(() => Settle(area, id));
        });
    }

    /// <summary>Onto a list, which can come back when it was only a wrong clock.</summary>
    static void UnloadShips(EventArea area, EventLevelID id)
    {
        var things = PlacesOf(area, id).SelectMany(GoodsShipManager.Instance.WaitingAt).Select(static thing => $"{thing.Key.prefabName},{thing.Value},{(thing.Key.IsPurchase ? 1 : 0)}").ToList();
        if (things.Count == 0) return;

        LocalSaveManager.SetString(area.WaitingKey, string.Join(';', things));
        foreach (string place in PlacesOf(area, id)) GoodsShipManager.Instance.ClearLevelAllShipData(place);
    }

    static void Settle(EventArea area, EventLevelID id)
    {
        int points = Math.Max(QmSaveLoad.LoadLevelData(area.LevelOf(id))?.m_currentPoints ?? 0, LevelDataManager.LevelData.TryGetValue(area.LevelOf(id), out var land) ? land.HighScore : 0);
        var rest = new List<GoodsData>();
        foreach (var goods in TakeWaiting(area, id))
            if (EventPoints.WorthOf(goods.goodsName) is > 0 and var worth) points += EventPoints.For(area, worth * goods.goodsCount);
            else rest.Add(goods);

        SendHome([.. area.Track.TakeReached(points), .. rest], id);
        if (area.HasVisited || area.Track.isPayVip) Keep(area, new(id, area.End, area.Track.isPayVip, area.Track.ReachedSteps));
        if (area.HasVisited && area.RankId != "") NoteRank(area, id);
        Forget(area, id);
    }

    /// <summary>By post, with a picture of the land.</summary>
    public static void SendHome(IReadOnlyList<GoodsData> gifts, EventLevelID id) =>
        Letter.Send(gifts, Letter.Line("Event/DriftsOn", EventArea.KeyOf(id)), DaysKept, EventPoster.Of(id), EventArea.KeyOf(id));

    /// <summary>The one before the present one, for two weeks.</summary>
    public static FinishedTrack? Last(bool festival)
    {
        string[] parts = LocalSaveManager.GetString(KeyOf(EventArea.Of(festival)), "").Split(',');
        if (parts.Length != 4
            || !Enum.TryParse(parts[0], out EventLevelID id)
            || !long.TryParse(parts[1], CultureInfo.InvariantCulture, out long end)
            || !int.TryParse(parts[3], CultureInfo.InvariantCulture, out int steps))
            return null;

        return LocalDB.GetServerSecTimeNow() - end < SecondsKept ? new(id, end, parts[2] == "1", steps) : null;
    }

    internal static void Keep(EventArea area, FinishedTrack track) =>
        LocalSaveManager.SetString(KeyOf(area), string.Create(CultureInfo.InvariantCulture, $"{track.Id},{track.End},{(track.IsPayVip ? 1 : 0)},{track.Steps}"));

    static string KeyOf(EventArea area) => area.Prefix + "_Finished";

    static List<GoodsData> TakeWaiting(EventArea area, EventLevelID id)
    {
        var all = new List<GoodsData>();
        foreach (string thing in LocalSaveManager.GetString(area.WaitingKey, "").Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (thing.Split(',') is [var name, var count, var isPurchase]) Add(all, area, id, name, int.Parse(count, CultureInfo.InvariantCulture), isPurchase == "1");
        LocalSaveManager.SetString(area.WaitingKey, "");
        return all;
    }

    /// <summary>What was sent there and is not unpacked yet.</summary>
    internal static List<GoodsData> WaitingFor(EventArea area, EventLevelID id)
    {
        var all = new List<GoodsData>();
        foreach (var (thing, count) in PlacesOf(area, id).SelectMany(GoodsShipManager.Instance.WaitingAt)) Add(all, area, id, thing.prefabName, count, thing.IsPurchase);
        return all;
    }

    static void Add(List<GoodsData> all, EventArea area, EventLevelID id, string name, int count, bool isPurchase)
    {
        if (!isPurchase) all.Add(new(GoodsType.Item, name, count));
        else
            foreach (var goods in Globals.GetBillingDataByBillingId(int.Parse(name, CultureInfo.InvariantCulture), area.IsFestival)?.goodsList ?? [])
                all.Add(goods with { goodsName = area.ObjectOf(id, goods.goodsName), goodsCount = goods.goodsCount * count });
    }

    static string[] PlacesOf(EventArea area, EventLevelID id) => [area.Place.Id, area.LevelOf(id)];

    static void NoteRank(EventArea area, EventLevelID id)
    {
        if (area.IsFestival) LocalDB.UpdateFestivalRankRewardInfo(LocalDB.curFestivalLevelId, area.RankId, area.End, claimedState: false);
        else if (!CommonMythicDungeon.IsNewPlayerEvent(id)) LocalDB.UpdateEventRankRewardInfo(id, area.RankId, area.End, claimedState: false);
    }

    static void Forget(EventArea area, EventLevelID id)
    {
        area.KnowsRules = area.KnowsRanking = area.IsGoalRewardClaimed = false;
        area.Track.Reset();
        string level = area.LevelOf(id);
        QmSaveLoad.ClearLevelData(level);
        LocalSaveManager.DeleteKey(QmSaveLoad.GetLevelStatsFileName(level));
        if (LevelDataManager.LevelData.TryGetValue(level, out var data)) data.InitWithSaveFileData(new());
        foreach (var feature in Features.All) feature.EventOver?.Invoke(area);
        (area.Current, area.Start, area.TotalSeconds, area.RankId) = (EventLevelID.Undefine, 0, 0, "");
    }

    /// <summary>The hub has nothing to say about it any more.</summary>
    internal static void ForgetLast(EventArea area) => (area.Last, area.LastEnd, area.LastRankId) = (EventLevelID.Undefine, 0, "");
}
