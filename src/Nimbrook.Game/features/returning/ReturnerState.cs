using System.Globalization;

namespace Nimbrook;

/// <summary>Who has a camp and was away for a month is welcomed back: a gift for each of some days, which waits until all are over.</summary>
public static class ReturnerState
{
    const int LongestAbsence = 30, DaysOpen = 8, LeastGlow = 40;
    const string DayFormat = "yyyyMMdd";

    public static bool returnRewardOpen => DaysSince is >= 0 and < DaysOpen;

    /// <summary>Whose day has come.</summary>
    public static int rewardUnlockCount => DaysSince + 1;

    public static bool CanReceiveToday => returnRewardOpen && Enumerable.Range(1, Math.Min(rewardUnlockCount, ReturnRewardData.Days.Count)).Any(CanReceive);
    /// <summary>Whoever has taken the first gift has found them by himself.</summary>
    public static bool IsToBeGreeted => returnRewardOpen && !IsReceived(1) && LocalSaveManager.GetInt(Consts.ReturnReward_Popup, 0) == 0;

    internal static DateTime returnDate => DateTime.TryParseExact(
        LocalSaveManager.GetString(Consts.ReturnReward_StartTime, ""), DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
        ? day
        : DateTime.MinValue;
    static int DaysSince => (TimeC.Cn.Now.Date - returnDate).Days;

    /// <summary>With each new day, before the camp is there: its glow is the one it was left with.</summary>
    public static void CheckAndOpenReturnRewardSystem()
    {
        if (DaysSince is > 0 and < DaysOpen - 1) Tell($"unlock_player_d{rewardUnlockCount},1,");
        if (DaysSince is >= 0 and <= LongestAbsence || LocalDB.DaysAway <= LongestAbsence || LocalDB.TryGetHomeDragonPower() <= LeastGlow) return;

        Open();
        Tell("unlock_player,1,");
    }

    /// <summary>Today is the first day.</summary>
    internal static void Open()
    {
        LocalSaveManager.SetString(Consts.ReturnReward_StartTime, TimeC.Cn.Now.ToString(DayFormat, CultureInfo.InvariantCulture));
        for (int day = 1; day < DaysOpen; day++) LocalSaveManager.SetInt(Consts.ReturnReward_Reward_ + day, 0);
        (string, int)[] counts =
        [
            (Consts.ReturnReward_Popup, 0),
            (Consts.WelcomeBack_Pip, 0),
            (Consts.WelcomeBack_Limit1, 1),
            (Consts.WelcomeBack_Limit2, 1),
            (Consts.WelcomeBack_Limit3, 3),
            (Consts.WelcomeBack_Limit4, 3),
            (Consts.WelcomeBack_Limit5, 1),
        ];
        foreach (var (key, count) in counts)
            LocalSaveManager.SetInt(key, count);
    }

    /// <param name="day">From 1.</param>
    public static bool IsReceived(int day) => LocalSaveManager.GetInt(Consts.ReturnReward_Reward_ + day, 0) != 0;

    public static bool CanReceive(int day) => returnRewardOpen && day <= rewardUnlockCount && !IsReceived(day);

    /// <summary>False when there is nothing to take, or while the game may not save.</summary>
    public static bool TryReceive(int day)
    {
        if (!CanReceive(day) || !OfferClaim.Run(() =>
            {
                LocalSaveManager.SetInt(Consts.ReturnReward_Reward_ + day, 1);
                RewardItemSystem.GiveReward(ReturnRewardData.Days[day - 1].RewardList, RewardFromType.ReturnBack);
            })) return false;

        Tell($"getgift_{day},1,");
        return true;
    }

    /// <summary>True when another second has begun.</summary>
    public static bool ShowTimeLeft(Label label, ref int shownSecond)
    {
        int second = (int)(returnDate.AddDays(DaysOpen) - TimeC.Cn.Now).TotalSeconds;
        if (second == shownSecond) return false;

        shownSecond = second;
        label.Text = LanguageManager.GetText("Returning/Left").With(UIGlobal.GetFormatTime(second));
        return true;
    }

    static void Tell(string what) => QmAnalyticsHelper.TrackEvent("comeback", what + QmAnalyticsHelper.premiumUser + (InnerMetrics.NumPurchasesMade > 0 ? "1" : "0"));
}
