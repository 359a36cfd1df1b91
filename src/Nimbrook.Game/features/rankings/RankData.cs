namespace Nimbrook;

/// <summary>Somebody on a board.</summary>
/// <param name="Rank">His place, from 1; 0 when the answer doesn't say.</param>
/// <param name="Tag">By which others find him.</param>
public sealed record RankData(string Uid, string UserName, string AvatarUrl, int Rank, int Point, string Tag = "")
{
    public bool IsSelf => GameLoginC.IsSelf(Uid);

    /// <summary>The backend counts places from 0. The player's own name and face are known better here.</summary>
    public static RankData Of(Dictionary<string, object?> row)
    {
        var line = new RankData(ServerUtils.GetString(row, "uid"), ServerUtils.GetString(row, "name"), ServerUtils.GetString(row, "profile"),
            row.ContainsKey("rank") ? ServerUtils.GetInt(row, "rank") + 1 : 0, ServerUtils.GetInt(row, "score"), ServerUtils.GetString(row, "tag"));
        return line.IsSelf && PlayerInfoData.Instance.GetMyUserModel() is var mine ? line with { UserName = mine.CampName, AvatarUrl = mine.ProfilePicUrl } : line;
    }
}
