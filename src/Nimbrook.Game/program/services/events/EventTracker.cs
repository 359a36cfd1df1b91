/*
 * Passes events on through two delegates, which OnRuntimeInit ties to one ClickHouseTrack.
 * InitTrack then starts that tracker, and TrackAD and TrackIAP build their fields and go through
 * TrackEvent. OnRuntimeInit has to come first.
 */
using System.Globalization;
using Brevin.Event.Tracker;
using Brevin.MiniGame;

namespace Brevin.Event;

/// <summary>Hands the events of the edition for mini-game platforms to those who count them.</summary>
public static partial class EventTracker
{
    /// <summary>
    /// Null until OnRuntimeInit has run; until then InitTrack and TrackEvent do nothing and raise
    /// no error.
    /// </summary>
    static Action<string, Dictionary<string, object?>>? adjustTrack;
    static Action? adjustInit;

    /// <summary>Before anything is counted.</summary>
    public static void OnRuntimeInit()
    {
        var tracker = new ClickHouseTrack();
        (adjustTrack, adjustInit) = (tracker.report, tracker.Init);
    }

    public static void InitTrack() => adjustInit?.Invoke();
    public static void TrackEvent(string eventKey, Dictionary<string, object?> paramMap) => adjustTrack?.Invoke(eventKey, paramMap);

    public static void TrackAD(string eventName) => TrackEvent(eventName, new Dictionary<string, object?>());

    public static void TrackIAP(string orderId, string paymentType, int billId)
    {
        // A billId without a product in the payment configuration makes no event, since price,
        // revenue and currency come from there.
        if (PaymentManager.GetPayConfig(billId.ToString(CultureInfo.InvariantCulture)) is not { } product) return;

        // payTimes and total_revenue are read as they stand at the call, so they contain this
        // order only if it was added before.
        TrackEvent("iap_purchased", new Dictionary<string, object?>
        {
            ["orderId"] = orderId, ["paymentType"] = paymentType, ["billId"] = billId, ["sku"] = product.desc, ["itemid"] = product.desc, ["price"] = product.price,
            ["revenue"] = product.rmb, ["currency"] = product.currency, ["payTimes"] = MiniGameConfig.payTimes, ["total_revenue"] = MiniGameConfig.totalPayAmount,
        });
    }
}
