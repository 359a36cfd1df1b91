namespace Nimbrook;

// Where the shop takes days of play in place of money, its account of them travels with the camp.
public sealed partial class Billing
{
    const string Account = "Evenings";

    /// <summary>Each day, after each purchase, and whenever a camp opens: it may be another one than before.</summary>
    internal static void ShareEvenings()
    {
        string remembered = LocalSaveManager.GetString(Account, ""), now = QuenbySdk.ShareEvenings(remembered, LocalDB.GetLoginDayCount());
        if (now != remembered) LocalSaveManager.SetString(Account, now);
    }

    /// <summary>Who can't have saved for it until then is not shown it: he would only think that he has done something wrong.</summary>
    public static bool CanBeHad(int billingId, DateTime end) =>
        UIGlobal.EveningsFor(billingId) is var price && (price == 0 || price <= QuenbySdk.Evenings + DaysUntil(end));

    /// <summary>For what is only sold until then: the player learns whether he can have saved for it.</summary>
    public static void SellUntil(DateTime end, int billingId) => QuenbySdk.OfferEnds(billingId, DaysUntil(end));

    /// <summary>After today.</summary>
    static int DaysUntil(DateTime end) => (end.AddTicks(-1).Date - TimeC.Cn.Now.Date).Days;
}
