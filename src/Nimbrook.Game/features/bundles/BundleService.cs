namespace Nimbrook;

public enum BundleStatus { DEACTIVE, ACTIVE, PURCHASED, EXPIRED }

/// <summary>A basket of young brooklings that is offered once, for three days. What lies in it stands in the catalogue of packs.</summary>
public static class BundleService
{
    public const int BillingId = 720;

    const string Id = OvConsts.BUNDLE__BABY_DRAGON_PACK_2;
    const int PowerToOffer = 13;
    const double ExpireSeconds = 3 * 24 * 60 * 60;

    public static PremiumCurrencyPackDefinition? Pack => PremiumCurrencyPackDefinition.GetTimedBundleChestDefinition(Id);

    /// <summary>Once the time has run out, it never comes back.</summary>
    public static BundleStatus Status
    {
        get
        {
            var stored = (BundleStatus)LocalSaveManager.GetInt(Id, 0);
            return stored == BundleStatus.ACTIVE && SecondsLeft <= 0 ? BundleStatus.EXPIRED : stored;
        }
        private set => LocalSaveManager.SetInt(Id, (int)value);
    }

    public static double SecondsLeft => TimerService.Instance.GetTimer(Id)?.RemainingTime ?? 0;

    /// <summary>When the player comes home and his camp is bright enough, it stands at Odda's.</summary>
    public static void Offer()
    {
        if (Status == BundleStatus.DEACTIVE && Pack != null && Game.CanMakePurchase && DrawnObject.TotalDragonPower >= PowerToOffer) Begin();
    }

    internal static void Begin()
    {
        Endings.Run(() =>
        {
            Status = BundleStatus.ACTIVE;
            TimerService.Instance.AddTimer(new(Id, TimeC.Cn.Now, ExpireSeconds), i_start: true);
        });
    }

    public static void Show() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_TimedBundle, afferentData: new UIPanelData_TimedBundle(Pack, static () => SecondsLeft, static () => Status == BundleStatus.ACTIVE));

    /// <summary>Also when the payment arrives after the time.</summary>
    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        Status = BundleStatus.PURCHASED;
        ShopSaveManager.PurchasedTimedBundleChest(Id);
        TimerService.Instance.StopTimer(Id);
    }
}
