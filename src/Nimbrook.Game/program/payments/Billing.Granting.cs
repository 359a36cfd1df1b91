using static Nimbrook.QuenbySdk;

namespace Nimbrook;

// What a purchase gives. Everything that can fail is found out before the first change.
public sealed partial class Billing
{
    const int ShortestPayload = 10;
    const float SecondsUntilHint = 0.75f;
    const string FirstPurchase = "IsFirstPurchase", LongAgo = "19010101";

    /// <summary>What was bought: a pack of the catalogue, or goods that came with the payment.</summary>
    sealed record Purchase(int BillingId, PremiumCurrencyPackDefinition? Pack, List<GoodsData> Goods)
    {
        public string Trouble = "";                         // why it cannot be granted
        public bool IsFirst, IsRenewal;
        public string Price = "";                           // in yuan

        public bool IsCounted => !IsRenewal;
    }

    /// <summary>After every purchase, by its billing id, in the same step as the grant: whoever hears it changes and marks, and shows nothing.</summary>
    public static event Action<int>? OnPaySuccessAction;

    /// <summary>A reward that is a pack, or a payment that came to nothing. Whoever gives the reward has begun the claim.</summary>
    public void OnPaymentResult(PaymentResult result, int billingId)
    {
        if (result == PaymentResult.Success) GrantWithoutOrder(billingId, "");
        else Forget(billingId);
    }

    /// <param name="payload">The purchase with its goods, as JSON.</param>
    public void OnPaymentWithPayloadResult(PaymentResult result, int billingId, string payload)
    {
        if (result == PaymentResult.Success) GrantWithoutOrder(billingId, payload);
        else Forget(billingId);
    }

    void GrantWithoutOrder(int billingId, string payload)
    {
        var purchase = Find(billingId, payload);
        if (purchase.Trouble != "") { Log.Error($"{billingId} cannot be given: {purchase.Trouble}"); return; }

        Grant(purchase);
        Show(purchase);
    }

    /// <summary>The order itself says what was bought. Only when it does not, what the shop was asked for last counts, and then what always lies under that id.</summary>
    Purchase Find(int billingId, string payload)
    {
        if (payload == "" && PremiumCurrencyPackDefinition.GetPackDefinition(billingId) is { } pack) return Check(new(billingId, pack, []) { Price = UIGlobal.GetOrrinIdRMB(pack) });

        var data = payload.Length >= ShortestPayload ? QmJson.Deserialize<BillingData>(payload) : currentBillingData?.billingId == billingId ? currentBillingData : iosExtraBillingConfig.GetValueOrDefault(billingId);
        var purchase = new Purchase(billingId, null, data?.goodsList ?? []) { Price = UIGlobal.GetOrrinIdRMB(billingId) };
        return data != null ? Check(purchase) : purchase with { Trouble = "nobody knows what it is" };
    }

    /// <summary>The things among the goods, by name.</summary>
    static IEnumerable<string> ThingsIn(Purchase purchase) =>
        purchase.Goods
            .Concat(purchase.Pack?.BundleItems.Select(static item => new GoodsData(item.BundleItemID, item.Amount)) ?? [])
            .Where(static goods => goods.goodsType == GoodsType.Item)
            .Select(static goods => goods.goodsName);

    static bool LiesInCamp(Purchase purchase) => ElsewhereBy(purchase.BillingId, ThingsIn(purchase)) == null && ThingsIn(purchase).Any();

    static Purchase Check(Purchase purchase)
    {
        if (purchase.BillingId == 0) purchase.Trouble = "it has no billing id";
        else if (ThingsIn(purchase).FirstOrDefault(static name => !MatchObjectDefinition.Definitions.ContainsKey(name)) is { } unknown) purchase.Trouble = $"there is no {unknown}";
        else if (NeedsItsFeature(purchase) && !Receivers.ContainsKey(purchase.BillingId)) purchase.Trouble = "nobody can give it yet";
        return purchase;
    }

    /// <summary>Without goods there is only what its feature makes of it.</summary>
    static bool NeedsItsFeature(Purchase purchase) => purchase.Pack is { } pack
        ? pack.IsSubscription
            || pack.FirstTag is Consts.PremiumShop_Tag_Subscription or Consts.PremiumShop_Tag_ConcentrateWork
            || pack.IsBattlePassPayID
            || pack.IsBabyDragonPack2
            || pack.IsTimedBundle
            || pack.IsAlarmBonus
            || pack.IsEventOffer
        : purchase.Goods.Count == 0;

    void Grant(Purchase purchase)
    {
        purchase.IsRenewal = purchase.Pack?.FirstTag == Consts.PremiumShop_Tag_Subscription && LocalDB.subscribeState;
        purchase.IsFirst = LocalSaveManager.GetInt(FirstPurchase, 1) > 0;
        if (purchase.IsFirst) LocalSaveManager.SetInt(FirstPurchase, 0);

        if (purchase.Pack is { } pack) Grant(pack);
        else Claim(purchase.BillingId, purchase.Goods);
        if (Receivers.TryGetValue(purchase.BillingId, out var receive)) Try(() => receive(purchase.BillingId, purchase.Goods));
        if (purchase.IsCounted) Count(purchase);
        ShareEvenings();
        LocalDB.UpdateAdRemovedState(true);
        foreach (var heard in Delegate.EnumerateInvocationList(OnPaySuccessAction)) Try(() => heard(purchase.BillingId));
    }

    /// <summary>One feature that fails keeps neither the goods nor the other features from it.</summary>
    static void Try(Action tell)
    {
        try { tell(); }
        catch (Exception error) { DebugSetting.LogError(error, "after a purchase"); }
    }

    static void Grant(PremiumCurrencyPackDefinition pack)
    {
        if (pack.IsTimedBundle) ShopSaveManager.PurchasedTimedBundleChest(pack.SaveID);
        if (!pack.IsStarterPack)
        {
            ShopSaveManager.HardCoinPurchaseMade(pack);
            ShopSaveManager.PurchaseNow(pack);
        }
        if (pack.SaveID == PremiumCurrencyPackDefinition.StarterPackSaveId)
        {
            LocalSaveManager.SetString(Consts.NG_Time, LongAgo);
            LocalDB.BuyStarterPack();
        }
        else if (pack.IsStarterPack) ShopSaveManager.Record.DidPurchaseStarterPack = true;

        bool liesInVault = false;
        if (pack.IsStarterPack) PutInVault(pack, ref liesInVault);
        if (!liesInVault) Rewards.Give(pack);
        if (ShopSaveManager.TryBuyLand(pack.SaveID) || NeedsItsFeature(new(pack.BillingId, pack, [])) || pack.NumberOfGems == 0) return;

        Currencies.Credit(CurrencyID.Premium, pack.NumberOfGems, false, $"billing({pack.OrrinID})");
        LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Billing, pack.NumberOfGems);
        InnerMetrics.GemsPurchased += pack.NumberOfGems;
    }

    /// <summary>Into the one that stands in the camp, if there is one.</summary>
    static partial void PutInVault(PremiumCurrencyPackDefinition pack, ref bool isThere);

    /// <summary>From here on it is the player's, whatever happens.</summary>
    void Show(Purchase purchase)
    {
        if (currentBillingData?.billingId == purchase.BillingId) currentBillingData = null;
        AudioManager.Play(AudioManager.SFX_PremiumPurchased);
        if (!Game.InHomeCampArea && LiesInCamp(purchase)) DelayInvoke.DelayDo(static () => UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/BuyTips/InGarden")), SecondsUntilHint, ignoreTimeScale: true);
        if (_payCallBack.Remove(purchase.BillingId, out var callBack)) Try(callBack);
        enableBackHomeAd(false);                            // whoever has paid sees no adverts
        Report(purchase);
        QmSaveLoad.TrySaveOrUpload(forceUpload: true, newPlayerBlock: false);     // what was paid for is in the copy, however new the player is
    }
}
