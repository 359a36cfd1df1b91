namespace Nimbrook;

/// <summary>What the backend tells every player: messages for some days, and when it is open.</summary>
public sealed class ServerNoticeC : SingletonClass<ServerNoticeC>
{
    public enum GetNoticeState { Fail = -1, Loading, Success }

    public sealed record NoticeMsgData(string Title, string Url, string Msg);
    public sealed record NoticeData(DateTime Start, DateTime End, NoticeMsgData Msg);

    public bool confirmNoticeOver;                      // the player has seen what there was to see

    GetNoticeState state;
    DateTime start, end;                                // the backend's hours

    public List<NoticeData> Notice { get; } = [];
    public bool IsServerValid { get; private set; }

    /// <summary>-1, 0 while the answer is on its way, or 1.</summary>
    public int GetNoticeStateSuccess() => (int)state;

    public void RequestNotice() => CloudFuncC.CommonRequest(CloudFuncC.FuncName.Api_SeverNotice, "{}");

    public void ResponseNoticeSuccess(Dictionary<string, object?> data)
    {
        Notice.Clear();
        IsServerValid = ServerUtils.GetBool(data, "server_active");
        (start, end) = (TimeIn(data, "server_start"), TimeIn(data, "server_end"));
        var given = data.GetValueOrDefault("notices");
        if ((given is string text ? QuenbyJson.Deserialize(text) : given) is not List<object?> notices) { ResponseNoticeFail(); return; }

        foreach (var notice in notices.OfType<Dictionary<string, object?>>())
            if (notice.GetValueOrDefault("message") is Dictionary<string, object?> message && message.Values.LastOrDefault() is Dictionary<string, object?> words)
                Notice.Add(new(TimeIn(notice, "start_time"), TimeIn(notice, "end_time"), new(ServerUtils.GetString(words, "title"), ServerUtils.GetString(words, "url"), ServerUtils.GetString(words, "msg"))));
        state = GetNoticeState.Success;
    }

    public void ResponseNoticeFail()
    {
        state = GetNoticeState.Fail;
        Log.Warn("the backend's notices could not be read");
    }

    /// <summary>Some editions are played only while the backend is open.</summary>
    public void CheckIfServerClose()
    {
        if (IsServerValid && TimeC.Cn.Now is var now && (now < start || now > end) && GameCfgC.IsQuDao()) GameLoginC.ServerOut();
    }

    static DateTime TimeIn(Dictionary<string, object?> data, string key) => TimeC.Cn.Epoch.AddSeconds(ServerUtils.GetInt(data, key));
}
