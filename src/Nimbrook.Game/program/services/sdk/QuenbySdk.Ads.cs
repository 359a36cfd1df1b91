/*
 * Opens adverts through the native services and decides whether one is due when the player comes
 * back. ArmBackHomeAd notes the time of leaving and whether enough time has passed since the last
 * native screen, and TryShowBackHomeAd later checks that and the length of the absence. Open ties
 * the two together by recording when each full-screen or reward advert was opened.
 */
namespace Nimbrook;

public static partial class QuenbySdk
{
    public enum FullAdType { once, back, flash, settle, none }

    public enum AdEventType
    {
        /// <summary>
        /// Counts up from 1, so RewardAdLoadFailed is 3 and NativeAdClicked 21. A name put in
        /// between would shift the numbers after it.
        /// </summary>
        FullAdLoadCompleted = 1, FullAdLoadFailed, RewardAdLoadFailed, RewardAdLoadCompleted, RewardAdShown, RewardAdShowFinished,
        RewardAdShowFailed, RewardAdClosed, RewardAdClicked, FullAdClosed, FullAdShown, FullAdClicked, BannerAdClicked, CrossAdClicked,
        AdLoadCompleted, AdLoadFailed, AdShown, AdClosed, AdClicked, IconAdClicked, NativeAdClicked,
    }

    public const int ADTYPE_OTHER = -1, ADTYPE_INTERTITIAL = 1, ADTYPE_VIDEO = 2, ADTYPE_BANNER = 3, ADTYPE_ICON = 4, ADTYPE_NATIVE = 5;
    public const string M_START = "start", M_PAUSE = "pause", M_PASSLEVEL = "passlevel", M_PASSLEVEL_1 = "passlevel1", M_CUSTOM = "custom";

    // The advert on coming back: only after a real absence, and not right after another advert or a native screen.
    static string backHomePlacement = M_CUSTOM;
    static bool isBackHomeAdOn, isBackHomeAdArmed;
    static double minPause = 1000, minSinceLast = 1000;     // milliseconds
    static double lastNativeScreen, pausedAt;               // milliseconds of the game's clock

    public static void InitBackHomeAd(string adPos, int minPauseMillisecond) => (backHomePlacement, minPause) = (adPos, minPauseMillisecond);
    public static void enableBackHomeAd(bool enabled) => isBackHomeAdOn = enabled;

    static void ArmBackHomeAd()
    {
        if (!isBackHomeAdOn) return;

        double now = GetCurrentTimeInMills();
        // With the initial 1000, leaving 500 ms after a native screen does not arm the advert;
        // leaving 1500 ms after it does.
        isBackHomeAdArmed = now - lastNativeScreen > minSinceLast;
        // Zero means that no native screen has opened since arming, so a value above zero in
        // TryShowBackHomeAd shows that one has.
        if (isBackHomeAdArmed) lastNativeScreen = 0;
        pausedAt = now;
    }

    static void TryShowBackHomeAd()
    {
        if (!isBackHomeAdOn || !isBackHomeAdArmed || lastNativeScreen > 0) return;

        // Cleared before the length is checked, so a short absence uses up the arming too. With
        // 1000 ms as the minimum, 1000 is too short and 1001 is enough.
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
        // Sets the gap for the next arming: 2 seconds after an advert on coming back, 60 after
        // other types. After a settle advert, leaving 30 seconds later arms nothing. The overload
        // with only a tag keeps the gap as it was.
        minSinceLast = adType == FullAdType.back ? 2000 : 60000;
        ShowAd(tag);
    }

    public static bool HasInterstitial(string tag) => Ask(false, "hasFull", tag);

    public static bool HasRewardAd() => Ask(false, "hasRewardAd");
    public static bool HasRewardAd(string tag) => Ask(false, "hasRewardAd", tag);
    public static void ShowRewardAd(int rewardId) => Open("showRewardAd", rewardId);
    public static void ShowRewardAd(string tag, int rewardId) => Open("showRewardAd", tag, rewardId);

    /// <summary>
    /// Banners go through Tell rather than Open, so they do not delay the advert on coming back.
    /// </summary>
    public static void ShowBanner(int pos) => Tell("showBanner", pos);
    public static void ShowBanner(string tag, int pos) => Tell("showBanner", tag, pos);
    public static void ShowBanner(string tag, int pos, int animate) => Tell("showBanner", tag, pos, animate);
}
