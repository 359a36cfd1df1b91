/*
 * Takes reports that come in as plain values and passes them to whoever subscribed to the matching
 * static event. Those that go through Raise also hand over a line of text with their values; those
 * with players' text go through Tell, which gets no such line. A new report has to choose between
 * the two by what it carries.
 */
namespace Nimbrook;

public partial class QuenbySdkListener
{
    /// <summary>Nobody hears of adverts any more.</summary>
    public static void ClearOnAdEvent() => OnAdEvent = null;

    /// <summary>
    /// Being static, the events hold their subscribers until these take themselves off, so a
    /// short-lived object must unsubscribe. An event is null while nobody listens, and is passed on
    /// like that.
    /// </summary>
    public static event Action<string>? Event_ShareVideoFailed;
    public static event Action<int, string>? Event_CheckSceneError, Event_NavigateToSceneError;
    public static event Action<int, int, string>? Event_ReplaceSensitiveWords;
    public static event Action<string>? Event_KeyboardInput, Event_KeyboardConfirm;
    public static event Action? Event_KeyboardComplete;
    public static void OnStartRecordScreenTimeOut(string path) => Raise(Event_StartRecordScreenTimeOut, heard => heard(path), $"OnStartRecordScreenTimeOut path:{path}");
    public static void OnShareVideoFailed(string msg) => Raise(Event_ShareVideoFailed, heard => heard(msg), $"OnShareVideoFailed {msg}");
    public static void OnCheckSceneError(int code, string msg) => Raise(Event_CheckSceneError, heard => heard(code, msg), $"OnCheckSceneError code:{code}, msg:{msg}");
    public static void OnNavigateToSceneError(int code, string msg) => Raise(Event_NavigateToSceneError, heard => heard(code, msg), $"OnNavigateToSceneError code:{code}, msg:{msg}");

    // What players write is not logged.
    public static void OnReplaceSensitiveWords(int code, int result, string content) => Tell(Event_ReplaceSensitiveWords, heard => heard(code, result, content));
    public static void OnKeyboardInput(string text) => Tell(Event_KeyboardInput, heard => heard(text));
    public static void OnKeyboardConfirm(string text) => Tell(Event_KeyboardConfirm, heard => heard(text));
    public static void OnKeyboardComplete() => Tell(Event_KeyboardComplete, static heard => heard());
}
