using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>Two packs and one of the player's own choice, for a while on each day. The time runs from when he first sees them.</summary>
public static class TimeLimitedPackData
{
    public const string TIME_LIMIT_PACK_START_COUNT_DOWN_TIME = "TimeLimitDate.";
    const int UsualSeconds = 7200;

    static readonly PackConfig<JsonObject> config = new("daliy_shop");

    public static TimeLimitedData Pos1Data => TimeLimitedData.ParseData(config.Value?["pos1"] as JsonObject) ?? new(101, GoodsData.GetGoodsData("gems,450"));
    public static TimeLimitedData Pos2Data => TimeLimitedData.ParseData(config.Value?["pos2"] as JsonObject) ?? new(104, GoodsData.GetGoodsData("gems,70;Life_Orb_6_Root,1;Element_SoulEgg_3,2;LifeTree_2,1"));

    public static int GetLimitedTime => int.TryParse(config.Value?["time"]?.ToString(), CultureInfo.InvariantCulture, out int seconds) ? Math.Max(0, seconds) : UsualSeconds;
    public static float GetRemainSeconds => Math.Max(0, (float)(Ends - TimeC.Cn.Now).TotalSeconds);
    public static DateTime Ends => (Start ?? TimeC.Cn.Now).AddSeconds(GetLimitedTime);

    /// <summary>For whoever has won the challenge and has bought something before.</summary>
    public static bool IsOpen => WhyClosed == null;

    internal static string? WhyClosed => GameCfgC.IsBlockPayment() ? "payments are off"
        : !LevelDataManager.Level1EverCompleted ? "before the first challenge"
        : InnerMetrics.NumPurchasesMade == 0 ? "nothing was bought yet"
        : GetRemainSeconds == 0 ? "over for today"
        : !Billing.CanBeHad(Pos1Data.billingId, Ends) && !Billing.CanBeHad(Pos2Data.billingId, Ends) ? "it leaves before the player has saved for it"
        : null;

    /// <summary>Null until it is seen today.</summary>
    static DateTime? Start => LocalSaveManager.GetTime(TIME_LIMIT_PACK_START_COUNT_DOWN_TIME) is var start && start.Date == TimeC.Cn.Now.Date ? start : null;

    /// <summary>Once a day.</summary>
    public static void Begin()
    {
        if (Start == null) LocalSaveManager.SetTime(TIME_LIMIT_PACK_START_COUNT_DOWN_TIME, TimeC.Cn.Now);
    }

    public static void OpenPanel() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_SpecialBilling);
}

/// <summary>One of the packs that stand beside the player's own choice.</summary>
public sealed record TimeLimitedData(int billingId, List<GoodsData> goodsList)
{
    /// <summary>Null when it could not be sold.</summary>
    public static TimeLimitedData? ParseData(JsonObject? data) =>
        int.TryParse(data?["payID"]?.ToString(), CultureInfo.InvariantCulture, out int id) && data?["items"] is JsonObject { Count: > 0 } items
            ? new(id, [.. items.SelectMany(static item => GoodsData.GetGoodsData(item.Value?.ToString()))])
            : null;

    public int GetPremiumGoodsCount => goodsList.Find(static goods => goods.goodsType == GoodsType.Premium)?.goodsCount ?? 0;

    /// <summary>What comes with the gems.</summary>
    public List<GoodsData> Things => goodsList.FindAll(static goods => goods.goodsType != GoodsType.Premium);

    /// <summary>The gems come first: the shop names them.</summary>
    public List<GoodsData> Goods => [.. goodsList.Except(Things), .. Things];
}
