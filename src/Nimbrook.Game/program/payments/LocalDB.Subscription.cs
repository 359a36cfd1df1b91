using System.Globalization;

namespace Nimbrook;

// The monthly card: thirty days from the payment, with a reward a day.
public static partial class LocalDB
{
    public const int DaysOfSubscription = 30;
    const string DayFormat = "yyyyMMdd", NoReward = "20240716";

    public static bool subscribeState => DateTime.TryParseExact(LocalSaveManager.GetString(Consts.SubscribeUpdateTime, ""), DateFormat, plain, DateTimeStyles.None, out var paid)
        && TimeC.Cn.Now - paid <= TimeSpan.FromDays(DaysOfSubscription);

    public static DateTime GetSubscribeLastPayTime() =>
        DateTime.TryParseExact(LocalSaveManager.GetString(Consts.SubscribeUpdateTime, ""), DateFormat, plain, DateTimeStyles.None, out var paid) ? paid : TimeC.Cn.Epoch;

    public static void UpdateSubscribeState(bool isBuy)
    {
        if (isBuy) LocalSaveManager.SetString(Consts.SubscribeUpdateTime, TextOf(TimeC.Cn.Now));
    }

    /// <summary>A renewal follows on what is left; after a break it begins today.</summary>
    public static void UpdateSubscribeRechargeState()
    {
        DateTime renewed = GetSubscribeLastPayTime().AddDays(DaysOfSubscription), now = TimeC.Cn.Now;
        LocalSaveManager.SetString(Consts.SubscribeUpdateTime, TextOf(renewed < now ? now : renewed));
    }

    /// <summary>Today's reward was taken.</summary>
    public static bool GetSubscribeReceiveState()
    {
        if (!subscribeState) return false;
        if (DateTime.TryParseExact(LocalSaveManager.GetString(Consts.S_MA_ReceivedDate, NoReward), DayFormat, plain, DateTimeStyles.None, out var day)) return !TimeC.Helper.IsLaterDay(day);

        UpdateSubscribeReceiveState(true);
        return true;
    }

    public static void UpdateSubscribeReceiveState(bool state)
    {
        if (!state) return;

        LocalSaveManager.SetString(Consts.S_MA_ReceivedDate, TimeC.Cn.Now.ToString(DayFormat, plain));
        QmAnalyticsHelper.TrackMonthly("Subscribe", (GetSubscribeLastPayTime().AddDays(DaysOfSubscription) - TimeC.Cn.Now).Days);
    }
}
