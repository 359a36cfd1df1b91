using MyGame.Task;

namespace Nimbrook;

// Friends, who could become one, and who asks to.
public sealed partial class FirestoreSocialDataManager
{
    // What is told beside a failure.
    const int Done = 0, NoAnswer = 1, Refused = 2;
    const int NotFound = 1, SearchWithoutAnswer = 2, SearchFailed = 3;

    /// <param name="callback">Whether it worked; 1 without an answer, 2 after a refusal.</param>
    public void RequestGetFriendList(Action<bool, int>? callback = null) => Ask("social_my_friends", null, answer =>
    {
        bool isGood = ResponseGetFriendList(answer);
        callback?.Invoke(isGood, isGood ? Done : answer == null ? NoAnswer : Refused);
        if (isGood) TryCheckFriendHaveAction();
    });

    static bool ResponseGetFriendList(Reply? answer)
    {
        if (answer is not { IsGood: true }) return false;

        MyFriendDic.Clear();
        foreach (var (uid, entry) in answer.Data as Dictionary<string, object?> ?? [])
            if (entry is Dictionary<string, object?> friend && uid != GameLoginC.Uid && ReadPlayer(friend) is var who && who.UID != GameLoginC.Uid) MyFriendDic[uid] = who;
        MyFriendCount = MyFriendDic.Count;
        return HasGetFriends = true;
    }

    /// <param name="callback">Whether it worked; 1 without an answer, 2 after a refusal.</param>
    public void RequestGetRecommendFriendList(Action<bool, int>? callback = null) => Ask("social_recommend_friends", null, answer =>
    {
        bool isGood = ResponseGetRecommendFriendList(answer);
        callback?.Invoke(isGood, isGood ? Done : answer == null ? NoAnswer : Refused);
    });

    /// <summary>The strongest come first.</summary>
    static bool ResponseGetRecommendFriendList(Reply? answer)
    {
        if (answer is not { IsGood: true }) return false;

        RecommendFriendDic.Clear();
        var entries = (answer.Data as Dictionary<string, object?>)?.GetValueOrDefault("data") as Dictionary<string, object?> ?? [];
        foreach (var who in entries.Values.OfType<Dictionary<string, object?>>().Select(ReadPlayer).OrderByDescending(static who => who.Power)) RecommendFriendDic[who.UID] = who;
        return HasGetRecommendFriends = true;
    }

    /// <param name="callback">Who has this tag, or null and why: 1 nobody, 2 no answer, 3 another failure.</param>
    public void RequestSearchFriend(string tag, Action<FriendData?, int>? callback) =>
        Ask("social_search_friend_by_tag", reply => DataOf(reply) is not { } found || string.Equals(ServerUtils.GetString(found, "tag"), tag, StringComparison.OrdinalIgnoreCase), answer =>
        {
            var found = answer?.Message == "Not Found" ? null : DataOf(answer);
            callback?.Invoke(found == null ? null : ReadPlayer(found), found != null ? Done : answer == null ? SearchWithoutAnswer : answer.Message == "Not Found" ? NotFound : SearchFailed);
        }, ("tag", tag));

    public void RequestInviteFriend(string uid, Action<bool>? callback = null)
    {
        GameTaskHandler.TryTriggerAction(GameActionTypeID.FriendSendRequest, 1, isTotal: false);
        AskAbout("social_invite_friend", uid, static who => RecommendFriendDic.Remove(who), callback);
        Tell("request_friend");
    }

    public void RequestBatchInvite(IReadOnlyList<string> uids, Action<bool>? callback = null)
    {
        GameTaskHandler.TryTriggerAction(GameActionTypeID.FriendSendRequest, uids.Count, isTotal: false);
        Ask("social_batch_invite", reply => reply.Data is not List<object?> list || Named(list).All(uids.Contains), answer =>
        {
            bool isGood = answer is { IsGood: true, Data: List<object?> };
            foreach (string uid in isGood ? Named((List<object?>)answer!.Data!) : []) RecommendFriendDic.Remove(uid);
            callback?.Invoke(isGood);
        }, ("friend_uids", string.Join(',', uids)));
    }

    static IEnumerable<string> Named(List<object?> list) => list.OfType<Dictionary<string, object?>>().Select(static entry => ServerUtils.GetString(entry, "friend_uid")).Where(static uid => uid != "");

    public void RequestAcceptFriend(string uid, Action<bool>? callback = null) =>
        Ask("social_accept_friend", reply => DataOf(reply) is not { } data || ServerUtils.GetString(data, "uid") == uid, answer =>
        {
            bool isGood = DataOf(answer) is { } data && ResponseAcceptFriend(ReadPlayer(data));
            callback?.Invoke(isGood);
            if (!isGood) return;

            Tell("add_friend_success");
            TryCheckFriendHaveAction();
        }, ("friend_uid", uid));

    static bool ResponseAcceptFriend(FriendData who)
    {
        if (who.UID == "") return true;

        MyFriendDic.TryAdd(who.UID, who);
        MyFriendCount = MyFriendDic.Count;
        MsgInviteDic.Remove(who.UID);
        return true;
    }

    public void RequestDeclineFriend(string uid, Action<bool>? callback = null) => AskAbout("social_decline_friend", uid, static who => MsgInviteDic.Remove(who), callback);

    public void RequestDeleteFriend(string uid, Action<bool>? callback = null) => AskAbout("social_delete_friend", uid, static who =>
    {
        MyFriendDic.Remove(who);
        MyFriendCount = MyFriendDic.Count;
    }, callback);

    static void AskAbout(string function, string uid, Action<string> change, Action<bool>? callback) => Ask(function, Names(uid), answer =>
    {
        bool isGood = DataOf(answer) != null;
        if (isGood) change(uid);
        callback?.Invoke(isGood);
    }, ("friend_uid", uid));
}
