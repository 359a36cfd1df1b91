namespace Nimbrook;

public static partial class QuenbySdk
{
    public enum SnsEventType
    {
        LoginSuccess = 1, LoginFailed, InviteSuccess, InviteFailed, ChallengeSuccess, ChallengeFailed, LikeSuccess, LikeFailed, ShareSuccess, ShareFailed, ShareCancel,
    }

    /// <summary>How often a message of the device comes again.</summary>
    public enum LocalPushType
    {
        NoCycle = 0, YearCycle = 4, MonthCycle = 8, DayCycle = 16, HourCycle = 32, MinuteCycle = 64, SecondCycle = 128, WeekDayCycle = 512, WeekDayOrDinalCycle = 1024,
    }

    public const string ShareHashTag = "#Nimbrook";
    public static void ShareWithURL(string shareID, string url, string quote, string hashTag) => Tell("share", shareID, url, quote, hashTag);
    public static void InAppReview() => Tell("inAppReview");
    public static void CheckUpdate() => Tell("checkUpdate");
    public static void Alert(string title, string message) => Open("alert", title, message);
    public static void DisplayUrl(string title, string url) => Tell("displayUrl", title, url);
    public static void OpenAlbum() => Tell("openAlbum");
    public static void OpenPhoto() => Tell("openCamera");
    public static void JoinQQGroup(string id, string key) => Tell("joinQQGroup", id, key);
    public static bool IsNetworkConnected() => Ask(true, "isNetworkConnected");
    public static int GetNotchHeight() => Ask(0, "getNotchHeight");
    public static bool IsIPhoneX() => false;

    public static bool IsNotificationEnabled() => Ask(false, "isNotificationEnabled");
    public static void OpenNotificationSettings() => Tell("openNotificationSettings");
    public static void PushNotification(string tag, string title, string subtitle, long delay, bool autoCancel) => Tell("push", tag, title, subtitle, delay, autoCancel);
    public static void CancelNotification(string tag) => Tell("cancelNotification", tag);
    public static void CancelAllNotification() => Tell("cancelAllNotification");
    public static void InAppMessageDismissed() => Tell("inAppMessageDismissed");
    public static void InAppMessageClicked() => Tell("inAppMessageClicked", 0);

    public static void HideProgressBar()
    {
        if (!isProgressBarShown) return;

        isProgressBarShown = false;
        Tell("hideProgressBar");
    }
}
