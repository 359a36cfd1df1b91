using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>The endless gifts: a chain of steps, free ones and bought ones, taken one after the other. Its end repeats until the cycle is over.</summary>
public static class UI_EndlessTreasureBtn
{
    const int DaysForNewcomers = 3, DaysForBuyers = 2;
    const string BoughtSteps = "EndlessGifts";              // as they are counted

    /// <summary>A step of the chain, by its number. What is free has no billing id.</summary>
    public sealed record EndlessRewardItem(int Index, int BillingID, List<GoodsData> Goods)
    {
        public bool freeReward => BillingID < 0;
    }

    static JsonNode? read;                                  // the setting that the steps were made from

    public static List<EndlessRewardItem> EndlessRewardItems { get; private set; } = [];
    public static int UpdateDay { get; private set; }       // the length of a cycle
    public static bool oldDirection { get; private set; } = true;       // taken cards leave to the right

    /// <summary>For somebody who has found his way about.</summary>
    public static bool IsOpen
    {
        get
        {
            InitData();
            return UpdateDay > 0 && LoopStart >= 0 && Component_Vexa_TimedShopMenu.IsOpen && LocalDB.GetLoginDayCount() >= (InnerMetrics.NumPurchasesMade > 0 ? DaysForBuyers : DaysForNewcomers);
        }
    }

    public static DateTime Ends => Start.Date.AddDays(UpdateDay);

    static DateTime Start =>
        long.TryParse(LocalSaveManager.GetString(Consts.ET_DayTime, "0"), NumberStyles.None, CultureInfo.InvariantCulture, out long time)
            ? DateTime.FromFileTimeUtc(time)
            : DateTime.UnixEpoch;

    /// <summary>The last bought step: from there on all repeats.</summary>
    static int LoopStart => EndlessRewardItems.FindLastIndex(static step => !step.freeReward);

    /// <summary>The position of the open step.</summary>
    public static int Open => LocalSaveManager.GetInt(Consts.ET_ItemBuyIndex, 0) is var open && open < EndlessRewardItems.Count ? open : LoopStart;

    /// <summary>So many after the open one.</summary>
    public static EndlessRewardItem Step(int after)
    {
        int position = Open + after, count = EndlessRewardItems.Count, start = LoopStart;
        return EndlessRewardItems[position < count ? position : start + (position - count) % (count - start)];
    }

    public static bool WaitsForTomorrow => Step(0) is { freeReward: false } step && ShopSaveManager.IsGivenToday(BoughtSteps, step.BillingID);

    public static void InitData()
    {
        var setting = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.endless_pack, ForceRequst: false, out _);
        if (setting == null || setting == read) return;

        (read, EndlessRewardItems) = (setting, Parse(setting));
    }

    internal static List<EndlessRewardItem> Parse(JsonNode setting)
    {
        var steps = new List<EndlessRewardItem>();
        (UpdateDay, oldDirection) = (0, true);
        foreach (var (key, value) in setting as JsonObject ?? [])
        {
            string text = value?.ToString() ?? "";
            if (key == "cycletime") UpdateDay = int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int days) ? days : 0;
            else if (key == "direction") oldDirection = !bool.TryParse(text, out bool isRight) || isRight;
            else if (key.Contains("free", StringComparison.Ordinal)) steps.Add(new(steps.Count, -1, GroupLibData.GetGoodsOfToday(text, GroupLibUseType.EndlessTreasure)));
            else if (int.TryParse(key.Replace("id", ""), NumberStyles.None, CultureInfo.InvariantCulture, out int id))
                steps.Add(new(steps.Count, id, GroupLibData.GetGoodsOfToday(text, GroupLibUseType.EndlessTreasure)));
            else Log.Error($"endless gifts: \"{key}\" is no step");
        }
        return steps;
    }

    /// <summary>The first time that it is there begins a cycle, and the end of a cycle the next one.</summary>
    public static void Look()
    {
        if (Game.InAHomeArea && IsOpen && TimeC.Helper.IsOver(Ends, TimeSpan.FromDays(UpdateDay))) BeginCycle();
    }

    internal static void BeginCycle()
    {
        Endings.Run(() =>
        {
            LocalSaveManager.SetString(Consts.ET_DayTime, TimeC.Cn.Now.ToFileTimeUtc().ToString(CultureInfo.InvariantCulture));
            LocalSaveManager.SetInt(Consts.ET_ItemBuyIndex, 0);
        });
        Component_UIPanel_EndlessTreasure.Refresh();
    }

    /// <summary>Takes a free step. False when it is not the open one, or nothing can be stored now.</summary>
    /// <param name="gems">From where they fly into the purse; without it the panel says so.</param>
    public static bool TakeFree(EndlessRewardItem step, Node? gems = null) => step.freeReward && step == Step(0) && OfferClaim.Run(() =>
    {
        MoveOn();
        Rewards.Give(step.Goods, RewardFromType.EndlessTreasurePack, show: new() { GemsFrom = gems, Tells = gems == null });
    });

    /// <summary>A step was paid for, now or before the last restart. Somebody may have paid twice: then only his goods come twice.</summary>
    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        InitData();
        if (LoopStart < 0 || Step(0).BillingID != billingId) return;

        MoveOn();
        ShopSaveManager.CountPurchase(BoughtSteps, today: true);
    }

    static void MoveOn() => LocalSaveManager.SetInt(Consts.ET_ItemBuyIndex, Step(0).Index + 1);
}
