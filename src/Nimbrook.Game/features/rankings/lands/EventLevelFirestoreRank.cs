namespace Nimbrook;

/// <summary>The boards of driftlands: whoever gathers points there is on one, and his place brings something when the land has gone.</summary>
public sealed partial class EventLevelFirestoreRank(EventArea area)
{
    public static readonly EventLevelFirestoreRank Instance = new(EventArea.Event), Festival = new(EventArea.Festival);

    List<RankData> rankDataList = [];
    List<RankRewardData> rankRewardDataList = [];
    (string Key, int Points) reported = ("", 0);        // of which the backend has heard
    Task? reporting;

    string Prefix => area.IsFestival ? "festivalrank_" : "rank_";

    public static EventLevelFirestoreRank Of(EventArea area) => area.IsFestival ? Festival : Instance;

    /// <summary>The player's place on the board that was asked for last, from 1; 0 when he isn't on it.</summary>
    public int RankIdx { get; private set; }

    /// <summary>Of the board that was fetched last, the best first.</summary>
    public IReadOnlyList<RankData> GetRankDataList() => rankDataList;

    public IReadOnlyList<GoodsData>? GiftsOf(int place) => rankRewardDataList.Find(group => group.Covers(place))?.GoodsList;

    /// <summary>Where a group of places begins that bring the same.</summary>
    public string? HeadlineAt(int place) =>
        rankRewardDataList.Find(group => group.From == place) is { } group ? $"{LanguageManager.GetText($"Rank/From{place}")} ({group.From}–{group.To})" : null;

    /// <summary>Of the land that is there. Null when it has no board.</summary>
    public EventLevelInfo? Visit => area.Schedule.Current is { } visit && visit.eventId == area.Current && EventLevelConfig.Instance.GetRankOpened(!area.IsFestival) ? visit : null;

    bool IsOfNewcomers => !area.IsFestival && area.Current == EventLevelID.Undead && NewcomersBoard.IsOpen;

    static int Points => Game.Instance.CurrentLevel!.Points;

    /// <summary>Many points are one report. Whoever asks while one is under way waits for it.</summary>
    public Task Report() => reporting is { IsCompleted: false } ? reporting : reporting = Send();

    async Task Send()
    {
        if (EventArea.Here != area || Points < EventLevelConfig.RankOpenScoreLimit || Visit is not { } visit || visit.GetEventState() != EventState.Run) return;
        if (reported == (visit.RankKey, Points) && (IsOfNewcomers || area.RankId != "")) return;

        if (IsOfNewcomers)
        {
            reported = (visit.RankKey, Points);
            ShowNewcomers();
            return;
        }
        await (area.RankId == "" ? RequestRankInit(visit) : RequestRankUpdate(visit));
    }

    async Task RequestRankInit(EventLevelInfo visit)
    {
        int points = Points;
        var answer = await Ask("init", visit.eventId, visit.RankKey, ("score", points));
        if (answer == null || area.Current != visit.eventId || ServerUtils.GetString(answer, "leaderboard") is not { Length: > 0 } board) return;

        App.Settings.Transaction(() => area.RankId = area.LastRankId = board);
        reported = (visit.RankKey, points);
        SetPlace(answer);
    }

    async Task RequestRankUpdate(EventLevelInfo visit)
    {
        int points = Points;
        if (await Ask("update", visit.eventId, visit.RankKey, ("score", points), ("leaderboard", area.RankId)) is not { } answer) return;

        reported = (visit.RankKey, points);
        SetPlace(answer);
    }

    /// <summary>The land on which the player is, with all his points. False when it has no board, or nobody answers.</summary>
    public async Task<bool> RequestGetRankList()
    {
        if (IsOfNewcomers)
        {
            ShowNewcomers();
            return true;
        }
        await Report();
        return Visit is { } visit && area.RankId != "" && await RequestGetRankList(visit.eventId, visit.RankKey, area.RankId);
    }

    /// <summary>False when there is no such board, or no answer.</summary>
    public async Task<bool> RequestGetRankList(EventLevelID land, string rankKey, string rankId)
    {
        var answer = await Ask("get_ranks", land, rankKey, ("leaderboard", rankId));
        if (answer == null || RankData.ReadAll(answer) is not { } rows) return false;

        rankDataList = rows;
        if (answer.GetValueOrDefault("rewards") is List<object?> rewards) rankRewardDataList = [.. rewards.Select((text, index) => RankRewardData.Of(area, land, $"{text}", index))];
        SetPlace(answer);
        return true;
    }

    /// <summary>What the player's place on a closed board has brought, and the place; 0 when he wasn't on it. Null when there was no answer.</summary>
    public async Task<(RankRewardData Reward, int Place)?> RequestGetRankReward(EventLevelID land, string rankKey, string rankId)
    {
        if (await Ask("claim_rewards", land, rankKey, ("leaderboard", rankId)) is not { } answer) return null;

        return (RankRewardData.Of(area, land, ServerUtils.GetString(answer, "rewards"), 0), PlaceIn(answer));
    }

    Task<Dictionary<string, object?>?> Ask(string question, EventLevelID land, string key, params (string, object?)[] more) => RisingOnTheChartsManager.Ask(Prefix + question, $"{land}", key, more);

    void ShowNewcomers()
    {
        (rankDataList, rankRewardDataList) = (NewcomersBoard.RefreshNewComerUndeadRankInfo(Points), NewcomersBoard.Gifts);
        SetPlace(LocalDB.NewComerUndeadRankIdx);
    }

    static int PlaceIn(Dictionary<string, object?> answer) => answer.ContainsKey("rank") ? ServerUtils.GetInt(answer, "rank") + 1 : 0;

    void SetPlace(Dictionary<string, object?> answer) => SetPlace(PlaceIn(answer));

    void SetPlace(int place)
    {
        RankIdx = place;
        UIPanel_MainPanel.Current?.RefreshButtons();
    }
}
