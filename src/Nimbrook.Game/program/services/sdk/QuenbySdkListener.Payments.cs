using static Nimbrook.QuenbySdk;

namespace Nimbrook;

/// <summary>What is known of a paid order.</summary>
public sealed record PaymentData(int billId, string orderId, string payload, string purchaseToken);

public sealed partial class QuenbySdkListener
{
    public static event Action<PaymentResult, int, string, string>? OnPaymentEvent;                        // billing id, order id, purchase token
    public static event Action<PaymentResult, int, string, string, string>? OnPaymentWithPayloadEvent;     // billing id, payload, order id, purchase token

    /// <summary>Paid orders that somebody set aside until they can be delivered.</summary>
    public static List<string>? LastPaySuccessData, LastPayWithLoadSuccessData;

    public static void CompletedLoadPayData()
    {
        List<string> waiting = [.. LastPaySuccessData ?? [], .. LastPayWithLoadSuccessData ?? []];
        LastPaySuccessData = LastPayWithLoadSuccessData = null;
        foreach (string order in waiting) onPaymentSuccess(order);
    }

    static bool ReceivePayment(string message, string text)
    {
        switch (message)
        {
            case "onPaymentSuccess" or "onPaymentSuccessWithPayload": onPaymentSuccess(text); return true;
            case "onPaymentFail": onPaymentFail(text); return true;
            case "onPaymentCanceled": SayUnpaid(PaymentResult.Cancel, int.Parse(text)); return true;
            case "onPaymentSystemError" or "onPaymentSystemValid":
                Tell(OnPaymentEvent, heard => heard(PaymentResult.PaymentSystemError, -1, "", ""));
                return true;
            default: return false;
        }
    }

    public static void onPaymentSuccess(string text)
    {
        if (QuenbyJson.Deserialize(text) is not Dictionary<string, object?> data) return;

        var paid = new PaymentData(ServerUtils.GetInt(data, "billId"), ServerUtils.GetString(data, "orderId"), ServerUtils.GetString(data, "payload"), ServerUtils.GetString(data, "purchaseToken"));
        if (OnPaymentEvent == null && OnPaymentWithPayloadEvent == null) { (LastPaySuccessData ??= []).Add(text); return; }

        if (paid.payload == "") Tell(OnPaymentEvent, heard => heard(PaymentResult.Success, paid.billId, paid.orderId, paid.purchaseToken));
        else Tell(OnPaymentWithPayloadEvent, heard => heard(PaymentResult.Success, paid.billId, paid.payload, paid.orderId, paid.purchaseToken));
    }

    public static void onPaymentFail(string billingId) => SayUnpaid(PaymentResult.Failed, int.Parse(billingId));

    static void SayUnpaid(PaymentResult result, int billingId)
    {
        Tell(OnPaymentEvent, heard => heard(result, billingId, "", ""));
        Tell(OnPaymentWithPayloadEvent, heard => heard(result, billingId, "", "", ""));
    }
}
