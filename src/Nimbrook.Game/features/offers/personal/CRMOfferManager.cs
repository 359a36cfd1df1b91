using System.Globalization;

namespace Nimbrook;

/// <summary>What was put aside for this player: two things at most. Once a day the services hear how his camp is doing, and may name others.</summary>
public static class CRMOfferManager
{
    const int FirstDay = 10, MostAtOnce = 2, MostRemembered = 60;
    const string Function = "api_personal_offers", OffersKey = "crm_offers", HadKey = "crm_offers_had", AskedKey = "crm_asked", LoginCountKey = "crm_logincount", LastLoginKey = "crm_lastlogindate";

    /// <summary>Land that is sold together, by the billing id.</summary>
    static readonly Dictionary<int, string[]> lands = new()
    {
        [765] = [PremiumCurrencyPackDefinition.PremiumLand1],
        [766] = [PremiumCurrencyPackDefinition.PremiumLand2],
        [767] = [PremiumCurrencyPackDefinition.PremiumLand3],
        [768] = [PremiumCurrencyPackDefinition.PremiumLand1, PremiumCurrencyPackDefinition.PremiumLand2],
        [769] = [PremiumCurrencyPackDefinition.PremiumLand2, PremiumCurrencyPackDefinition.PremiumLand3],
    };

    static readonly List<OvCRMOffer> offers = [];
    static int daysAway;

    internal static readonly int[] BillingIds = [761, .. lands.Keys];

    public static List<OvCRMOffer> Offers => offers.FindAll(static offer => offer.EndTime > TimeC.Cn.Now && IsValidOffer(offer));
    public static bool IsOpen => !GameCfgC.IsBlockPayment() && Offers.Count > 0;

    /// <summary>When the last of them goes.</summary>
    public static DateTime Ends => Offers.Select(static offer => offer.EndTime).DefaultIfEmpty().Max();

    /// <summary>How many pieces of land it opens.</summary>
    public static int LandsIn(OvCRMOffer offer) => lands.GetValueOrDefault(offer.BillingId, []).Length;

    /// <summary>How many days in a row he has come, besides this one.</summary>
    public static int LoginCounter => LocalSaveManager.GetInt(LoginCountKey, 0);

    static string Today => TimeC.Cn.Now.ToString(Consts.TimeFormat_Day, CultureInfo.InvariantCulture);

    public static void Load()
    {
        offers.Clear();
        if (LocalSaveManager.GetString(OffersKey, "") is { Length: > 0 } text) offers.AddRange(QmJson.Deserialize<List<OvCRMOffer>>(text) ?? []);
    }

    /// <summary>Once a day, when he comes home.</summary>
    public static void AskToday()
    {
        if (LocalDB.GetLoginDayCount() >= FirstDay && Game.InHomeCampArea && LocalSaveManager.GetString(AskedKey, "") != Today) Ask().Forget();
    }

    internal static void UpdateLoginCounter()
    {
        var last = LocalDB.ReadTime(LastLoginKey);
        if (!TimeC.Helper.IsLaterDay(last)) return;

        int days = last < TimeC.Cn.DefaultStart ? 0 : TimeC.Helper.DaysAgo(last);
        daysAway = Math.Max(0, days - 1);
        Endings.Run(() =>
        {
            LocalSaveManager.SetInt(LoginCountKey, days > 1 ? 0 : LoginCounter + days);
            LocalDB.WriteTime(LastLoginKey, TimeC.Cn.Now);
        });
    }

    /// <summary>Without an answer it is asked again when he comes home.</summary>
    internal static async Task Ask()
    {
        var answer = await CloudAsk.Send(Function, QuenbyJson.Serialize(new Dictionary<string, object?>
        {
            ["glow"] = LocalDB.TryGetHomeDragonPower(), ["islets"] = LevelDataManager.GetNumLevelsWon(), ["days"] = LoginCounter, ["away"] = daysAway,
        }));
        if (answer is not { IsGood: true, Data: { } data } || QmJson.Deserialize<List<OvCRMOffer>>(QuenbyJson.Serialize(data)) is not { } named) return;

        var had = LocalSaveManager.GetString(HadKey, "").Split(';', StringSplitOptions.RemoveEmptyEntries).ToList();
        var open = Offers;
        offers.RemoveAll(offer => !open.Contains(offer));
        foreach (var offer in named)
        {
            if (offers.Count >= MostAtOnce || had.Contains(offer.Id) || !IsValidOffer(offer)) continue;

            offer.Begin();
            offers.Add(offer);
            had.Add(offer.Id);
        }
        Endings.Run(() =>
        {
            LocalSaveManager.SetString(HadKey, string.Join(';', had.TakeLast(MostRemembered)));
            LocalSaveManager.SetString(AskedKey, Today);
            Keep();
        });
        Icon_BasePack.RefreshState();
    }

    /// <summary>All of it is known here, and of the land nothing is his yet. The third piece follows the first.</summary>
    internal static bool IsValidOffer(OvCRMOffer offer)
    {
        if (!lands.TryGetValue(offer.BillingId, out var land))
            return offer.OfferedItems is { Count: > 0 } goods
                && goods.TrueForAll(static one => one.goodsType != GoodsType.Item || MatchObjectDefinition.ContainsKey(one.goodsName));

        bool mayFollow = !land.Contains(PremiumCurrencyPackDefinition.PremiumLand3) || ExLandC.Instance.LandIsUnlock(PremiumCurrencyPackDefinition.PremiumLand1);
        return mayFollow && !Array.Exists(land, ExLandC.Instance.LandIsUnlock);
    }

    /// <summary>Price, goods and the end of the offer are one step.</summary>
    public static bool BuyForGems(OvCRMOffer offer) => offers.Contains(offer) && Trade.Pay(CurrencyID.Premium, offer.Price, null, () =>
    {
        Rewards.Give(offer.OfferedItems, RewardFromType.Default);
        Remove(offer.BillingId, offer.Id);
    });

    /// <summary>Its goods came with the order; land is opened here.</summary>
    internal static void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        foreach (string land in lands.GetValueOrDefault(billingId, [])) ShopSaveManager.TryBuyLand(land);
        Remove(billingId);
    }

    static void Remove(int billingId, string id = "")
    {
        offers.RemoveAll(offer => offer.BillingId == billingId && (id == "" || offer.Id == id));
        Keep();
    }

    static void Keep() => LocalSaveManager.SetString(OffersKey, offers.Count == 0 ? "" : QmJson.Serialize(offers) ?? "");
}
