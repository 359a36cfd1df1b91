using static Nimbrook.QuenbySdk;

namespace Nimbrook;

// The way of an order: written down, confirmed by the backend, granted as soon as the game may save.
public sealed partial class Billing
{
    static readonly int[] secondsBetweenQuestions = [5, 15, 60, 300];

    readonly Dictionary<string, (int Times, double Next)> asked = [];       // the backend, in this run
    readonly HashSet<string> confirmed = [], hopeless = [];                 // in this run

    /// <summary>Paid, and not yet granted.</summary>
    public static bool HasOpenOrder(int billingId) => OrderBook.Mine.Exists(order => order.billId == billingId);

    public void TryConfirmOrder(PaymentResult result, int billingId, string orderId, string purchaseToken)
    {
        if (billingId == NoBillingID) return;               // the shop speaks of itself

        QmAnalyticsHelper.TrackEvent_LogOnly("TryConfirmOrder", $"result({result}) billingId({billingId}) orderId({orderId})");
        if (result == PaymentResult.Success) Take(new(orderId, billingId, "", purchaseToken, GameLoginC.Uid, TimeC.Cn.GetEpochTimestampFromNow()));
        else OnPaymentResult(result, billingId);
    }

    /// <summary>Of a payment that failed both events tell; the other one is heard.</summary>
    public void TryConfirmOrderWithPayload(PaymentResult result, int billingId, string payload, string orderId, string purchaseToken)
    {
        if (result != PaymentResult.Success || billingId == NoBillingID) return;

        QmAnalyticsHelper.TrackEvent_LogOnly("TryConfirmOrder", $"result({result}) billingId({billingId}) orderId({orderId}) payload({payload})");
        Take(new(orderId, billingId, payload, purchaseToken, GameLoginC.Uid, TimeC.Cn.GetEpochTimestampFromNow()));
    }

    void Take(PaidOrder order)
    {
        if (order.orderId == "" || OrderBook.IsDone(order.orderId)) return;

        OrderBook.Add(order);
        if (!asked.ContainsKey(order.orderId)) Ask(order);
    }

    void Ask(PaidOrder order)
    {
        int times = asked.GetValueOrDefault(order.orderId).Times;
        asked[order.orderId] = (times + 1, Time.RealNow + secondsBetweenQuestions[Math.Min(times, secondsBetweenQuestions.Length - 1)]);
        CloudFuncC.TryConfirmOrder(order.billId, order.orderId, order.purchaseToken);
    }

    /// <summary>The backend's answer.</summary>
    public void TryPassOrder(Dictionary<string, object?> dict)
    {
        string orderId = ServerUtils.GetString(dict, "orderId");
        int payId = ServerUtils.GetInt(dict, "payId");
        if (orderId == "") return;

        var order = OrderBook.Mine.Find(order => order.orderId == orderId);
        if (order == null) QmAnalyticsHelper.TrackEvent_LogOnly("TryPassOrder", $"orders no exist payId:{payId} orderId:{orderId}");
        else if (order.billId != payId) QmAnalyticsHelper.TrackEvent_LogOnly("TryPassOrder", $"payId no regex cloud:{payId} local:{order.billId}");
        else
        {
            confirmed.Add(orderId);
            TryGrant(order);
        }
    }

    /// <summary>Each second: an answer may be lost, and the game could not save when it came.</summary>
    internal void GoOnWithOrders()
    {
        foreach (var order in OrderBook.Mine)
            if (confirmed.Contains(order.orderId)) TryGrant(order);
            else if (asked.GetValueOrDefault(order.orderId).Next <= Time.RealNow) Ask(order);
    }

    /// <summary>What cannot be granted stays in the book with its reason, and is tried again at the next start.</summary>
    void TryGrant(PaidOrder order)
    {
        if (QmSaveLoad.BlockSave(true) || hopeless.Contains(order.orderId)) return;

        string trouble;
        try
        {
            var purchase = Find(order.billId, order.payload);
            trouble = purchase.Trouble;
            if (trouble == "")
            {
                if (OfferClaim.Run(() => { Grant(purchase); OrderBook.Finish(order.orderId); })) Show(purchase);
                return;
            }
        }
        catch (Exception error)
        {
            DebugSetting.LogError(error, $"order {order.orderId} of {order.billId}");
            trouble = error.Message;
        }
        hopeless.Add(order.orderId);
        OrderBook.Note(order, trouble);
        Log.Error($"The order {order.orderId} of {order.billId} cannot be granted yet: {trouble}");
    }
}
