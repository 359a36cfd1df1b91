namespace Nimbrook;

/// <summary>Questions that many features ask.</summary>
public static partial class GameUtil
{
    public static DateTime GetFirstLoginTime() => LocalDB.GetFirstLoginTime().Date;
    public static int GetCampDragonPower() => LocalDB.TryGetHomeDragonPower();
    public static int GetDeadLandNum() => Board.Instance.DeadCells.Count;

    public static void JumpBeiAn() => GameLoginC.ShowPage(Consts.RegistrationAddress);

    public static bool CheckIfFogUnlock(FogGroupID fogGroupID) => Board.Exists && Board.Instance.m_fogMap?.Has(fogGroupID) != true;

    /// <summary>Whether the player belongs to the group. One without a condition is nobody's.</summary>
    public static bool TryGetConfigType(ConfigTypeData compareData) => compareData.HasCondition && MeetsAll(compareData);

    /// <summary>Without a condition it is for everybody. What has no value, such as an average of nothing, lies within no limits.</summary>
    public static bool MeetsAll(ConfigTypeData group)
    {
        return Fits(group.totalPayment, static _ => InnerMetrics.TotalPurchasePrice) && Fits(group.numPurchases, static _ => InnerMetrics.NumPurchasesMade)
            && Fits(group.beforeDayPayment, static days => PaidBefore(days).Amount) && Fits(group.beforeDayNum, static days => PaidBefore(days).Times)
            && Fits(group.highestPurchase, static _ => InnerMetrics.HighestPurchaseAmount) && Fits(group.beforeDayHighestPurchase, static days => LocalDB.GetHighestPayBeforeDays(days))
            && Fits(group.avgPrice, static _ => InnerMetrics.TotalPurchasePrice / InnerMetrics.NumPurchasesMade)
            && Fits(group.elfPower, static _ => GetCampDragonPower()) && Fits(group.registerDays, static _ => (TimeC.Cn.Now.Date - GetFirstLoginTime()).Days);

        static bool Fits(RangeF? range, Func<int, float> value)
        {
            if (!ConfigTypeData.Limits(range)) return true;

            float its = value((range as ConfigTypeData.RangeFByDay)?.day ?? 0);
            return (range.Max < 0 || its <= range.Max) && (range.Min < 0 || its > range.Min);
        }
    }

    static (int Times, float Amount) PaidBefore(int days)
    {
        LocalDB.GetPayDataBeforeToday(days, out _, out int times, out float amount);
        return (times, amount);
    }
}
