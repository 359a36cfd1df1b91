using System.Globalization;

namespace Nimbrook;

/// <summary>Once a week the book sells eggs of festlings whom the player knows. How many there are for his money depends on what he usually pays.</summary>
public static class ElvesBookBillingManager
{
    const int BreedsNeeded = 2, DaysOfWeek = 7;
    const string DayFormat = "yyyyMMdd", Egg = "_0", Nest = "_Nest";

    /// <param name="week">From 1, Monday, to 7; anything else sells nothing.</param>
    /// <param name="time">Seconds from the beginning of that day.</param>
    /// <param name="type_count">How often each egg can be bought.</param>
    sealed record Config(int week = 0, int time = 86400, int type_count = 1);

    static readonly PackConfig<Config> config = new("eventelf");

    // What a purchase usually is below this price, in yuan; how many eggs or nests it brings then.
    static readonly (double Below, int BillingId, int Count, bool IsNest)[] tiers =
    [
        (4.98, Billing.ElvesBookBillingID1, 3, false),
        (9.98, Billing.ElvesBookBillingID2, 6, false),
        (19.98, Billing.ElvesBookBillingID3, 2, true),
        (29.98, Billing.ElvesBookBillingID4, 4, true),
        (double.MaxValue, Billing.ElvesBookBillingID5, 10, true),
    ];

    public static int[] BillingIds => [.. tiers.Select(static tier => tier.BillingId)];

    /// <summary>The sale that runs, or the next one.</summary>
    static DateTime Start
    {
        get
        {
            var now = TimeC.Cn.Now;
            var start = now.Date.AddDays(-((int)now.DayOfWeek + DaysOfWeek - 1) % DaysOfWeek + config.Value!.week - 1);
            return now < start.AddDays(-DaysOfWeek) + Length ? start.AddDays(-DaysOfWeek) : start;
        }
    }

    static TimeSpan Length => TimeSpan.FromSeconds(Math.Max(0, config.Value!.time));

    public static bool IsOpen => config.Value is { week: >= 1 and <= DaysOfWeek }
        && InnerMetrics.NumPurchasesMade > 0
        && !GameCfgC.IsBlockPayment()
        && Start <= TimeC.Cn.Now
        && GetRemainTime > TimeSpan.Zero
        && KnowsFestlings;
    public static TimeSpan GetRemainTime => Start + Length - TimeC.Cn.Now;

    static bool KnowsFestlings => ElvesBreed.All.Count(static breed => breed.Ages is [var egg, ..] && egg.HasCategory(CategoryID.NormalEventEggs) && ElvesBook.IsDiscovered(breed)) >= BreedsNeeded;

    static (double Below, int BillingId, int Count, bool IsNest) Tier
    {
        get
        {
            double usual = InnerMetrics.TotalPurchasePrice / Math.Max(1, InnerMetrics.NumPurchasesMade);
            return Array.Find(tiers, tier => usual < tier.Below);
        }
    }

    public static BillingData LoadBillingDataByUserLevel(string egg)
    {
        var tier = Tier;
        string nest = egg.Replace(Egg, Nest);
        return new(tier.BillingId, [new(tier.IsNest && MatchObjectDefinition.ContainsKey(nest) ? nest : egg, tier.Count)]);
    }

    static string LeftKey(string egg) => Consts.ElvesBookBilling_EggTag_ + egg;
    static string SeenKey(string egg) => Consts.ElvesBookBilling_EggFirstTrack_ + egg;

    /// <summary>An order that is still open counts.</summary>
    public static bool CheckEggCanBuy(string egg, out int left)
    {
        left = 0;
        if (!IsOpen || MatchObjectDefinition.GetDefinition(egg)?.HasCategory(CategoryID.NormalEventEggs) != true) return false;

        left = IsSaleKnown ? LocalSaveManager.GetInt(LeftKey(egg), config.Value!.type_count) : config.Value!.type_count;
        return left > 0 && !Array.Exists(BillingIds, Billing.HasOpenOrder);
    }

    static string SaleNow => Start.ToString(DayFormat, CultureInfo.InvariantCulture);
    static bool IsSaleKnown => LocalSaveManager.GetString(Consts.ElvesBookBilling_LastTime, "") == SaleNow;

    /// <summary>Each sale has all eggs anew.</summary>
    static void BeginSale()
    {
        if (IsSaleKnown) return;

        foreach (var breed in ElvesBreed.All)
            if (breed.Ages is [var egg, ..])
            {
                LocalSaveManager.DeleteKey(LeftKey(egg.PrefabName));
                LocalSaveManager.DeleteKey(SeenKey(egg.PrefabName));
            }
        LocalSaveManager.SetString(Consts.ElvesBookBilling_LastTime, SaleNow);
    }

    /// <summary>The player looks at the eggs of a sale. Counted once in each.</summary>
    public static void CountLook(BillingData pack, string egg)
    {
        BeginSale();
        if (LocalSaveManager.GetInt(SeenKey(egg), 0) > 0) return;

        LocalSaveManager.SetInt(SeenKey(egg), 1);
        QmAnalyticsHelper.SendPlain("secretelf_eggs", ("id", pack.billingId), ("item", egg));
    }

    /// <summary>It counts with the grant, also after a restart: the goods say which egg it was.</summary>
    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        if (goods is not [var bought, ..]) return;

        string egg = bought.goodsName.Replace(Nest, Egg);
        if (config.Value != null) BeginSale();
        LocalSaveManager.SetInt(LeftKey(egg), Math.Max(0, LocalSaveManager.GetInt(LeftKey(egg), config.Value?.type_count ?? 1) - 1));
        QmAnalyticsHelper.SendPlain("secretelf_eggs", ("id", billingId), ("purchase_item", egg));
    }
}
