using static Nimbrook.QuenbySdk;

namespace Nimbrook;

public sealed partial class QuenbySdkListener
{
    public static event Action<AdEventType, int, string, int>? OnAdEvent;   // reward id or -1, placement, kind of advert
    public static event Action? OnResumeAdEvent;

    public static void onReceiveReward(string text) => ReceiveAd(nameof(onReceiveReward), text);

    static bool ReceiveAd(string message, string text)
    {
        if (message == "OnResumeAd") { Tell(OnResumeAdEvent, heard => heard()); return true; }
        if (AdMessage(message, text) is not { } ad) return false;

        Tell(OnAdEvent, heard => heard(ad.Event, ad.Reward, ad.Tag, ad.Kind));
        return true;
    }

    static (AdEventType Event, int Reward, string Tag, int Kind)? AdMessage(string message, string text)
    {
        string first = Field(text, 0, "Default");
        bool hasTwo = text.Contains('|');
        int kind = hasTwo ? NumberOr0(first) : ADTYPE_INTERTITIAL;
        string tag = hasTwo ? Field(text, 1) : "Default";
        return message switch
        {
            "onReceiveReward" => (
                hasTwo && int.Parse(first) == 0 ? AdEventType.RewardAdShowFinished : AdEventType.RewardAdShowFailed,
                hasTwo ? int.Parse(tag) : -1, Field(text, 2, "Default"), ADTYPE_VIDEO),
            "onFullAdClosed" => (AdEventType.FullAdClosed, -1, first, ADTYPE_INTERTITIAL),
            "onFullAdClicked" => (AdEventType.FullAdClicked, -1, first, ADTYPE_INTERTITIAL),
            "onVideoAdClosed" => (AdEventType.RewardAdClosed, -1, first, ADTYPE_VIDEO),
            "onBannerAdClicked" => (AdEventType.BannerAdClicked, -1, first, ADTYPE_BANNER),
            "onCrossAdClicked" => (AdEventType.CrossAdClicked, -1, first, ADTYPE_OTHER),
            "onAdShow" => (kind switch { ADTYPE_INTERTITIAL => AdEventType.FullAdShown, ADTYPE_VIDEO => AdEventType.RewardAdShown, _ => AdEventType.AdShown }, -1, tag, kind),
            "onAdClicked" => (ClickOn(kind), -1, tag, kind),
            "adLoaded" => (AdEventType.AdLoadCompleted, -1, first, hasTwo ? NumberOr0(tag) : ADTYPE_OTHER),
            _ => null,
        };
    }

    static AdEventType ClickOn(int kind) => kind switch
    {
        ADTYPE_VIDEO => AdEventType.RewardAdClicked,
        ADTYPE_BANNER => AdEventType.BannerAdClicked,
        ADTYPE_ICON => AdEventType.IconAdClicked,
        ADTYPE_NATIVE => AdEventType.NativeAdClicked,
        _ => AdEventType.FullAdClicked,
    };
}
