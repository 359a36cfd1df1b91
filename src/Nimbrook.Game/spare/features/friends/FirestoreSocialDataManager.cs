/*
 * Decides whether recommended friends must be fetched, and asks the server for a player's card.
 */
namespace Nimbrook;

public partial class FirestoreSocialDataManager
{
    public static bool NeedRefreshRecommendFriendList => RecommendFriendDic.Count == 0;

    /// <summary>The card of somebody, or null.</summary>
    public void RequestGetUserBaseInfo(string uid, Action<SaveData_RankUserExtraInfo?>? callback) => Ask("social_get_user_info", null, answer =>
    {
        SaveData_RankUserExtraInfo? card = null;
        // An empty or unreadable answer leaves the card null, and the callback still runs.
        if (DataOf(answer) is { Count: > 0 } data && QmSyncObject.TryParse(QuenbyJson.Serialize(data), out var record)) (card = new()).Import(record);
        callback?.Invoke(card);
    }, ("target_id", uid));
}
