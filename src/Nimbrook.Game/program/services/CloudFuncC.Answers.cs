namespace Nimbrook;

public static partial class CloudFuncC
{
    const int Failed = 0, NotLoggedIn = 401, ServerStopped = 501;

    public static void OnCloudFunctionCallBack(string funcKey, string data)
    {
        if (string.IsNullOrEmpty(funcKey) || string.IsNullOrEmpty(data)) return;

        try
        {
            var parsed = QuenbyJson.Deserialize(data);
            if (parsed == null) { Log.Error($"the answer of {funcKey} is no JSON"); return; }
            if (parsed is not Dictionary<string, object?> answer) { Log.Error($"the answer of {funcKey} is no object"); answer = []; }

            int code = ServerUtils.GetInt(answer, "code");
            if (code == NotLoggedIn) { GameLoginC.CheckRequireWXLogin(); return; }
            if (code == ServerStopped) { GameLoginC.ServerOut(); return; }
            if (mustAnswer.Contains(funcKey) && !open.Remove(funcKey)) return;     // another answer to the same question was taken

            if (answer.TryGetValue("timestamp", out var time)) TimeC.Server.GetServerTimeSuccess(time!);
            if (IsForRankingsOrFriends(funcKey)) NotBuilt.Yet("answers to rankings and friends");
            else if (code == Failed) OnCloudFunctionFail(funcKey, answer, "code is 0");
            else Hand(funcKey, answer);
        }
        catch (Exception error) { Log.Error(error, $"the answer of {funcKey}:"); }
    }

    static bool IsForRankingsOrFriends(string funcName) => funcName != FuncName.Rank_GetBaseRanks &&
        (funcName.StartsWith("rank_", StringComparison.Ordinal) || funcName.StartsWith("festivalrank_", StringComparison.Ordinal) || funcName.StartsWith("social_", StringComparison.Ordinal));

    /// <summary>Gives a good answer to whoever waits for it.</summary>
    static void Hand(string funcName, Dictionary<string, object?> answer)
    {
        switch (funcName)
        {
            case FuncName.User_SetMsg or FuncName.User_SetHourMsg or FuncName.User_RecordPayfee or FuncName.Manage_Keep: return;
            case FuncName.UserSave: CloudSaveTipC.Instance.TrySuccess(); return;
            case FuncName.UserLoginAnonymous: QuenbySdkListener.onWXLogSuccess("UserLoginAnonymous"); return;
            case FuncName.User_RemoveAccount:
                if (Game.Instance) Game.Instance.IsOn = false;     // it would save the player again at its end
                LocalSaveManager.DeleteAll();
                QuenbySdk.ForceQuit();
                return;
            case FuncName.Mail_Delete: NotBuilt.Yet("mail"); return;
        }
        var said = answer.GetValueOrDefault("data");
        if (funcName == FuncName.GetTime && said != null) { TimeC.Server.GetServerTimeSuccess(said); return; }
        if (said is not Dictionary<string, object?> data) { OnCloudFunctionFail(funcName, answer, said == null ? "data is null" : "data is no object"); return; }

        switch (funcName)
        {
            case FuncName.UserCheckName: TakeNameCheck(out var success, out _); success?.Invoke(data); return;
            case FuncName.ApiRemoteConfig: RemoteCfgC.Instance.RequestSuccess(data); return;
            case FuncName.GetLatestVersion: VersionManager.Instance.ResponseGetLatestVersion(data); return;
            case FuncName.UserGet: QmSaveLoad.DownloadSaveDataSuccess(data!); return;
            case FuncName.Rank_GetBaseRanks or FuncName.User_CheckInviteReward: NotBuilt.Yet("the main ranking"); return;
            case FuncName.Api_SeverNotice or FuncName.Mail_Get or FuncName.CDK: NotBuilt.Yet("notices, mail and redeem codes"); return;
            case FuncName.Pay_ConfirmOrder: NotBuilt.Yet("purchases"); return;
        }
    }

    static void TakeNameCheck(out Action<Dictionary<string, object?>>? success, out Action? fail)
    {
        (success, fail) = (nameChecked, nameNotChecked);
        (nameChecked, nameNotChecked) = (null, null);
    }

    /// <summary>Function and reason as the services say them, separated by "|".</summary>
    public static void OnCloudFunctionFail(string result)
    {
        var parts = result.Split('|');
        if (mustAnswer.Contains(parts[0]) && (!open.Remove(parts[0], out var waiting) || waiting.For == Waiting.ForLateAnswer)) return;

        OnCloudFunctionFail(parts[0], null, "form fail:" + (parts.Length > 1 ? parts[1] : ""));
    }

    public static void OnCloudFunctionFail(string funcKey, Dictionary<string, object?>? dict, string reason)
    {
        if (funcKey is not (FuncName.Mail_Get or FuncName.Manage_Keep)) Log.Warn($"cloud function {funcKey}: {reason}");
        switch (funcKey)
        {
            case FuncName.UserCheckName: TakeNameCheck(out _, out var fail); fail?.Invoke(); return;
            case FuncName.ApiRemoteConfig: RemoteCfgC.Instance.RequestFail(); return;
            case FuncName.GetLatestVersion: VersionManager.Instance.Retry(); return;
            case FuncName.UserSave: CloudSaveTipC.Instance.TryFail(); return;
            case FuncName.UserGet: GameLoginC.DownloadFailed(); return;
        }
    }
}
