namespace Nimbrook;

// What only the edition for mini-game platforms has. Elsewhere these do nothing.
public static partial class QuenbySdk
{
    public static IMiniServices? Mini { get; internal set; }

    public static void StartRecordScreen(bool isRecordAudio, int maxRecordTime) => Mini?.StartRecordScreen(isRecordAudio, maxRecordTime);
    public static void StopRecordScreen() => Mini?.StopRecordScreen();
    public static int GetRecordDuration() => Mini?.GetRecordDuration() ?? 0;
    public static void ShareVideo() => Mini?.ShareVideo();

    public static void CheckScene() => Mini?.CheckScene();
    public static void NavigateToScene() => Mini?.NavigateToScene();
    public static bool IsFromSidebarCard() => Mini?.IsFromSidebarCard() == true;

    public static void RequestSubscribeSystemMessage(IReadOnlyList<string> tmplIds, Action<Dictionary<string, string>> success, Action<double, string> fail) =>
        Mini?.RequestSubscribeSystemMessage(tmplIds, success, fail);
}
