namespace Nimbrook;

// The backend keeps the boards. Answers name theirs, for driftlands ask the same functions.
public sealed partial class RisingOnTheChartsManager
{
    readonly Dictionary<RankType, int> reported = [];       // points of which the backend has heard
    bool isReporting;

    /// <summary>Many merges are one report.</summary>
    async Task ReportPoints()
    {
        if (isReporting) return;

        isReporting = true;
        foreach (var board in rankBaseData)
            if (board.Point >= UnlockRankPoint && !board.IsSettled && board.Point != reported.GetValueOrDefault(board.Type)) await Report(board);
        isReporting = false;
    }

    async Task Report(RisingOnTheChartsData board)
    {
        var (points, end) = (board.Point, board.EndTime);
        var answer = board.RankId == "" ? await Ask("rank_init", board, end, ("score", points)) : await Ask("rank_update", board, end, ("score", points), ("leaderboard", board.RankId));
        if (answer == null || end != board.EndTime) return;

        reported[board.Type] = points;
        if (board.RankId == "") board.SetRankId(ServerUtils.GetString(answer, "leaderboard"));
    }

    /// <summary>The best first. Null when there was no answer.</summary>
    public async Task<List<RankData>?> RequestGetRankList(RankType type)
    {
        var board = Of(type);
        if (board.Point != reported.GetValueOrDefault(type)) await Report(board);
        var answer = await Ask("rank_get_ranks", board, board.EndTime, ("leaderboard", board.RankId));
        return RankData.ReadAll(answer);
    }

    /// <summary>Asks what place the player had on a board that is over. The letter is written in the step in which this is forgotten.</summary>
    async Task RequestGetRankReward(RisingOnTheChartsData board)
    {
        string note = LocalSaveManager.GetString(Claim + (int)board.Type, "");
        if (note.Split(';') is not [var key, var id]) return;

        var answer = await Ask("rank_claim_rewards", board.EventName, key, ("leaderboard", id));
        if (answer == null || note != LocalSaveManager.GetString(Claim + (int)board.Type, "")) return;

        int place = answer.ContainsKey("rank") ? ServerUtils.GetInt(answer, "rank") + 1 : 0;
        var goods = board.Settings.Places.GetValueOrDefault(place) ?? [];
        bool isDone = OfferClaim.Run(() => Endings.Run(() =>
        {
            Letter.Send(goods, Letter.Line(GetRankRewardMailBody(board.Type), place), DaysOfMail, title: GetTitle(board.Type));
            LocalSaveManager.SetString(Claim + (int)board.Type, "");
        }));
        if (isDone && goods.Count > 0) Tell(board.Type, QmAnalyticsHelper.ActionType.ClaimReward, "rank", place);
    }

    static Task<Dictionary<string, object?>?> Ask(string function, RisingOnTheChartsData board, DateTime end, params (string, object?)[] more) => Ask(function, board.EventName, board.KeyOf(end), more);

    /// <summary>What it says about the board of that name. Null when there was no such answer.</summary>
    internal static async Task<Dictionary<string, object?>?> Ask(string function, string name, string key, params (string Name, object? Value)[] more)
    {
        var body = new Dictionary<string, object?> { ["event"] = name, ["key"] = key, ["versionName"] = QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_VERSION_NAME) };
        foreach (var member in more) body[member.Name] = member.Value;
        var answer = await CloudAsk.Send(function, QuenbyJson.Serialize(body), answer => !answer.IsGood || answer.Data is Dictionary<string, object?> data && ServerUtils.GetString(data, "event") == name);
        return answer is { IsGood: true } ? answer.Data as Dictionary<string, object?> : null;
    }
}
