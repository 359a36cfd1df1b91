namespace Nimbrook;

public sealed partial class Billing
{
    partial void NoteLuckyDay(int billingId) => LuckyPackManager.Instance.StartPay(billingId);
}

public static partial class UIGlobal
{
    static partial void ShowLuckySign(Node button, int billingId) => LuckyPackManager.Instance.CreateSign(button, billingId);
}
