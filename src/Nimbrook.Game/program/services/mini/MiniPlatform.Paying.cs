using System.Globalization;
using Brevin.Cloud;
using Brevin.Event;
using Brevin.MiniGame.Ad;

namespace Brevin.MiniGame;

// The till and the clips.
sealed partial class MiniPlatform : PaymentInterface, BannerInterface, RewardedVideoInterface, InterstitialInterface
{
    readonly HashSet<string> ordered = [];                  // numbers that the shop was given, until it says how it went

    Action? clipWatched;
    Action<RewardedVideoAdResult>? clipClosed;

    public void RequestPayment(string payId, string desc, int amount, string payload)
    {
        string number = PaymentManager.GenerateOrderNo();
        lock (ordered) ordered.Add(number);
        local.Call("pay", int.Parse(payId, CultureInfo.InvariantCulture), payload, number);
    }

    /// <summary>Orders of earlier runs, and those that the shop names again, go to the game as they are.</summary>
    bool IsOrdered(string order)
    {
        lock (ordered) return ordered.Remove(ServerUtils.GetString(Read(order), "orderId"));
    }

    /// <summary>The backend knows it too. When it cannot be reached, the shop's word goes on, and is confirmed later.</summary>
    static void AskForOrder(string order) => CloudStorage.CallFunctionToSelf(PaymentManager.QueryLocal, new() { ["outTradeNo"] = ServerUtils.GetString(Read(order), "orderId") },
        PaymentManager.ParsePayResponse, _ => QuenbySdkListener.onPaymentSuccess(order));

    static void TellPaid(string action, string data)
    {
        var order = Read(data);
        string number = ServerUtils.GetString(order, "orderId");
        int billId = ServerUtils.GetInt(order, "billId");
        MiniGameConfig.payTimes++;
        MiniGameConfig.totalPayAmount += PaymentManager.GetPayConfig($"{billId}")?.rmb ?? 0;
        EventTracker.TrackIAP(number, MiniGameConfig.channel, billId);
        order["purchaseToken"] = number;
        QuenbySdkListener.onPaymentSuccess(QuenbyJson.Serialize(order));
    }

    void RewardedVideoInterface.InitVideo(string id, Action onSuccess, Action<RewardedVideoAdResult> onFail) => (clipWatched, clipClosed) = (onSuccess, onFail);
    bool RewardedVideoInterface.HasVideo() => local.Call("hasRewardAd") is true;
    void RewardedVideoInterface.ShowVideo() => local.Call("showRewardAd", 0);

    void EndClip(bool isWatched)
    {
        if (isWatched) clipWatched?.Invoke();
        else clipClosed?.Invoke(new());
    }

    void InterstitialInterface.InitVideo(string id, Action? onSuccess, Action<InterstitialAdResult>? onFail) { }
    bool InterstitialInterface.HasVideo() => local.Call("hasFull", AdConfigs.Main) is true;
    void InterstitialInterface.ShowVideo() => local.Call("showFullAd", AdConfigs.Main);

    // The local services have none.
    public void ShowBanner(BannerConfig conf, int left, int top, int width, Action<BannerAdResult>? rlt) => rlt?.Invoke(new(Utils.SdkErrorCode.AdNotLoad));
    public void ShowBanner(BannerConfig conf, BannerPosition bp, Action<BannerAdResult>? rlt) => rlt?.Invoke(new(Utils.SdkErrorCode.AdNotLoad));
}
