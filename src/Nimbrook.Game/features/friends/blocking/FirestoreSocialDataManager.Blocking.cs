namespace Nimbrook;

/// <summary>Somebody has complained about the player.</summary>
/// <param name="Reason">As in a report of the player's own.</param>
/// <param name="Until">He may not meet the others before; in the past when he is only warned.</param>
public sealed record Complaint(string Reason, DateTime Until)
{
    public TimeSpan Left => Until - TimeC.Cn.Now;
    public string ReasonName => LanguageManager.GetText($"Friends/Reason/{Reason}");
}

// Whom the player keeps away, and whether somebody has complained about him.
public sealed partial class FirestoreSocialDataManager
{
    public static readonly OrderedDictionary<string, FriendData> BlockedDic = [];
    public static Complaint? Complaint;

    static void ReadComplaint(Dictionary<string, object?> data) => Complaint = data.GetValueOrDefault("complaint") is Dictionary<string, object?> complaint
        ? new(ServerUtils.GetString(complaint, "reason"), TimeC.Cn.FromUnixTime(ServerUtils.GetLong(complaint, "until"))) : null;

    static void ReadBlocked(Dictionary<string, object?> data)
    {
        BlockedDic.Clear();
        foreach (var entry in (data.GetValueOrDefault("blocked") as Dictionary<string, object?> ?? []).Values.OfType<Dictionary<string, object?>>().Select(ReadPlayer)) BlockedDic[entry.UID] = entry;
    }

    /// <summary>Nothing of his comes to the player any more, and nothing of the player's to him.</summary>
    public void RequestBlock(string uid, Action<bool>? callback = null) => Ask("social_block", Names(uid), answer =>
    {
        if (DataOf(answer) is { } data) Forget(uid, data);
        callback?.Invoke(DataOf(answer) != null);
    }, ("friend_uid", uid));

    static void Forget(string uid, Dictionary<string, object?> data)
    {
        ReadBlocked(data);
        MyFriendDic.Remove(uid);
        MyFriendCount = MyFriendDic.Count;
        MsgInviteDic.Remove(uid);
        RecommendFriendDic.Remove(uid);
        MsgHelpDic.Remove(uid);
        MsgGiftList.Remove(uid);
        UIPanel_MainPanel.UpdateFrienState();
    }

    public void RequestUnblock(string uid, Action<bool>? callback = null) => Ask("social_unblock", Names(uid), answer =>
    {
        if (DataOf(answer) is { } data) ReadBlocked(data);
        callback?.Invoke(DataOf(answer) != null);
    }, ("friend_uid", uid));

    public void RequestReport(string uid, string reason, string detail, Action<bool>? callback = null) =>
        Ask("social_report", Names(uid), answer => callback?.Invoke(DataOf(answer) != null), ("friend_uid", uid), ("reason", reason), ("detail", detail));
}
