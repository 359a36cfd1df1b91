namespace Nimbrook;

public static partial class QuenbySdk
{
    public enum NetworkStatus { StatusUnknown = -1, StatusNotReachable, StatusReachableViaWWAN, StatusReachableViaWiFi, StatusReachable }

    static bool isProgressBarShown;

    public static void CopyText(string str) => Tell("copyText", str);
    public static void Share() => Open("share");
    public static void Rate() => Open("rate");
    public static void Toast(string message) => Tell("toast", message);
    public static bool HasNotch() => Ask(true, "hasNotch");
    public static int GetNotchHeight() => Ask(0, "getNotchHeight");
    public static void OpenAlbum() => Tell("openAlbum");

    /// <param name="delay">Seconds. Of each tag the last one counts.</param>
    public static void PushNotification(string tag, string title, string subtitle, long delay, bool autoCancel) => Tell("push", tag, title, subtitle, delay, autoCancel);
    public static void CancelAllNotification() => Tell("cancelAllNotification");
    public static bool IsMiniIOSSystem() => false;
    public static void SetPreferredFramesPerSecond(int frames) => Time.MaxFrameRate = frames;

    public static void ShowAIHelp(string entranceId, string meta) => Tell("showAIHelp", entranceId, meta);
    public static bool IsAIHelpInitialized() => Ask(false, "isAIHelpInitialized");
    public static void LoadAIHelpUnreadMessageCount(bool onlyOnce) => Tell("loadAIHelpUnreadMessageCount", onlyOnce);

    public static void ShowProgressBar()
    {
        isProgressBarShown = isOpen;
        Tell("showProgressBar");
    }
}
