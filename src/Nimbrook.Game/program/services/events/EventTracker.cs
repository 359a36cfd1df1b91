using System.Globalization;
using Brevin.Event.Tracker;
using Brevin.MiniGame;

namespace Brevin.Event;

/// <summary>Hands the events of the edition for mini-game platforms to those who count them.</summary>
public static class EventTracker
{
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

    /// <param name="paramContent">Names and values in turn, separated by commas.</param>
    public static void TrackEvent(string eventKey, string paramContent)
    {
        string[] parts = paramContent.Split(',');
        var map = new Dictionary<string, object?>();
        for (int i = 0; i + 1 < parts.Length; i += 2)
            if (parts[i] != "") map[parts[i]] = parts[i + 1];
        TrackEvent(eventKey, map);
    }

    public static void TrackAD(string eventName) => TrackEvent(eventName, new Dictionary<string, object?>());

    public static void TrackIAP(string orderId, string paymentType, int billId)
    {
        if (PaymentManager.GetPayConfig(billId.ToString(CultureInfo.InvariantCulture)) is not { } product) return;

        TrackEvent("iap_purchased", new Dictionary<string, object?>
        {
            ["orderId"] = orderId, ["paymentType"] = paymentType, ["billId"] = billId, ["sku"] = product.desc, ["itemid"] = product.desc, ["price"] = product.price,
            ["revenue"] = product.rmb, ["currency"] = product.currency, ["payTimes"] = MiniGameConfig.payTimes, ["total_revenue"] = MiniGameConfig.totalPayAmount,
        });
    }
}
