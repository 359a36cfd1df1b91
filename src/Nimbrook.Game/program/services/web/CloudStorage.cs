using Brevin.MiniGame;
using Brevin.Utils;

namespace Brevin.Cloud;

/// <summary>The codes of answers, and two of the way there.</summary>
public static class CloudCode
{
    public const int Fail = 0, Success = 1, UnLogin = 401, ServerStopped = 501;
    public const int NetErr = -114514001, DataErr = -114514002;     // nobody was reached; the answer is no JSON
}

/// <summary>The way to the backend where no publisher's services carry the functions: each is a web request to its own address.</summary>
public static partial class CloudStorage
{
    const int LongContent = 10_000;                                 // characters
    const string RequestUrl = "http://backend.invalid";             // nothing of that name is outside this computer

    const string Functions = """
        manage_cdk manage_get_email manage_del_email manage_feedback_email
        api_remote_config api_delete api_get_click api_timestamp api_latest_version
        user_login user_login_anonymous user_save user_get user_get_wxinfo user_check_wxmsg user_check_name user_check_invite_reward user_set_msg user_set_hour_msg
        pay_payAliOrderLocal pay_queryOrderLocal pay_payWxOrderLocal pay_confirmOrder pay_unConfirmOrder pay_queryOrderDouYin apple_verify_receipt
        rank_init rank_update rank_update_profile rank_get_ranks rank_claim_rewards rank_get_rank_user_info rank_get_user_rank rank_get_base_ranks
        festivalrank_init festivalrank_update festivalrank_update_profile festivalrank_get_ranks festivalrank_claim_rewards festivalrank_get_rank_user_info
        social_view_data social_init social_my_friends social_friends_messages social_accept_friend social_decline_friend social_send_gift social_decline_gift
        social_accept_gift social_recommend_friends social_invite_friend social_search_friend_by_tag social_delete_friend social_confirm_invite social_get_user_info
        social_handle_all_message social_batch_invite social_check_gift_process social_like_click social_handle_gift_message social_task_refresh social_task_assist
        migration_client_move_friends
        api_server_notices api_personal_offers manage_keep user_record_payfee user_remove_account user_get_copies user_keep_copy
        social_hurry social_block social_unblock social_report
        """;

    static readonly Dictionary<string, string> actionMap = new(Functions.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries)
        .Select(static function => KeyValuePair.Create(function, AddressOf(function))))
    {
        [CloudFuncC.FuncName.GetTime] = $"{RequestUrl}/api/get_timestamp",
        ["social_friend_messages"] = AddressOf("social_friends_messages"),     // the game's name for it
    };

    static string AddressOf(string function)
    {
        int end = function.IndexOf('_', StringComparison.Ordinal);
        return $"{RequestUrl}/{function[..end]}/{function[(end + 1)..]}";
    }

    /// <summary>What the game asks. It hears the answer as if the publisher's services had brought it.</summary>
    public static void CallFunction(string action, string content)
    {
        if (BodyOf(action, content) is { } body) _CallFunctionToGame(action, body, HandOver, QuenbySdkListener.cloudFuncFail);
        else QuenbySdkListener.cloudFuncFail(action);
    }

    static void HandOver(string action, string answer) =>
        QuenbySdkListener.Instance.cloudFuncSuccess(QuenbyJson.Serialize(new Dictionary<string, object> { ["funcKey"] = action, ["count"] = 1, ["index"] = 1, ["data"] = answer }));

    /// <summary>Only a good answer counts.</summary>
    public static void CallFunctionToSelf(string action, Dictionary<string, object?>? contentMap, Action<string, string> onSuccess, Action<string> onFail) =>
        CallFunction(action, contentMap, onSuccess, onFail, toGame: false);

    static void CallFunction(string action, Dictionary<string, object?>? contentMap, Action<string, string> onSuccess, Action<string> onFail, bool toGame)
    {
        if (BodyOf(action, contentMap) is not { } content) onFail(action);
        else if (toGame) _CallFunctionToGame(action, content, onSuccess, onFail);
        else _CallFunctionToSelf(action, content, onSuccess, onFail);
    }

    /// <summary>To a whole save the identity is added without reading it: that would take longer than a frame.</summary>
    static string? BodyOf(string action, string content) =>
        content.Length < LongContent ? BodyOf(action, QuenbyJson.Deserialize(content) as Dictionary<string, object?>) : $"{content[..^1]},{BodyOf(action, [])![1..]}";

    static string? BodyOf(string action, Dictionary<string, object?>? content)
    {
        if (content == null) return null;

        AddIdentity(action, content);
        return QuenbyJson.Serialize(content);
    }

    static void AddIdentity(string action, Dictionary<string, object?> content)
    {
        (content["version"], content["os"], content["channel"]) = (MiniGameConfig.versionCode, MiniGameConfig.os, MiniGameConfig.channel);
        if (MiniGameConfig.unionId != "") content["unionid"] = MiniGameConfig.unionId;
        if (action is "pay_payWxOrderLocal" or "pay_payAliOrderLocal") return;

        content["appid"] = MiniGameConfig.appid;
        if (action == CloudFuncC.FuncName.GetLatestVersion) return;

        content["uuid"] = MiniGameConfig.openId;
        if (action is not (CloudFuncC.FuncName.ApiRemoteConfig or CloudFuncC.FuncName.GetTime)) content["login_code"] = MiniGameConfig.LoginCode;
    }

    static void _CallFunctionToGame(string action, string content, Action<string, string> onSuccess, Action<string> onFail)
    {
        if (!actionMap.TryGetValue(action, out var address)) { onFail(action + "|actionMap error"); return; }

        HttpUtil.I.HttpCloudPost(address, content, (code, answer) =>
        {
            if (code is CloudCode.Fail or CloudCode.Success or CloudCode.UnLogin or CloudCode.ServerStopped) onSuccess(action, answer);
            else onFail($"{action}|{code}");
        });
    }

    static void _CallFunctionToSelf(string action, string content, Action<string, string> onSuccess, Action<string> onFail)
    {
        if (!actionMap.TryGetValue(action, out var address)) { onFail(action); return; }

        HttpUtil.I.HttpCloudPost(address, content, (code, answer) =>
        {
            if (code == CloudCode.Success) onSuccess(action, answer);
            else onFail(action);
        });
    }

    /// <summary>What a good answer says.</summary>
    public static Dictionary<string, object?> GetCloudData(string successRespContent) =>
        (QuenbyJson.Deserialize(successRespContent) as Dictionary<string, object?>)?.GetValueOrDefault("data") as Dictionary<string, object?> ?? [];
}
