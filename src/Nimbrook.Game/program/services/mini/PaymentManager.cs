using System.Globalization;
using Brevin.Cloud;
using Brevin.Utils;

namespace Brevin.MiniGame;

public interface PaymentInterface
{
    void RequestPayment(string payId, string desc, int amount, string payload);
}

/// <summary>What the edition for mini-game platforms sells, and how it is paid there.</summary>
public static partial class PaymentManager
{
    const string Signs = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
    const int LengthOfOrderNo = 32;
    const string QueryDouYin = "pay_queryOrderDouYin";
    public const string QueryLocal = "pay_queryOrderLocal";

    static readonly Dictionary<string, PayIdConfig> _payDict = [];
    static readonly Random random = new((int)TimeManager.GetTimeStamp());      // its own, so that the same seed gives the same game

    /// <summary>The platform's till.</summary>
    public static PaymentInterface? I;

    /// <summary>An order was paid: the function that said so, and the order as JSON.</summary>
    public static event Action<string, string>? successPayCall;

    /// <summary>Nothing can be paid under this id.</summary>
    public static event Action<string>? failPayCall;

    public static void InitPaymentManager()
    {
        foreach (var product in MiniGameConfig.payConfigArray) _payDict[product.payid] = product;
    }

    public static PayIdConfig? GetPayConfig(string payId) => _payDict.GetValueOrDefault(payId);

    public static void GamePaymentWithPayload(string payId, string payload)
    {
        if (GetPayConfig(payId) is { } product) GamePayment(payId, product.desc, product.amount, payload);
        else failPayCall?.Invoke(payId);
    }

    public static void GamePayment(string payId, string desc, int amount, string payload)
    {
        if (I != null) I.RequestPayment(payId, desc, amount, payload);
        else failPayCall?.Invoke(payId);
    }

    public static string RandomString(int length) => new([.. Enumerable.Range(0, length).Select(static _ => Signs[random.Next(Signs.Length)])]);
    public static long GetTimestamp() => new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeMilliseconds();

    public static string GenerateOrderNo()
    {
        string beginning = MiniGameConfig.appid + (MiniGameConfig.channel == "douyin" ? "DY" : "WX"), time = GetTimestamp().ToString(CultureInfo.InvariantCulture);
        return beginning + RandomString(Math.Max(0, LengthOfOrderNo - beginning.Length - time.Length)) + time;
    }

    /// <summary>Hears what the backend says of an order, on a later frame.</summary>
    public static void ParsePayResponse(string action, string content)
    {
        if (action is not (QueryDouYin or QueryLocal)) return;

        OperatorDispatcher.I.AddActionToQueue(() =>
        {
            var order = CloudStorage.GetCloudData(content);
            successPayCall?.Invoke(action, QuenbyJson.Serialize(new Dictionary<string, object?>
            {
                ["billId"] = ServerUtils.GetInt(order, "billId"), ["orderId"] = ServerUtils.GetString(order, "orderId"), ["payload"] = ServerUtils.GetString(order, "payload"),
            }));
        });
    }
}
