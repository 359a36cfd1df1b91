namespace Nimbrook;

/// <summary>The focus pass. For thirty days it gives gems each day, and the player says on which kind of thing everybody works who is idle.</summary>
public static partial class ConcentrateWorkC
{
    public const int BillingID = 715, DaysOfPass = 30;

    static DateTime LastBuyTime => LocalSaveManager.GetTime(Consts.CKey_ConcentrateWork_LastBuy);
    static DateTime LastReceiveTime => LocalSaveManager.GetTime(Consts.CKey_ConcentrateWork_LastReceive);

    public static bool IsBuyAndValid => LastBuyTime.AddDays(DaysOfPass) > TimeC.Cn.Now;
    public static bool IsReceiveToday => !TimeC.Helper.IsLaterDay(LastReceiveTime);
    public static bool HasGemsToCollectToday => IsBuyAndValid && !IsReceiveToday;
    public static int GetRemainDay => Math.Max(0, (LastBuyTime.AddDays(DaysOfPass) - TimeC.Cn.Now).Days);
    public static int GetGemPerDay => PremiumCurrencyPackDefinition.GetConcentrateWorkDefinition()?.NumberOfGems ?? 0;

    /// <summary>Begins thirty days. The first gems come with it.</summary>
    public static void Buy(int billingId, List<GoodsData> goods)
    {
        Begin();
        LocalSaveManager.DeleteKey(Consts.CKey_ConcentrateWork_LastReceive);
        Receive();
    }

    internal static void Begin()
    {
        Endings.NoteBought(BillingID, Consts.CKey_ConcentrateWork_LastBuy);
        LocalSaveManager.SetTime(Consts.CKey_ConcentrateWork_LastBuy, TimeC.Cn.Now);
    }

    /// <summary>False when there are none today, or nothing can be stored now.</summary>
    public static bool Receive()
    {
        if (!HasGemsToCollectToday
            || !Trade.Claim(
                [new("gems", GetGemPerDay)], RewardFromType.Subscription,
                static () => LocalSaveManager.SetTime(Consts.CKey_ConcentrateWork_LastReceive, TimeC.Cn.Now)))
            return false;

        AudioPlayer.PlaySound("SFX_CollectDailyGems");
        return true;
    }
}
