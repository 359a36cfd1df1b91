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
