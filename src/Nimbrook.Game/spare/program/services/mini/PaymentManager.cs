using System.Text;

namespace Brevin.MiniGame;

public static partial class PaymentManager
{
    public static string MD5(string s) => Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(Encoding.UTF8.GetBytes(s)));

    public static void GamePayment(string payId) => GamePaymentWithPayload(payId, "");
}
