namespace Nimbrook;

// What has happened next door since the player was last here.
public sealed partial class FirestoreSocialDataManager
{
    const float LongestMask = 5;
    const int ManyLikes = 6;
    const int Refuse = 0, Accept = 1;

    /// <summary>Asks for everything that the HUD and the friends panel show at first.</summary>
    public void RequestSocialInit(bool showMask, Action<bool>? callback = null)
    {
        var mask = showMask ? UIMostTopInteractiveMask.Instance.Alive() : null;
        if (mask != null) mask.Open(LongestMask);
        Ask("social_init", null, answer =>
        {
            mask.Alive()?.Close();
            bool isGood = ResponseSocialInit(answer);
            callback?.Invoke(isGood);
            if (!isGood) return;

            UIPanel_MainPanel.UpdateFrienState();
            GoOnTaking().Forget();
        }, (Memory, LocalSaveManager.GetString(MemoryKey, "")));
    }

    bool ResponseSocialInit(Reply? answer)
    {
        if (DataOf(answer) is not { } data) return false;

        FriendTag = ServerUtils.GetString(data, "tag");
        InviteNum = ServerUtils.GetInt(data, "invite_num");
        LikesCount = ServerUtils.GetInt(data, "likes");
        MyFriendCount = ServerUtils.GetInt(data, "friendcount");
        TaskAssistCount = ServerUtils.GetInt(data, "task_assist");
        GiftProcess = GiftLeftSendCount = GiftLeftRecieveCount = 0;
        ReadGiftCounts(data);
        SendedGiftIdList.Clear();
        SendedGiftIdList.AddRange(ServerUtils.GetString(data, "target_send").Split(',', StringSplitOptions.RemoveEmptyEntries));
        ReadMessages(data.GetValueOrDefault("messages"));
        SelfTaskHelpData = ReadOwnTask(data.GetValueOrDefault("daily_task"));
        ReadBlocked(data);
        ReadComplaint(data);
        TellOfLikes(data);
        HasSocialInit = true;
        return true;
    }

    static TaskHelpData? ReadOwnTask(object? own)
    {
        if (own is not Dictionary<string, object?> entry) return null;

        var task = ReadTask(entry);
        if (entry.GetValueOrDefault("completed") is Dictionary<string, object?> helper && helperFacts.All(helper.ContainsKey))
        {
            var who = ReadPlayer(helper);
            task.SetCompleted(who.UID, who.Name, who.Avatar, who.Power, who.Gender, who.Likes, who.Tag);
        }
        return task;
    }

    static readonly string[] helperFacts = ["uid", "name", "image", "power", "gender", "likes"];

    /// <summary>A letter says who liked the camp.</summary>
    static void TellOfLikes(Dictionary<string, object?> data)
    {
        int count = ServerUtils.GetInt(data, "recentlikecount");
        if (count < 1) return;

        LocalDB.CheckLikesCount(count);
        if (data.GetValueOrDefault("recentlikeusers") is not List<object?> { Count: > 0 } users) return;

        string text = Letter.Line(count >= ManyLikes ? "UI/Mail/MailMoreLike" : "UI/Mail/MailLittleLike", count, string.Join(", ", users));
        new Letter("Dialogs/FriendLetter", text, TimeC.Cn.Now.Date.AddDays(2)).Carry([]);
    }

    public void RequestGetMessages(Action<bool>? callback = null) => Ask("social_friend_messages", null, answer =>
    {
        bool isGood = answer is { IsGood: true };
        if (isGood) ReadMessages(answer!.Data);
        callback?.Invoke(isGood);
    });

    void ReadMessages(object? messages)
    {
        MsgInviteDic.Clear();
        MsgGiftList.Clear();
        MsgHelpDic.Clear();
        lastRequestMsgTime = Time.RealNow;
        foreach (var message in (messages as Dictionary<string, object?>)?.Values.OfType<Dictionary<string, object?>>() ?? []) Read(message);
    }

    static void Read(Dictionary<string, object?> message)
    {
        string uid = ServerUtils.GetString(message, "uid");
        switch (ServerUtils.GetString(message, "type"))
        {
            case "": break;
            case "invite": MsgInviteDic[uid] = ReadPlayer(message); break;
            case "daily_task":
                if (message.GetValueOrDefault("content") is not Dictionary<string, object?> content || content.GetValueOrDefault("completed") != null) break;
                if (ReadTask(content) is not { } task || TimeC.Cn.GetEpochTimestampFromNow() >= task.EndTime) break;

                MsgHelpDic[uid] = task;
                LocalDB.UpdateFriendHelpIDs(uid);
                break;
            default:
                if (!MsgGiftList.Contains(uid)) MsgGiftList.Add(uid);
                break;
        }
    }

    /// <param name="msgType">"invite": everybody who would like to be a friend.</param>
    /// <param name="opType">1 accepts them, 0 refuses them.</param>
    public void RequestHandleAllMsg(string msgType, int opType, Action<bool, int>? callback = null) =>
        Ask("social_handle_all_message", reply => DataOf(reply) is not { } data || ServerUtils.GetInt(data, "op_type") == opType, answer =>
        {
            bool isGood = ResponseHandleAllMsg(answer, out int done);
            callback?.Invoke(isGood, done);
            if (isGood) TryCheckFriendHaveAction();
        }, ("msg_type", msgType), ("op_type", $"{opType}"));

    static bool ResponseHandleAllMsg(Reply? answer, out int opType)
    {
        opType = Refuse;
        if (DataOf(answer) is not { } data || data.GetValueOrDefault("data") is not List<object?> list || !data.ContainsKey("msg_type") || !data.ContainsKey("op_type")) return false;

        opType = ServerUtils.GetInt(data, "op_type");
        foreach (var entry in ServerUtils.GetString(data, "msg_type") == "invite" ? list.OfType<Dictionary<string, object?>>() : [])
        {
            if (opType == Accept && ReadPlayer(entry) is { UID: not "" } friend) MyFriendDic.TryAdd(friend.UID, friend);
            MsgInviteDic.Clear();
        }
        MyFriendCount = MyFriendDic.Count;
        return true;
    }
}
