namespace Nimbrook;

/// <summary>What is sold for money, in the order in which the gem page shows it.</summary>
public static class PremiumShopSystem
{
    public static bool IsPremiumShopActive => Currencies.AreGemsSold;
    public static bool showGemOnlyCard => RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.gem_purchase, "show");

    /// <summary>The way to more gems, from wherever some are missing.</summary>
    public static void ShowPanel()
    {
        if (GameCfgC.IsBlockPayment()) return;

        if (IsPremiumShopActive) UberShopSystem.OpenPremiumShop();
        else Component_Vexa_PremiumPurchaseButton.SayThatBuyingIsOff();
    }

    /// <summary>
    /// Nothing but gems, the smallest first. Where they cost nothing, only heaps that a day or a week limits: gems without end would be worth nothing.
    /// Where they cost days of play, the ladder's pack takes the place of the heap of its size: it holds as much, and more.
    /// </summary>
    public static IEnumerable<PremiumCurrencyPackDefinition> Diamonds
    {
        get
        {
            if (!showGemOnlyCard) return [];

            float? ladder = UIPanel_PrimaryPack.Card?.Cost;
            return With(Consts.PremiumShop_Tag_DiamondCard)
                .Where(pack => UIGlobal.IsForEvenings(pack.BillingId) ? pack.Cost != ladder : pack.LimitToOneTimeOneDay || pack.LimitToOneTimeOneWeek || UIGlobal.HasPrice(pack.BillingId))
                .OrderBy(static pack => pack.Cost);
        }
    }

    /// <summary>Cards for a month, then today's packs, then the others. Where they cost days of play, the ladder's pack comes first: it is what one saves for.</summary>
    public static IEnumerable<PremiumCurrencyPackDefinition> Packs => ((PremiumCurrencyPackDefinition[])
    [
        .. Sorted(With(Consts.PremiumShop_Tag_MonthlyCard, Consts.PremiumShop_Tag_ConcentrateWork, Consts.PremiumShop_Tag_Subscription)),
        .. Sorted(Daily),
        .. Sorted(With(Consts.PremiumShop_Tag_PackCard_1, Consts.PremiumShop_Tag_PackCard_2)),
    ]).OrderByDescending(static pack => pack.IsPrimaryPack && UIGlobal.IsForEvenings(pack.BillingId));

    /// <summary>Nothing else on the page holds as many gems for its price.</summary>
    public static bool IsBestValue(PremiumCurrencyPackDefinition pack) =>
        GemsForPrice(pack) is > 0 and var gems && Diamonds.Concat(Packs).All(other => other.OrrinID == pack.OrrinID || GemsForPrice(other) < gems);

    static float GemsForPrice(PremiumCurrencyPackDefinition pack)
    {
        float price = UIGlobal.EveningsFor(pack.BillingId) is > 0 and var evenings ? evenings : UIGlobal.IsForMoney(pack.BillingId) ? pack.Cost : 0;
        return price > 0 ? pack.NumberOfGems * Math.Max(1, pack.SubscriptionDays) / price : 0;
    }

    /// <summary>Until it is bought, the starter pack takes the place of the first one. The ladder's pack is one of them while there is a ladder.</summary>
    static IEnumerable<PremiumCurrencyPackDefinition> Daily
    {
        get
        {
            var daily = With(Consts.PremiumShop_Tag_DailyCard);
            var starter = PremiumCurrencyPackDefinition.GetBundlePackDefinition(PremiumCurrencyPackDefinition.StarterPackSaveId);
            if (starter != null && !LocalDB.GetStarterPackPaidState()) daily = daily.Skip(1).Append(starter);
            return UIPanel_PrimaryPack.Card is { } ladder ? daily.Append(ladder) : daily;
        }
    }

    static IEnumerable<PremiumCurrencyPackDefinition> With(params string[] tags) => PremiumCurrencyPackDefinition.Definitions.Where(pack => tags.Contains(pack.FirstTag) && ShopSaveManager.FitsCamp(pack.BillingId));

    /// <summary>Packs that are alike in all this keep the order of the sheet.</summary>
    internal static IEnumerable<PremiumCurrencyPackDefinition> Sorted(IEnumerable<PremiumCurrencyPackDefinition> packs) => packs.OrderByDescending(static pack => pack.IsSubscription)
        .ThenByDescending(static pack => pack.FirstTag == Consts.PremiumShop_Tag_ConcentrateWork)
        .ThenByDescending(static pack => pack.Cost)
        .ThenBy(static pack => pack.LimitToOneTimeOneDay || pack.LimitToOneTimeOneWeek);

    /// <param name="isOpen">The page itself, not only the shop.</param>
    public static void TrackAllCard(bool isOpen)
    {
        foreach (var pack in Packs.Concat(Diamonds))
            QmAnalyticsHelper.TrackBillStatistics("PremiumShop", isOpen ? QmAnalyticsHelper.ActionType.Open : QmAnalyticsHelper.ActionType.Show, Billing.GetBillingTitle(pack.OrrinID), pack.OrrinID);
    }
}
