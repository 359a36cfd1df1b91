using System.Globalization;

namespace Nimbrook;

/// <summary>A driftland that has gone, for whom it was and how far he came. Second chances and late orders ask for it.</summary>
/// <param name="Steps">How many gifts were reached.</param>
public sealed record FinishedTrack(EventLevelID Id, long End, bool IsPayVip, int Steps);

/// <summary>The only way in which an event's data go away. All of it is one step: wherever the program is stopped, no gift is missing and none comes twice.</summary>
public static class EventSettlement
{
    const int DaysKept = 14, SecondsOfADay = 86400;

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

    /// <summary>Onto the list, which can come back when it was only a wrong clock.</summary>
    static void UnloadShips(EventArea area, EventLevelID id)
    {
        var loads = GoodsShipManager.Instance.AllShipDataList.Select(ship => ship.GetOwnedLevel(area.LevelOf(id))).OfType<OwnedLevel>();
        var things = loads.SelectMany(static load => load.dataDict).Select(static thing => $"{thing.Key.prefabName},{thing.Value},0").ToList();
        if (things.Count == 0) return;

        LocalSaveManager.SetString(area.WaitingKey, string.Join(';', things.Prepend(LocalSaveManager.GetString(area.WaitingKey, ""))));
        GoodsShipManager.Instance.ClearLevelAllShipData(area.LevelOf(id));
    }

    static void Settle(EventArea area, EventLevelID id)
    {
        int points = Math.Max(QmSaveLoad.LoadLevelData(area.LevelOf(id))?.m_currentPoints ?? 0, LevelDataManager.LevelData.TryGetValue(area.LevelOf(id), out var land) ? land.HighScore : 0);
        var rest = new List<GoodsData>();
        foreach (var goods in TakeWaiting(area, id))
            if (EventPoints.WorthOf(goods.goodsName) is > 0 and var worth) points += EventPoints.For(area, worth * goods.goodsCount);
            else rest.Add(goods);

        SendHome([.. area.Track.TakeReached(points), .. rest], area, id);
        if (area.HasVisited || area.Track.isPayVip) Keep(area, new(id, area.End, area.Track.isPayVip, area.Track.ReachedSteps));
        if (area.HasVisited && area.RankId != "") NoteRank(area, id);
        Forget(area, id);
    }

    /// <summary>By post, with a picture of the land.</summary>
    public static void SendHome(IReadOnlyList<GoodsData> gifts, EventArea area, EventLevelID id) =>
        Letter.Send(gifts, LanguageManager.GetText("Event/DriftsOn").With(area.NameOf(id)), DaysKept, EventPoster.Of(id), area.NameOf(id));

    /// <summary>The one before the present one, for two weeks.</summary>
    public static FinishedTrack? Last(bool festival)
    {
        string[] parts = LocalSaveManager.GetString(KeyOf(EventArea.Of(festival)), "").Split(',');
        if (parts.Length != 4 || !Enum.TryParse(parts[0], out EventLevelID id) || !long.TryParse(parts[1], CultureInfo.InvariantCulture, out long end) || !int.TryParse(parts[3], CultureInfo.InvariantCulture, out int steps)) return null;

        return LocalDB.GetServerSecTimeNow() - end < DaysKept * SecondsOfADay ? new(id, end, parts[2] == "1", steps) : null;
    }

    internal static void Keep(EventArea area, FinishedTrack track) =>
        LocalSaveManager.SetString(KeyOf(area), string.Create(CultureInfo.InvariantCulture, $"{track.Id},{track.End},{(track.IsPayVip ? 1 : 0)},{track.Steps}"));

    static string KeyOf(EventArea area) => area.Prefix + "_Finished";

    static List<GoodsData> TakeWaiting(EventArea area, EventLevelID id)
    {
        var all = WaitingFor(area, id);
        LocalSaveManager.SetString(area.WaitingKey, "");
        return all;
    }

    /// <summary>What was sent there and is not unpacked yet, from the list and from the ships.</summary>
    internal static List<GoodsData> WaitingFor(EventArea area, EventLevelID id)
    {
        var all = new List<GoodsData>();
        foreach (string entry in LocalSaveManager.GetString(area.WaitingKey, "").Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (entry.Split(',') is not [var name, var number, var flag] || !int.TryParse(number, CultureInfo.InvariantCulture, out int count)) { Log.Error($"no reward waits in \"{entry}\""); continue; }

            if (flag == "0") all.Add(new(GoodsType.Item, name, count));
            else if (int.TryParse(name, CultureInfo.InvariantCulture, out int pack))
                foreach (var goods in Globals.GetBillingDataByBillingId(pack, area.IsFestival)?.goodsList ?? [])
                    all.Add(goods with { goodsName = area.ObjectOf(id, goods.goodsName), goodsCount = goods.goodsCount * count });
        }
        foreach (var ship in GoodsShipManager.Instance.AllShipDataList)
            if (ship.GetOwnedLevel(area.LevelOf(id)) is { } waiting)
                foreach (var (thing, count) in waiting.dataDict) all.Add(new(GoodsType.Item, thing.prefabName, count));
        return all;
    }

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
