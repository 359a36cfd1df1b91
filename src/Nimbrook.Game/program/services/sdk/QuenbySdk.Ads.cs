namespace Nimbrook;

public static partial class QuenbySdk
{
    public enum FullAdType { once, back, flash, settle, none }

    public enum AdEventType
    {
        FullAdLoadCompleted = 1, FullAdLoadFailed, RewardAdLoadFailed, RewardAdLoadCompleted, RewardAdShown, RewardAdShowFinished,
        RewardAdShowFailed, RewardAdClosed, RewardAdClicked, FullAdClosed, FullAdShown, FullAdClicked, BannerAdClicked, CrossAdClicked,
        AdLoadCompleted, AdLoadFailed, AdShown, AdClosed, AdClicked, IconAdClicked, NativeAdClicked,
    }

    public const int ADTYPE_OTHER = -1, ADTYPE_INTERTITIAL = 1, ADTYPE_VIDEO = 2, ADTYPE_BANNER = 3, ADTYPE_ICON = 4, ADTYPE_NATIVE = 5;
    public const string M_START = "start", M_PAUSE = "pause", M_PASSLEVEL = "passlevel", M_PASSLEVEL_1 = "passlevel1", M_CUSTOM = "custom";
    public const int POS_BANNER_LEFT_TOP = 1, POS_BANNER_LEFT_BOTTOM = 2, POS_BANNER_MIDDLE_TOP = 3, POS_BANNER_MIDDLE_BOTTOM = 4, POS_BANNER_MIDDLE_MIDDLE = 5,
        POS_BANNER_RIGHT_TOP = 6, POS_BANNER_RIGHT_BOTTOM = 7, POS_BANNER_LEFT_MIDDLE = 8, POS_BANNER_RIGHT_MIDDLE = 9;
    public const int ANIMATE_BANNER_NONE = 0, ANIMATE_BANNER_TOP = 1, ANIMATE_BANNER_BOTTOM = 2, ANIMATE_BANNER_LEFT = 4, ANIMATE_BANNER_RIGHT = 8, ANIMATE_BANNER_ROTATION = 16;  // bits

    // The advert on coming back: only after a real absence, and not right after another advert or a native screen.
    static string backHomePlacement = M_CUSTOM;
    static bool isBackHomeAdOn, isBackHomeAdArmed;
    static double minPause = 1000, minSinceLast = 1000;     // milliseconds
    static double lastNativeScreen, pausedAt;               // milliseconds of the game's clock

    public static void InitBackHomeAd(string adPos, int minPauseMillisecond) => (backHomePlacement, minPause) = (adPos, minPauseMillisecond);
    public static void enableBackHomeAd(bool enabled) => isBackHomeAdOn = enabled;
    public static void BackHomeAdTimeDelta(int minAdTimeDelta) => minSinceLast = minAdTimeDelta;

    static void ArmBackHomeAd()
    {
        if (!isBackHomeAdOn) return;

        double now = GetCurrentTimeInMills();
        isBackHomeAdArmed = now - lastNativeScreen > minSinceLast;
        if (isBackHomeAdArmed) lastNativeScreen = 0;
        pausedAt = now;
    }

    static void TryShowBackHomeAd()
    {
        if (!isBackHomeAdOn || !isBackHomeAdArmed || lastNativeScreen > 0) return;

        isBackHomeAdArmed = false;
        if (GetCurrentTimeInMills() - pausedAt > minPause) ShowAd(backHomePlacement, FullAdType.back);
    }

    /// <summary>Opens a native screen over the game, and remembers when.</summary>
    static void Open(string method, params object?[] arguments)
    {
        lastNativeScreen = GetCurrentTimeInMills();
        Tell(method, arguments);
    }

    public static void ShowAd(string tag) => Open("showFullAd", tag);

    public static void ShowAd(string tag, FullAdType adType)
    {
        minSinceLast = adType == FullAdType.back ? 2000 : 60000;
        ShowAd(tag);
    }

    public static bool HasInterstitial(string tag) => Ask(false, "hasFull", tag);
    public static void ShowMore() => Open("moreGame");

    public static bool HasRewardAd() => Ask(false, "hasRewardAd");
    public static bool HasRewardAd(string tag) => Ask(false, "hasRewardAd", tag);
    public static void ShowRewardAd(int rewardId) => Open("showRewardAd", rewardId);
    public static void ShowRewardAd(string tag, int rewardId) => Open("showRewardAd", tag, rewardId);
    public static bool HasRewardedInterstitial() => Ask(false, "hasRewardedInterstitial");
    public static void ShowRewardedInterstitial(int rewardId) => Open("showRewardedInterstitial", rewardId);
    public static void ShowRewardedInterstitial(string tag, int rewardId) => Tell("showRewardedInterstitial", tag, rewardId);

    public static bool HasBanner(string tag) => Ask(false, "hasBanner", tag);
    public static void ShowBanner(int pos) => Tell("showBanner", pos);
    public static void ShowBanner(string tag, int pos) => Tell("showBanner", tag, pos);
    public static void ShowBanner(string tag, int pos, int animate) => Tell("showBanner", tag, pos, animate);
    public static void CloseBanner() => Tell("closeBanner");

    /// <summary>Adverts that lie within the game's own picture, in pixels.</summary>
    public static bool HasNativeAd(string tag) => Ask(false, "hasNative", tag);
    public static void ShowNativeAd(string tag, int yPercent) => Tell("showNative", tag, yPercent);
    public static bool ShowNativeAd(string tag, int xPixel, int yPixel, string configJson) => Ask(false, "showNativeBanner", tag, xPixel, yPixel, configJson);
    public static bool ShowNativeAdWithFrame(string tag, float xPixel, float yPixel, float width, float height, string configJson) =>
        Ask(false, "showNativeBanner", tag, xPixel, yPixel, width, height, configJson);
    public static void CloseNativeAd(string tag) => Tell("closeNativeBanner", tag);
    public static void HideNativeAd(string tag) => Tell("hideNative", tag);
}
