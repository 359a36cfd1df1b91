namespace Nimbrook;

public static partial class QuenbySdk
{
    public enum PaymentResult { Success = 1, Failed, Cancel, PaymentSystemError, PaymentSystemValid }

    public static void Pay(int billingId) => Open("pay", billingId);

    /// <summary>The payload comes back with the success message.</summary>
    public static void PayWithPayload(int billingId, string payloadData) => Tell("pay", billingId, payloadData);

    /// <summary>Asks for purchases that were paid and never confirmed; -1 for all.</summary>
    public static void HasPaid(int billingId) => Tell("query", billingId);

    /// <summary>Price and title as JSON: "price", "rmb", "title"; where it takes days of play "evenings", "called", the text with its name, and "picture".</summary>
    public static string GetPaymentData(int billingId) => Ask("{}", "getPaymentData", billingId);
    public static string GetPaymentDatas() => Ask("{}", "getPaymentDatas");

    /// <summary>Days of play, which a shop may take in place of money; -1 where it takes none.</summary>
    public static int Evenings => Ask(-1, "getEvenings");

    /// <summary>The shop's account of them goes where the camp goes: the camp shows what it remembers of it, and gets what to remember now.</summary>
    /// <param name="daysLived">By a camp that remembers nothing yet.</param>
    public static string ShareEvenings(string remembered, int daysLived) => Ask(remembered, "shareEvenings", remembered, daysLived);

    /// <summary>Keys and values in turn, separated by commas.</summary>
    public static void TrackEvent(string category, string keyValueData)
    {
        Tell("trackEvent", category, keyValueData);
        Counted?.Invoke(category, keyValueData);
    }

    /// <summary>For developers, who want to see them. The name, then keys and values.</summary>
    public static event Action<string, string>? Counted;

    public static void TrackEvent(string category, string action, string label, int value) => Tell("trackEvent", category, action, label, value);
    public static void SetUserProperty(string key, string value) => Tell("setUserProperty", key, value);
}
