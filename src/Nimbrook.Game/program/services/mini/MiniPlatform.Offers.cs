/*
 * Times screen recordings, shares them, and handles the side bar and the questions about notices
 * through the local services. Requests go out with local.Call, and what the player decides comes
 * back through Takes, which runs AnswerShare, OpenedFromSideBar or AnswerNotices when the next
 * frame begins. The results of recording and the scene check need no such message and are put off
 * to the next frame here.
 */
namespace Brevin.MiniGame;

// Clips of the screen, the side bar and notices.
sealed partial class MiniPlatform : IMiniServices
{
    const string Notice = "notice ";
    const int Refused = 1;                                  // the code of whatever does not work

    double recordingBegan;
    int recorded;                                           // milliseconds
    Action<Dictionary<string, string>>? noticesAnswered;
    IReadOnlyList<string> noticesAsked = [];

    string HowRecordingGoes => local.Call("record") as string ?? "";

    public void StartRecordScreen(bool isRecordAudio, int maxRecordTime)
    {
        // Refusal returns before the reset, so recorded keeps the length of the earlier clip.
        if (HowRecordingGoes == "no-start") { App.AtNextFrame(static () => QuenbySdkListener.OnStartRecordScreenError(Refused, "no recorder")); return; }

        (recordingBegan, recorded) = (Time.RealNow, 0);
        App.AtNextFrame(QuenbySdkListener.OnStartRecordScreenSuccess);
    }

    public void StopRecordScreen()
    {
        if (HowRecordingGoes == "no-stop") { App.AtNextFrame(static () => QuenbySdkListener.OnStopRecordScreenError(Refused, "the recorder does not answer")); return; }

        // Seconds become whole milliseconds: 12.5 s gives 12500, which ShareVideo shows as 0:12.
        recorded = (int)((Time.RealNow - recordingBegan) * 1000);
        App.AtNextFrame(QuenbySdkListener.OnStopRecordScreenComplete);
    }

    public int GetRecordDuration() => recorded;

    public void ShareVideo() => local.Call("shareVideo", $"{TimeSpan.FromMilliseconds(recorded):m\\:ss}");

    static void AnswerShare(bool isShared)
    {
        if (isShared) QuenbySdkListener.OnShareVideoSuccess([]);
        else QuenbySdkListener.OnShareVideoCancel();
    }

    public void CheckScene() => App.AtNextFrame(static () =>
    {
        QuenbySdkListener.OnCheckSceneSuccess(true);
        QuenbySdkListener.OnCheckSceneComplete();
    });

    public void NavigateToScene() => local.Call("navigateToScene");
    public bool IsFromSidebarCard() => local.Call("isFromSidebarCard") is true;

    static void OpenedFromSideBar()
    {
        QuenbySdkListener.OnNavigateToSceneSuccess();
        QuenbySdkListener.OnNavigateToSceneComplete();
        QuenbySdkListener.OnShowWithDict(new() { ["launch_from"] = "sidebar" });
    }

    public void RequestSubscribeSystemMessage(IReadOnlyList<string> tmplIds, Action<Dictionary<string, string>> success, Action<double, string> fail)
    {
        // One question at a time: a second one fails with code 1, and the first keeps its
        // callback.
        if (noticesAnswered != null) { App.AtNextFrame(() => fail(Refused, "the player is being asked")); return; }

        (noticesAsked, noticesAnswered) = (tmplIds, success);
        local.Call("askForNotices", string.Join("\n", tmplIds.Select(MessageSubscriptionC.Instance.NameOf)));
    }

    void AnswerNotices(string answer)
    {
        var tell = noticesAnswered;
        // Cleared before the callback runs, so that the callback may ask again at once without
        // being refused.
        noticesAnswered = null;
        // The one answer holds for each id of the question, and is stored under "notice " plus the
        // id.
        foreach (string id in noticesAsked) SetLocalString(Notice + id, answer);
        tell?.Invoke(noticesAsked.ToDictionary(static id => id, _ => answer));
    }
}
