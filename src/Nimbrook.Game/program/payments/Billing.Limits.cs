using System.Globalization;

namespace Nimbrook;

// How much young players may spend, in yuan.
public sealed partial class Billing
{
    const int AgeToBuy = 12, AgeOfMore = 16, Grown = 18;
    const float OnceWhenYoung = 50, MonthWhenYoung = 200, OnceWhenOlder = 100, MonthWhenOlder = 400;

    static float SpentThisMonth => InnerMetrics.MostRecentSpend is { } last && IsThisMonth(last) ? InnerMetrics.PurchaseInCurrentMonth : 0;

    static bool IsThisMonth(TimeStamp time) => time.ConvertUtcTime() is var date && (date.Year, date.Month) == (TimeC.Cn.Now.Year, TimeC.Cn.Now.Month);

    /// <summary>A grown player may buy whatever it costs. Evenings are no money.</summary>
    public static bool CheckUnderagePayLimit(int billingId, out string bodyText)
    {
        bodyText = "";
        return IsAtLeast(Grown) || UIGlobal.IsForEvenings(billingId) || MayPay(UIGlobal.GetOrrinIdRMB(billingId), out bodyText);
    }

    /// <summary>Nobody buys a pack of the catalogue without a price.</summary>
    public static bool CheckUnderagePayLimit(PremiumCurrencyPackDefinition packDef, out string bodyText)
    {
        bodyText = "";
        return UIGlobal.IsForEvenings(packDef.BillingId) || MayPay(UIGlobal.GetOrrinIdRMB(packDef), out bodyText);
    }

    static bool MayPay(string rmb, out string refusal)
    {
        refusal = "";
        if (!float.TryParse(rmb, CultureInfo.InvariantCulture, out float price) || price == 0) refusal = CnConst.SpendingLimit.NoPrice;
        else if (!IsAtLeast(AgeToBuy)) refusal = CnConst.SpendingLimit.Under12;
        else if (!IsAtLeast(AgeOfMore)) refusal = price <= OnceWhenYoung && SpentThisMonth + price <= MonthWhenYoung ? "" : CnConst.SpendingLimit.Under16;
        else if (!IsAtLeast(Grown)) refusal = price <= OnceWhenOlder && SpentThisMonth + price <= MonthWhenOlder ? "" : CnConst.SpendingLimit.Under18;
        return refusal == "";
    }

    static bool IsAtLeast(int age) => TimeC.Helper.CheckIfBirthdateSatisfyAge(TimeC.Cn.Now, age, GameLoginC.birthDate);
}
