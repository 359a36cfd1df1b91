namespace Nimbrook;

public sealed partial class QuenbySdkListener
{
    public static event Action<string, string>? OnCloudFunctionResult;     // function, the whole answer
    public static event Action<string>? OnCloudFunctionFailed;             // function|reason
    public static event Action<bool>? Event_OnUserProtocol;
    public static event Action<bool>? Event_CheckPreLoginState;
    public static event Action<int, string>? Event_LoginResult;            // 0 good, 1 failed, 2 nothing to log in with
    public static event Action<int>? VerifyDelegate;                       // 0 good, 1 failed, 2 cancelled
    public static event Action? Event_RequireWXLogin;

    /// <summary>The pieces of an answer that have arrived, by index.</summary>
    sealed class Pieces(int count)
    {
        public readonly int Count = count;
        public readonly SortedDictionary<int, string> Parts = [];
    }

    readonly Dictionary<string, Pieces> unfinishedAnswers = [];

    bool ReceiveAccount(string message, string text)
    {
        switch (message)
        {
            case "cloudFuncSuccess": cloudFuncSuccess(text); return true;
            case "cloudFuncFail": cloudFuncFail(text); return true;
            case "onUserProtocol": Tell(Event_OnUserProtocol, heard => heard(text == "0")); return true;
            case "onWXPreLogState": onWXPreLogState(text); return true;
            case "onWXLogSuccess": onWXLogSuccess(text); return true;
            case "onWXLogFailed": onWXLogFailed(text); return true;
            case "onWXUninstall": Tell(Event_LoginResult, heard => heard(2, text)); return true;
            case "IdVerifySuccess": Tell(VerifyDelegate, heard => heard(0)); return true;
            case "IdVerifyFailed": Tell(VerifyDelegate, heard => heard(1)); return true;
            case "IdVerifyCancel": Tell(VerifyDelegate, heard => heard(2)); return true;
            case "RequireWXLogin": Tell(Event_RequireWXLogin, heard => heard()); return true;
            case "onWXSwitchAccount": SwitchAccount(); return true;
            case "onWXLogout": if (GameCfgC.GetAppId() == AppId.M4399) App.Quit(); return true;
            default: return false;
        }
    }

    public static void onWXPreLogState(string text) => Tell(Event_CheckPreLoginState, heard => heard(text == "0"));
    public static void onWXLogSuccess(string text) => Tell(Event_LoginResult, heard => heard(0, text));
    public static void onWXLogFailed(string text) => Tell(Event_LoginResult, heard => heard(1, text));
    public static void cloudFuncFail(string text) => Tell(OnCloudFunctionFailed, heard => heard(text));

    static void SwitchAccount()
    {
        var channel = GameCfgC.GetAppId();
        if (channel is not (AppId.Thunder or AppId.Aligame)) return;

        QuenbySdk.Logout();
        if (channel == AppId.Thunder) App.Quit();
    }

    /// <summary>Answers come in pieces, in any order. A piece that does not fit to those held begins a new answer.</summary>
    public void cloudFuncSuccess(string text)
    {
        if (QuenbyJson.Deserialize(text) is not Dictionary<string, object?> piece) throw new FormatException("unreadable piece of an answer");

        string function = ServerUtils.GetString(piece, "funcKey");
        int count = Math.Max(1, ServerUtils.GetInt(piece, "count")), index = ServerUtils.GetInt(piece, "index");
        if (!unfinishedAnswers.TryGetValue(function, out var held) || held.Count != count || held.Parts.ContainsKey(index))
            unfinishedAnswers[function] = held = new(count);
        held.Parts[index] = ServerUtils.GetString(piece, "data");
        if (held.Parts.Count < count) return;

        unfinishedAnswers.Remove(function);
        string answer = string.Concat(held.Parts.Values);
        Tell(OnCloudFunctionResult, heard => heard(function, answer));
    }
}
