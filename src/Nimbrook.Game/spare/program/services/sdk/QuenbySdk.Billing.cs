namespace Nimbrook;

public static partial class QuenbySdk
{
    public const int PAYMENT_RESULT_SUCCESS = 1, PAYMENT_RESULT_FAILS = 2, PAYMENT_RESULT_CANCEL = 3;

    public static bool IsPayEnabled() => true;
    public static bool IsPaymentValid() => Ask(false, "isPaymentValid");
    public static void SetPayVerifyUrl(string url) => Tell("setPayVerifyUrl", url);
    public static void GetPaymentDataAsyn(int billingId) => Tell("getPaymentDataAsyn", billingId);
    public static void GetPaymentDatasAsyn(string billingIds) => Tell("getPaymentDatasAsyn", billingIds);
    public static void TrackScreen(string screenClass, string screenName) => Tell("trackScreen", screenClass, screenName);
    public static void SetUserTag(string tag) => Tell("setUserTag", tag);
}
