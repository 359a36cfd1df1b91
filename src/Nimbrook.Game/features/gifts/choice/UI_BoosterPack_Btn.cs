using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>Packs that the player fills himself: gems, and things that he picks from a pool. Each week has three of the five, from Wednesday to Sunday.</summary>
public sealed class UI_BoosterPack_Btn : UI_BillingGroup_Btn_Item
{
    /// <param name="Picks">How many things belong in it.</param>
    public sealed record Pack(int BillingId, int Gems, int Picks, string CountKey)
    {
        public int Left => Math.Max(0, MostPurchases - LocalSaveManager.GetInt(CountKey, 0));
    }

    /// <summary>What can be picked while the camp glows so much.</summary>
    /// <param name="Pools">In the order of the packs.</param>
    public sealed record BoosterPackItem(int PowerStart, int PowerEnd, List<GoodsData>[] Pools);

    public const int MostPurchases = 3, Offered = 3;

    static readonly Pack[] packs =
    [
        new(Billing.BoosterBillingID1, 100, 1, Consts.BPack_BuyTimes_A), new(Billing.BoosterBillingID2, 200, 2, Consts.BPack_BuyTimes_B), new(Billing.BoosterBillingID3, 400, 3, Consts.BPack_BuyTimes_C),
        new(Billing.BoosterBillingID4, 1000, 4, Consts.BPack_BuyTimes_D), new(Billing.BoosterBillingID5, 2000, 5, Consts.BPack_BuyTimes_E),
    ];

    List<BoosterPackItem> BoosterPackItems = [];

    /// <summary>Which of its backgrounds the page has.</summary>
    public int BgType { get; private set; }

    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.BoosterPack;
    public override IEnumerable<int> AllBillingIds => packs.Select(static pack => pack.BillingId);
    public override IEnumerable<int> BillingIds => ThisWeek.Select(static pack => pack.BillingId);
    public override bool IsOpen => Game.InAHomeArea && Band != null && IsOpenDay && ThisWeek.Exists(static pack => pack.Left > 0);
    public override bool ShouldShowPip => LocalSaveManager.GetInt(Consts.BPack_Pop, 0) == 0;

    BoosterPackItem? Band => BoosterPackItems.Find(static band => DrawnObject.TotalDragonPower >= band.PowerStart && DrawnObject.TotalDragonPower <= band.PowerEnd);
    static bool IsOpenDay => TimeC.Cn.Now.DayOfWeek is not (DayOfWeek.Monday or DayOfWeek.Tuesday);

    /// <summary>Whoever has paid more before is offered larger ones.</summary>
    public static List<Pack> ThisWeek => [.. packs.Skip(Math.Clamp(LocalSaveManager.GetInt(Consts.BPack_BuyType, 0), 0, packs.Length - Offered)).Take(Offered)];

    /// <summary>Until Monday begins.</summary>
    public static TimeSpan TimeLeft => TimeC.GetMondayDateSameWeek(TimeC.Cn.Now).AddDays(7) - TimeC.Cn.Now;

    public List<GoodsData> PoolOf(Pack pack) => Band?.Pools[Array.IndexOf(packs, pack)] ?? [];

    public override void AStart()
    {
        var settings = RemoteConfigData.Of(RemoteConfigKey.booster_pack);
        BoosterPackItems = Parse(settings);
        BgType = int.TryParse(settings?["show"]?.ToString(), CultureInfo.InvariantCulture, out int background) ? background : 0;
    }

    /// <summary>A band that cannot be read, or whose pools are too small to fill a pack, is reported and left out.</summary>
    internal static List<BoosterPackItem> Parse(JsonObject? settings)
    {
        var bands = new List<BoosterPackItem>();
        foreach (var band in settings?["1"] as JsonArray ?? [])
        {
            List<GoodsData>[] pools = [.. packs.Select((_, i) => GroupLibData.GetGoodsOfToday(band?[$"pack{i + 1}"]?.ToString(), GroupLibUseType.BoosterPack))];
            bool isEnough = pools.Index().All(static pool => pool.Item.Count >= packs[pool.Index].Picks);
            if (isEnough && TryRead("elfpower_start", out int start) && TryRead("elfpower_end", out int end)) bands.Add(new(start, end, pools));
            else Log.Error($"no packs to fill: {band}");

            bool TryRead(string name, out int value) => int.TryParse(band?[name]?.ToString(), CultureInfo.InvariantCulture, out value);
        }
        return bands;
    }

    /// <summary>The first look on a Wednesday or later begins the week.</summary>
    public override void CheckStatus()
    {
        var now = TimeC.Cn.Now;
        if (Band == null || !IsOpenDay || TimeC.Helper.IsSameWeek(LocalSaveManager.GetTime(Consts.BPack_UpdateTime), now)) return;

        Endings.Run(() =>
        {
            foreach (var pack in packs) LocalSaveManager.SetInt(pack.CountKey, 0);
            LocalSaveManager.SetInt(Consts.BPack_BuyType, TierFor(InnerMetrics.TotalPurchasePrice));
            LocalSaveManager.SetInt(Consts.BPack_Pop, 0);
            LocalSaveManager.SetTime(Consts.BPack_UpdateTime, now);
        });
    }

    internal static int TierFor(double paid) => paid < 49.97 ? 0 : paid < 99.97 ? 1 : 2;

    public override void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        int index = Array.FindIndex(packs, pack => pack.BillingId == billingId);
        LocalSaveManager.SetInt(packs[index].CountKey, LocalSaveManager.GetInt(packs[index].CountKey, 0) + 1);
        QmAnalyticsHelper.SendPlain("boosterpack", ($"boosterpack{index + 1}", string.Join(';', goods.Where(static one => one.goodsType == GoodsType.Item).Select(static one => one.goodsName))));
    }
}
