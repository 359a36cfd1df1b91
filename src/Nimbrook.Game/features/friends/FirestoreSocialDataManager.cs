using MyGame.Task;

namespace Nimbrook;

/// <summary>From where the player went to a neighbour.</summary>
public enum LastState { InHome, InEvent, Infestival, OnShore }

/// <summary>
/// The neighbourhood as the backend knows it: friends, who would like to be one, gifts, likes, and who helps whom. What is shown reads it
/// here; whoever asks for something is always answered.
/// </summary>
public sealed partial class FirestoreSocialDataManager : SingletonClass<FirestoreSocialDataManager>
{
    public const int GiftMaxCountPerDay = 10, TaskAssistMaxCount = 5, MaxFriendCount = 99;
    public const int GiftProcessCount = 30;             // gifts that fill the jar

    const float MessagesStayFresh = 360;                // real seconds

    public static bool HasSocialInit, HasGetFriends, HasGetRecommendFriends;

    // The player
    public static string FriendTag = "";
    public static int LikesCount, MyFriendCount, InviteNum;
    public static int GiftProcess, GiftLeftSendCount;           // the jar, and what is left of today
    public static TaskHelpData? SelfTaskHelpData;       // for which he has asked
    public static int TaskAssistCount;                  // how often he has helped today

    // The others, by their id. Dictionaries are in the order in which they are shown.
    public static readonly OrderedDictionary<string, FriendData> MyFriendDic = [], MsgInviteDic = [], RecommendFriendDic = [];
    public static readonly OrderedDictionary<string, TaskHelpData> MsgHelpDic = [];
    public static readonly List<string> MsgGiftList = [], SendedGiftIdList = [];

    double lastRequestMsgTime;                          // real time; 0 for never

    public static bool IsMyFriend(string uid) => MyFriendDic.ContainsKey(uid);

    /// <summary>Something waits for the player.</summary>
    public static bool HasMessages => MsgInviteDic.Count > 0 || GiftsToTake > 0 || MsgHelpDic.Keys.Any(static uid => WishOf(uid) != null);

    public bool NeedRequestMsgAgin => lastRequestMsgTime < 1 || Time.RealNow - lastRequestMsgTime > MessagesStayFresh;

    /// <summary>Another player has logged in.</summary>
    public void ResetSocial()
    {
        HasSocialInit = HasGetFriends = HasGetRecommendFriends = false;
        (FriendTag, SelfTaskHelpData, Complaint, lastRequestMsgTime) = ("", null, null, 0);
        InviteNum = GiftProcess = GiftLeftSendCount = GiftLeftRecieveCount = TaskAssistCount = 0;
        MyFriendDic.Clear();
        MsgInviteDic.Clear();
        BlockedDic.Clear();
        MsgHelpDic.Clear();
        MsgGiftList.Clear();
        SendedGiftIdList.Clear();
    }

    static void TryCheckFriendHaveAction() => GameTaskHandler.TryTriggerAction(GameActionTypeID.FriendHave, MyFriendCount, isTotal: true);

    static void Tell(string what, int count = 1) => QmAnalyticsHelper.SendPlain("friends_system", (what, count));

    // Questions and answers

    static void Ask(string function, Func<Reply, bool>? belongs, Action<Reply?> done, params (string Key, object? Value)[] body) =>
        CloudAsk.Send(function, Body(body), belongs, done);

    static string Body((string Key, object? Value)[] members) => QuenbyJson.Serialize(members.ToDictionary(static member => member.Key, static member => member.Value));

    /// <summary>A refusal names nobody, and belongs to whoever waits.</summary>
    static Func<Reply, bool> Names(string uid) => reply => !reply.IsGood || reply.Data is not Dictionary<string, object?> data || !data.ContainsKey("friend_uid") || ServerUtils.GetString(data, "friend_uid") == uid;

    static Dictionary<string, object?>? DataOf(Reply? reply) => reply is { IsGood: true, Data: Dictionary<string, object?> data } ? data : null;

    static FriendData ReadPlayer(Dictionary<string, object?> entry) => new(
        ServerUtils.GetString(entry, "uid"), ServerUtils.GetString(entry, "name"), ServerUtils.GetString(entry, "image"), ServerUtils.GetInt(entry, "gender"), ServerUtils.GetInt(entry, "power"),
        ServerUtils.GetInt(entry, "star"),
        ServerUtils.GetLong(entry, "time"),
        ServerUtils.GetInt(entry, "likes"),
        TimeIn(entry, "lastonlinetime"),
        ServerUtils.GetString(entry, "tag"),
        ServerUtils.GetInt(entry, "islet"));

    static long TimeIn(Dictionary<string, object?> entry, string key) =>
        TimeC.Helper.ParseTime(ServerUtils.GetString(entry, key), "yyyyMMddHHmmss") is var time && time > TimeC.Cn.Epoch ? (long)TimeC.Cn.GetTimeStamp(time) : 0;

    static TaskHelpData ReadTask(Dictionary<string, object?> task) => new(
        ServerUtils.GetString(task, "QuestID"), ServerUtils.GetInt(task, "NeedCount"), ServerUtils.GetInt(task, "TotalCount"), ServerUtils.GetInt(task, "RewardGroupIndex"),
        ServerUtils.GetInt(task, "FinishedRewardCount"), ServerUtils.GetBool(task, "IsBuyVip"), ServerUtils.GetLong(task, "EndTime"));
}
