/*
 * Asks for adverts by placement and decides whether one is due when the player comes back. Open
 * notes the time of each native screen it opens. ArmBackHomeAd compares that time with the present
 * and notes the start of the pause; TryShowBackHomeAd then shows the advert if the pause was long
 * enough.
 */
namespace Nimbrook;

public static partial class QuenbySdk
{
    public enum FullAdType { once, back, flash, settle, none }

    public enum AdEventType
    {
        /// <summary>
        /// Numbered on from 1 in this order, so a value put in between shifts all that follow.
        /// </summary>
        FullAdLoadCompleted = 1, FullAdLoadFailed, RewardAdLoadFailed, RewardAdLoadCompleted, RewardAdShown, RewardAdShowFinished,
        RewardAdShowFailed, RewardAdClosed, RewardAdClicked, FullAdClosed, FullAdShown, FullAdClicked, BannerAdClicked, CrossAdClicked,
        AdLoadCompleted, AdLoadFailed, AdShown, AdClosed, AdClicked, IconAdClicked, NativeAdClicked,
    }

    // The advert on coming back: only after a real absence, and not right after another advert or a native screen.
    static string backHomePlacement = "custom";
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
        // With a gap of 60000 and the last screen at 100000, a pause at 150000 does not arm it,
        // one at 170000 does.
        isBackHomeAdArmed = now - lastNativeScreen > minSinceLast;
        // Zero marks that no screen was opened since arming; Open sets the time again, and
        // TryShowBackHomeAd then refuses.
        if (isBackHomeAdArmed) lastNativeScreen = 0;
        pausedAt = now;
    }

    static void TryShowBackHomeAd()
    {
        if (!isBackHomeAdOn || !isBackHomeAdArmed || lastNativeScreen > 0) return;

        // Disarmed before the pause is measured, so a short absence uses it up as well.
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
        // Sets the gap for the next arming and replaces what BackHomeAdTimeDelta gave: 2 seconds
        // after an advert on coming back, a minute after others.
        minSinceLast = adType == FullAdType.back ? 2000 : 60000;
        ShowAd(tag);
    }

    public static bool HasInterstitial(string tag) => Ask(false, "hasFull", tag);
    public static bool HasRewardAd() => Ask(false, "hasRewardAd");
    public static void ShowRewardAd(string tag, int rewardId) => Open("showRewardAd", tag, rewardId);
}
