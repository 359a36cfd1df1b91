namespace Nimbrook;

public static partial class QuenbySdk
{
    public const int POS_BANNER_LEFT_TOP = 1, POS_BANNER_LEFT_BOTTOM = 2, POS_BANNER_MIDDLE_TOP = 3, POS_BANNER_MIDDLE_BOTTOM = 4, POS_BANNER_MIDDLE_MIDDLE = 5,
        POS_BANNER_RIGHT_TOP = 6, POS_BANNER_RIGHT_BOTTOM = 7, POS_BANNER_LEFT_MIDDLE = 8, POS_BANNER_RIGHT_MIDDLE = 9;
    public const int ANIMATE_BANNER_NONE = 0, ANIMATE_BANNER_TOP = 1, ANIMATE_BANNER_BOTTOM = 2, ANIMATE_BANNER_LEFT = 4, ANIMATE_BANNER_RIGHT = 8, ANIMATE_BANNER_ROTATION = 16;  // bits
    public static void BackHomeAdTimeDelta(int minAdTimeDelta) => minSinceLast = minAdTimeDelta;
    public static void ShowMore() => Open("moreGame");
    public static bool HasRewardedInterstitial() => Ask(false, "hasRewardedInterstitial");
    public static void ShowRewardedInterstitial(int rewardId) => Open("showRewardedInterstitial", rewardId);
    public static void ShowRewardedInterstitial(string tag, int rewardId) => Tell("showRewardedInterstitial", tag, rewardId);

    public static bool HasBanner(string tag) => Ask(false, "hasBanner", tag);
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
