namespace Nimbrook;

/// <summary>Somebody on a board.</summary>
/// <param name="Rank">His place, from 1; 0 when the answer doesn't say.</param>
/// <param name="Tag">By which others find him.</param>
public sealed record RankData(string Uid, string UserName, string AvatarUrl, int Rank, int Point, string Tag = "")
{
    public const string OfNewcomers = "NewComerUndead_";        // before the ids of those who are made up

    public bool IsSelf => GameLoginC.IsSelf(Uid);
    public bool IsMadeUp => Uid.StartsWith(OfNewcomers, StringComparison.Ordinal);

    public static string TellPoints(RankData row) => TellPoints(row.Point);
    public static string TellPoints(int points) => LanguageManager.GetText("Rank/Points").With(points);

    /// <summary>All lines of an answer, the best first. By their points when some have no place; whoever has no points is left out. Null: there was no board.</summary>
    public static List<RankData>? ReadAll(Dictionary<string, object?>? answer)
    {
        if (answer?.GetValueOrDefault("data") is not Dictionary<string, object?> data || data.GetValueOrDefault("users") is not Dictionary<string, object?> users) return null;

        List<RankData> rows = [.. users.Values.OfType<Dictionary<string, object?>>().Where(static row => row.ContainsKey("score")).Select(Of)];
        return rows.TrueForAll(static row => row.Rank > 0)
            ? [.. rows.OrderBy(static row => row.Rank)]
            : [.. rows.OrderByDescending(static row => row.Point).Select(static (row, index) => row with { Rank = index + 1 })];
    }

    /// <summary>The backend counts places from 0. The player's own name and face are known better here.</summary>
    public static RankData Of(Dictionary<string, object?> row)
    {
        var line = new RankData(ServerUtils.GetString(row, "uid"), ServerUtils.GetString(row, "name"), ServerUtils.GetString(row, "profile"),
            row.ContainsKey("rank") ? ServerUtils.GetInt(row, "rank") + 1 : 0, ServerUtils.GetInt(row, "score"), ServerUtils.GetString(row, "tag"));
        return line.IsSelf && PlayerInfoData.Instance.GetMyUserModel() is var mine ? line with { UserName = mine.CampName, AvatarUrl = mine.ProfilePicUrl } : line;
    }
}
