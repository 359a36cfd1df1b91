using Brevin.Utils;

namespace Brevin.MiniGame.Ad;

public sealed record BannerAdResult(int errcode = 0, string errmsg = "") : ActionResult(errcode, errmsg);
public sealed record InterstitialAdResult(int errcode = 0, string errmsg = "") : ActionResult(errcode, errmsg);
public sealed record RewardedVideoAdResult(int errcode = 0, string errmsg = "", string data = "") : ActionResult(errcode, errmsg);

public enum BannerPosition
{
    /// <summary>
    /// Numbering starts at 1 and follows the order of the names, up to 9 for POS_RIGHT_MIDDLE. A
    /// new name in the middle would shift those after it, and the default value 0 is no position.
    /// </summary>
    POS_LEFT_TOP = 1, POS_LEFT_BOTTOM, POS_MIDDLE_TOP, POS_MIDDLE_BOTTOM, POS_MIDDLE_MIDDLE, POS_RIGHT_TOP, POS_RIGHT_BOTTOM, POS_LEFT_MIDDLE, POS_RIGHT_MIDDLE,
}

public partial interface BannerInterface
{
    void ShowBanner(BannerConfig conf, int left, int top, int width, Action<BannerAdResult>? rlt);
    void ShowBanner(BannerConfig conf, BannerPosition bp, Action<BannerAdResult>? rlt);
}

/// <summary>Calls one of its two actions for each clip.</summary>
public interface RewardedVideoInterface
{
    void InitVideo(string id, Action onSuccess, Action<RewardedVideoAdResult> onFail);
    bool HasVideo();
    /// <summary>
    /// Takes no callbacks: the outcome goes to the actions that were given to InitVideo.
    /// </summary>
    void ShowVideo();
}

public interface InterstitialInterface
{
    void InitVideo(string id, Action? onSuccess, Action<InterstitialAdResult>? onFail);
    bool HasVideo();
    void ShowVideo();
}

static class AdConfigs
{
    public const string Main = "main";

    /// <summary>The one for this place; without it the last one serves.</summary>
    public static T? Of<T>(this List<T> configs, string tag) where T : AdConfig => configs.Find(config => config.tag == tag) ?? configs.LastOrDefault();
}

public sealed class BannerManager(List<BannerConfig> _bannerConfigs)
{
    /// <summary>
    /// While this is null, a banner with a configuration is neither shown nor reported to the
    /// callback.
    /// </summary>
    public static BannerInterface? I;

    public void ShowBanner(string tag, BannerPosition bp, Action<BannerAdResult>? rlt)
    {
        // When nothing is found, Find has already told the callback, so there is nothing left to
        // do here.
        if (Find(tag, rlt) is { } config) I?.ShowBanner(config, bp, rlt);
    }

    public void ShowBanner(string tag, int left, int top, int width, Action<BannerAdResult>? rlt)
    {
        if (Find(tag, rlt) is { } config) I?.ShowBanner(config, left, top, width, rlt);
    }

    BannerConfig? Find(string tag, Action<BannerAdResult>? rlt)
    {
        var config = _bannerConfigs.Of(tag);
        // Reached only when the list is empty. With "main" and "shop" configured, asking for
        // "gift" gives "shop", the last one.
        if (config == null) rlt?.Invoke(new(SdkErrorCode.AdNotFind, $"banner {tag} not find"));
        return config;
    }
}

public sealed class RewardedVideoManager
{
    public static RewardedVideoInterface? I;

    readonly List<RewardedVideoConfig> _rewardedConfigs;

    public RewardedVideoManager(List<RewardedVideoConfig> configs, Action onSuccess, Action<RewardedVideoAdResult> onFail)
    {
        _rewardedConfigs = configs;
        // With an empty list onFail is called from here, while the constructor still runs, so it
        // must not rely on the finished manager.
        InitRewardedVideo(AdConfigs.Main, onSuccess, onFail);
    }

    public void InitRewardedVideo(string adPos, Action onSuccess, Action<RewardedVideoAdResult>? onFail)
    {
        if (_rewardedConfigs.Of(adPos) is { } config) I?.InitVideo(config.adUnitId, onSuccess, onFail ?? (static _ => { }));
        else onFail?.Invoke(new(SdkErrorCode.AdNotFind, $"rewarded video {adPos} not find"));
    }

    public void ShowRewardedVideo() => I?.ShowVideo();
}

public sealed class InterstitialManager
{
    public static InterstitialInterface? I;

    readonly List<InterstitialConfig> _interstitialConfigs;

    public InterstitialManager(List<InterstitialConfig> configs)
    {
        _interstitialConfigs = configs;
        // No callbacks are given, so an empty list goes unnoticed here.
        InitInterstitialAd(AdConfigs.Main, onSuccess: null, onFail: null);
    }

    public void InitInterstitialAd(string adPos, Action? onSuccess, Action<InterstitialAdResult>? onFail)
    {
        if (_interstitialConfigs.Of(adPos) is { } config) I?.InitVideo(config.adUnitId, onSuccess, onFail);
        else onFail?.Invoke(new(SdkErrorCode.AdNotFind, $"interstitial {adPos} not find"));
    }

    public void ShowInterstitial() => I?.ShowVideo();
}
