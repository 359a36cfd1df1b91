/*
 * Starts the adverts and turns the outcome of a rewarded clip into one message for
 * QuenbySdkListener. InitAdManager gives ShowAdSuccess and ShowAdFail to the video manager;
 * ShowRewardedVideo stores what each shall do, and whichever is called takes both actions away. A
 * stored success action also marks that a clip is running.
 */
using Brevin.Event;
using Brevin.MiniGame.Ad;

namespace Brevin.MiniGame;

/// <summary>Adverts of the platform. What they bring is told like on the first road.</summary>
public static partial class AdManager
{
    static BannerManager? _bannerManager;
    static RewardedVideoManager? _rewardedVideoManager;
    static InterstitialManager? _interstitialManager;

    // Of the clip that runs.
    static Action? _successAction;
    static Action<RewardedVideoAdResult>? _failAction;

    public static void InitAdManager()
    {
        _bannerManager = new(MiniGameConfig.bannerConfigArray);
        _rewardedVideoManager = new(MiniGameConfig.videoConfigArray, ShowAdSuccess, ShowAdFail);
        _interstitialManager = new(MiniGameConfig.interConfigArray);
    }

    /// <summary>One at a time. Each is answered once, also one that cannot be shown.</summary>
    public static void ShowRewardedVideo(string tag, int rewardId)
    {
        // The refusal waits for the next frame, so the caller has returned before the answer
        // comes. The actions of a running clip stay untouched.
        if (_successAction != null || !HasRewardAd()) { App.AtNextFrame(Fail); return; }

        _successAction = () =>
        {
            // For rewardId 7 and tag "shop" this is "0|7|shop|0"; a failure begins with -1
            // instead.
            QuenbySdkListener.onReceiveReward($"0|{rewardId}|{tag}|0");
            EventTracker.TrackAD("video_shown");
        };
        _failAction = _ => Fail();
        _rewardedVideoManager!.ShowRewardedVideo();

        void Fail() => QuenbySdkListener.onReceiveReward($"-1|{rewardId}|{tag}|0");
    }

    public static void ShowAdSuccess() => Take().Success?.Invoke();
    public static void ShowAdFail(RewardedVideoAdResult result) => Take().Fail?.Invoke(result);

    static (Action? Success, Action<RewardedVideoAdResult>? Fail) Take()
    {
        // Both are cleared before either is invoked. A second callback for the same clip then
        // finds nothing, and the listener may ask for a new clip at once.
        var actions = (_successAction, _failAction);
        (_successAction, _failAction) = (null, null);
        return actions;
    }

    public static void ShowInterstitial(string tag) => _interstitialManager?.ShowInterstitial();
    public static bool HasRewardAd() => _rewardedVideoManager != null && RewardedVideoManager.I?.HasVideo() == true;
    public static bool HasInterstitial() => _interstitialManager != null && InterstitialManager.I?.HasVideo() == true;
}
