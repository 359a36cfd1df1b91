namespace Nimbrook;

/// <summary>The boards of driftlands.</summary>
public sealed class EventLevelFirestoreRank(EventArea area)
{
    public static readonly EventLevelFirestoreRank Instance = new(EventArea.Event), Festival = new(EventArea.Festival);

    /// <summary>Of the board that was fetched last, the best first.</summary>
    public IReadOnlyList<RankData> GetRankDataList() => NotBuilt.Yet("boards of driftlands", Array.Empty<RankData>());
    public IReadOnlyList<RankRewardData> GetRankRewardConfigList() => NotBuilt.Yet("boards of driftlands", Array.Empty<RankRewardData>());

    /// <summary>Puts the player on the board of the land on which he stands.</summary>
    public void RequestRankInit() => NotBuilt.Yet("boards of driftlands");
    public void RequestRankUpdate() => NotBuilt.Yet("boards of driftlands");

    /// <summary>False when there is no such board, or no answer.</summary>
    public Task<bool> RequestGetRankList(EventLevelID land, string rankKey, string rankId) => NotBuilt.Yet("boards of driftlands", Task.FromResult(false));

    /// <summary>What the player's place on a closed board has brought, and the place. Null when there was no answer.</summary>
    public Task<(RankRewardData Reward, int Place)?> RequestGetRankReward(EventLevelID land, string rankKey, string rankId) =>
        NotBuilt.Yet("boards of driftlands", Task.FromResult<(RankRewardData, int)?>(null));

    /// <summary>The card of somebody on any board. Null when nothing is known about him.</summary>
    public async Task<SaveData_RankUserExtraInfo?> RequestRankGetUserBaseInfo(string uid)
    {
        string body = QuenbyJson.Serialize(new Dictionary<string, object?> { ["target_id"] = uid, ["event"] = "default", ["key"] = "default" });
        var answer = await CloudAsk.Send((area.IsFestival ? "festivalrank_" : "rank_") + "get_rank_user_info", body);
        return answer is { IsGood: true, Data: Dictionary<string, object?> data } && data.GetValueOrDefault("data") is Dictionary<string, object?> about ? SyncKeys.Read<SaveData_EventRankUserBaseData>(new(about)).userExtraInfo : null;
    }
}
