using System.Globalization;

namespace Nimbrook;

/// <summary>The focus pass. For thirty days it gives gems each day, and the player says on which kind of thing everybody works who is idle.</summary>
public static partial class ConcentrateWorkC
{
    public const int BillingID = 715, DaysOfPass = 30;

    static DateTime LastBuyTime => Stored(Consts.CKey_ConcentrateWork_LastBuy);
    static DateTime LastReceiveTime => Stored(Consts.CKey_ConcentrateWork_LastReceive);

    public static bool IsBuyAndValid => LastBuyTime.AddDays(DaysOfPass) > TimeC.Cn.Now;
    public static bool IsReceiveToday => LastReceiveTime.Date >= TimeC.Cn.Now.Date;
    public static bool HasGemsToCollectToday => IsBuyAndValid && !IsReceiveToday;
    public static int GetRemainDay => Math.Max(0, (LastBuyTime.AddDays(DaysOfPass) - TimeC.Cn.Now).Days);
    public static int GetGemPerDay => PremiumCurrencyPackDefinition.GetConcentrateWorkDefinition()?.NumberOfGems ?? 0;

    static DateTime Stored(string key) => TimeC.Helper.ParseTime(LocalSaveManager.GetString(key, ""), Consts.TimeFormat_second);
    static void StoreNow(string key) => LocalSaveManager.SetString(key, TimeC.Cn.Now.ToString(Consts.TimeFormat_second, CultureInfo.InvariantCulture));

    /// <summary>Begins thirty days. The first gems come with it.</summary>
    public static void Buy(int billingId, List<GoodsData> goods)
    {
        StoreNow(Consts.CKey_ConcentrateWork_LastBuy);
        LocalSaveManager.DeleteKey(Consts.CKey_ConcentrateWork_LastReceive);
        Receive();
    }

    /// <summary>False when there are none today, or nothing can be stored now.</summary>
    public static bool Receive()
    {
        if (!HasGemsToCollectToday || !Trade.Claim([new("gems", GetGemPerDay)], RewardFromType.Subscription, static () => StoreNow(Consts.CKey_ConcentrateWork_LastReceive))) return false;

        AudioPlayer.PlaySound("SFX_CollectDailyGems");
        return true;
    }
}
