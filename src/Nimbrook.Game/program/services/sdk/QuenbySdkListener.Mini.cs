namespace Nimbrook;

// What a platform for mini-games says.
public sealed partial class QuenbySdkListener
{
    public static event Action<Dictionary<string, object?>>? Event_OnShowWithDict;     // how the game was opened
    public static event Action? Event_StartRecordScreenSuccess, Event_StopRecordScreenComplete;
    public static event Action<int, string>? Event_StartRecordScreenError, Event_StopRecordScreenError;
    public static event Action<string>? Event_StartRecordScreenTimeOut;                // the file
    public static event Action<Dictionary<string, object?>>? Event_ShareVideoSuccess;
    public static event Action? Event_ShareVideoCancel;
    public static event Action<bool>? Event_CheckSceneSuccess;                         // whether there is a side bar
    public static event Action? Event_CheckSceneComplete, Event_NavigateToSceneSuccess, Event_NavigateToSceneComplete;
    public static event Action<bool>? Event_OnClipboardComplete;

    public static void OnShowWithDict(Dictionary<string, object?> param) => Raise(Event_OnShowWithDict, heard => heard(param), $"OnShowWithDict param:{QuenbyJson.Serialize(param)}");

    public static void OnStartRecordScreenSuccess() => Raise(Event_StartRecordScreenSuccess, static heard => heard(), "OnStartRecordScreenSuccess ");
    public static void OnStartRecordScreenError(int code, string msg) => Raise(Event_StartRecordScreenError, heard => heard(code, msg), $"OnStartRecordScreenError code:{code}, msg:{msg}");
    public static void OnStopRecordScreenComplete() => Raise(Event_StopRecordScreenComplete, static heard => heard(), "OnStopRecordScreenComplete");
    public static void OnStopRecordScreenError(int code, string msg) => Raise(Event_StopRecordScreenError, heard => heard(code, msg), $"OnStopRecordScreenError code:{code}, msg:{msg}");

    public static void OnShareVideoSuccess(Dictionary<string, object?> param) => Raise(Event_ShareVideoSuccess, heard => heard(param), $"OnShareVideoSuccess {QuenbyJson.Serialize(param)}");
    public static void OnShareVideoCancel() => Raise(Event_ShareVideoCancel, static heard => heard(), "OnShareVideoCancel");

    public static void OnCheckSceneSuccess(bool flag) => Raise(Event_CheckSceneSuccess, heard => heard(flag), $"OnCheckSceneSuccess {flag}");
    public static void OnCheckSceneComplete() => Raise(Event_CheckSceneComplete, static heard => heard(), "OnCheckSceneComplete");
    public static void OnNavigateToSceneSuccess() => Raise(Event_NavigateToSceneSuccess, static heard => heard(), "OnNavigateToSceneSuccess");
    public static void OnNavigateToSceneComplete() => Raise(Event_NavigateToSceneComplete, static heard => heard(), "OnNavigateToSceneComplete");
    public static void OnClipboardComplete(bool success) => Tell(Event_OnClipboardComplete, heard => heard(success));

    /// <summary>The platform puts the game away, and may end it without another word.</summary>
    public static void OnWxHideFunc()
    {
        QuenbySdk.OnPause();
        QuenbySdk.OnStop();
        QuenbySdk.OnDestroy();
    }

    public static void OnWxShowFunc() => QuenbySdk.OnResume();

    static void Raise<T>(T? subscribers, Action<T> call, string line) where T : Delegate
    {
        Log.Info(line);
        Tell(subscribers, call);
    }
}
