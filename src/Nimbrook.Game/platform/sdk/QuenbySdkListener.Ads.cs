/*
 * Turns advert messages, a name and a text with parts split by "|", into events for the game.
 * ReceiveAd answers whether the message was one of these. AdMessage does the reading and gives
 * null for names it does not know.
 */
using static Nimbrook.QuenbySdk;

namespace Nimbrook;

public sealed partial class QuenbySdkListener
{
    const int OtherAd = -1, FullAd = 1, VideoAd = 2, BannerAd = 3, IconAd = 4, NativeAd = 5;

    public static event Action<AdEventType, int, string, int>? OnAdEvent;   // reward id or -1, placement, kind of advert
    public static event Action? OnResumeAdEvent;

    static bool ReceiveAd(string message, string text)
    {
        // Has an event of its own, as it carries neither placement nor reward.
        if (message == "OnResumeAd") { Tell(OnResumeAdEvent, heard => heard()); return true; }
        if (AdMessage(message, text) is not { } ad) return false;

        Tell(OnAdEvent, heard => heard(ad.Event, ad.Reward, ad.Tag, ad.Kind));
        return true;
    }

    static (AdEventType Event, int Reward, string Tag, int Kind)? AdMessage(string message, string text)
    {
        string first = Field(text, 0, "Default");
        bool hasTwo = text.Contains('|');
        // A text without "|" counts as a full advert with the placement "Default"; only onAdShow
        // and onAdClicked use this kind and tag together.
        int kind = hasTwo ? NumberOr0(first) : FullAd;
        string tag = hasTwo ? Field(text, 1) : "Default";
        // For onAdShow "2|shop" is a video shown at "shop", while adLoaded has the placement
        // first, as in "shop|2". For onReceiveReward "0|7|shop" means reward 7 was earned at
        // "shop"; any other first number, or a text without "|", means it failed.
        return message switch
        {
            "onReceiveReward" => (hasTwo && int.Parse(first) == 0 ? AdEventType.RewardAdShowFinished : AdEventType.RewardAdShowFailed, hasTwo ? int.Parse(tag) : -1, Field(text, 2, "Default"), VideoAd),
            "onFullAdClosed" => (AdEventType.FullAdClosed, -1, first, FullAd),
            "onFullAdClicked" => (AdEventType.FullAdClicked, -1, first, FullAd),
            "onVideoAdClosed" => (AdEventType.RewardAdClosed, -1, first, VideoAd),
            "onBannerAdClicked" => (AdEventType.BannerAdClicked, -1, first, BannerAd),
            "onCrossAdClicked" => (AdEventType.CrossAdClicked, -1, first, OtherAd),
            "onAdShow" => (kind switch { FullAd => AdEventType.FullAdShown, VideoAd => AdEventType.RewardAdShown, _ => AdEventType.AdShown }, -1, tag, kind),
            "onAdClicked" => (kind switch { VideoAd => AdEventType.RewardAdClicked, BannerAd => AdEventType.BannerAdClicked, IconAd => AdEventType.IconAdClicked, NativeAd => AdEventType.NativeAdClicked, _ => AdEventType.FullAdClicked }, -1, tag, kind),
            "adLoaded" => (AdEventType.AdLoadCompleted, -1, first, hasTwo ? NumberOr0(tag) : OtherAd),
            _ => null,
        };
    }
}
