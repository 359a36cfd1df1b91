namespace Nimbrook;

// Where the shop takes days of play in place of money, its account of them travels with the camp, and the game asks before they are spent: it knows what there is to have, and until when.
public sealed partial class Billing
{
    const string Account = "Evenings";

    /// <summary>What is known of something that is only sold for a while, or does not last.</summary>
    /// <param name="Lasts">Says how long the player will have it; empty when that is for good.</param>
    /// <param name="Gifts">In place of those that the shop knows, if there are any.</param>
    sealed record Sale(DateTime Leaves, string Lasts, GoodsData[] Gifts);

    static readonly Dictionary<int, Sale> sales = [];       // by billing id, until it is bought

    /// <summary>Each day, after each purchase, and whenever a camp opens: it may be another one than before.</summary>
    internal static void ShareEvenings()
    {
        string remembered = LocalSaveManager.GetString(Account, ""), now = QuenbySdk.ShareEvenings(remembered, LocalDB.GetLoginDayCount());
        if (now != remembered) LocalSaveManager.SetString(Account, now);
    }

    /// <summary>Who can't have saved for it until then is not shown it: he would only think that he has done something wrong.</summary>
    public static bool CanBeHad(int billingId, DateTime end) =>
        UIGlobal.EveningsFor(billingId) is var price && (price == 0 || price <= QuenbySdk.Evenings + DaysUntil(end));

    /// <summary>Said before somebody buys what is only sold until then: he learns whether he can have saved for it.</summary>
    /// <param name="gifts">Where the shop doesn't know them. The best, from left to right.</param>
    public static void SellUntil(DateTime end, int billingId, params IEnumerable<GoodsData> gifts) => sales[billingId] = new(end, "", [.. gifts]);

    /// <summary>The same for a pass: he learns how long he will have it.</summary>
    public static void SellPassUntil(DateTime end, int billingId, IEnumerable<GoodsData> gifts) =>
        sales[billingId] = new(end, LanguageManager.GetText("Shop/Evenings/Lasts").With(UIGlobal.GetFormatTime(end - TimeC.Cn.Now)), [.. gifts]);

    /// <summary>The same for what begins when it is bought.</summary>
    public static void SellForDays(int days, int billingId) => sales[billingId] = new(DateTime.MaxValue, LanguageManager.GetText("Shop/Evenings/Days").With(days), []);

    /// <summary>After today.</summary>
    static int DaysUntil(DateTime end) => (end.AddTicks(-1).Date - TimeC.Cn.Now.Date).Days;

    /// <summary>A shop that takes money asks by itself.</summary>
    void AskForEvenings(Purchase purchase, Action pay)
    {
        int id = purchase.BillingId, price = UIGlobal.EveningsFor(id), has = QuenbySdk.Evenings;
        sales.Remove(id, out var sale);
        if (price == 0) { pay(); return; }

        UIManager.Show(
            new EveningsQuestion
            {
                Title = LanguageManager.GetText(has < price ? "Shop/Evenings/NotYet" : UIGlobal.NameOf(id) is { Length: > 0 } name ? name : "Menu/ForYou"),
                Price = price,
                Has = has,
                Note = has < price ? WhenEnough() : sale is { Lasts: not "" } ? sale.Lasts : LanguageManager.GetText("Shop/Evenings/More"),
                Gems = purchase.Pack?.NumberOfGems ?? 0,
                Heap = purchase.Pack?.IconPrefab ?? "",
                Picture = UIGlobal.PictureOf(id),
                Goods = sale is { Gifts: { Length: > 0 } gifts } ? gifts : GoodsOf(purchase),
                ConfirmCallback = pay,
                CloseCallback = () => Forget(id),
            },
            UILayer.MostTop,
            hideOpenUI: false);

        string WhenEnough() => sale != null && price - has > DaysUntil(sale.Leaves) ? LanguageManager.GetText("Shop/Evenings/Leaves") : LanguageManager.GetText("Shop/Evenings/Missing").With(price - has);
    }

    static GoodsData[] GoodsOf(Purchase purchase) =>
        purchase.Pack is { } pack ? [.. pack.BundleItems.Select(static item => new GoodsData(item.BundleItemID, item.Amount))] : [.. purchase.Goods];
}
