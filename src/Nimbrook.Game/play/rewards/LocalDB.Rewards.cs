using System.Globalization;

namespace Nimbrook;

public enum GemSourceFrom { Billing, Reward, Map }
public enum GemSpendTo
{
    TimeShop, EggShop, BuildShop, SpecialShop, GemBox, GemBottle, UpgradeBuilding, SkipMapGoal, VictoryBox, LevelShop, LevelRevive, LevelDoubleReward,
    BringHomeReward, BuyEnergy, GemBP, WakeElf, BPEggNest, Reissue, GemLand, BabyCloth, Auto321, ElfBookEgg, SkipBattlePassLevel, EventAllGemSpend,
    MiniBattlePassReclaim, DiamondShop, BPReclaimGem, DailyQuestReclaimGem, FestivalGem, MapleBuildSpeedUp, ForestGem, ElfBox, IslandShop, IslandEnergyShop, IslandBuild,
}

// Rewards for coming back, and what is counted during a day.
public static partial class LocalDB
{
    public const int DaysOfFirstTrack = 7;

    const string LoginDays = "LoginDayCount";
    const string ClaimedRewards = "LoginRwd7Idx";
    const string LastClaim = "LLoginDate";
    const string ClaimedDays = "LoginData30";
    const string MonthOfDays = "LoginData30.Month";
    const string VideoOfWeek = "VLoginRwd7.";
    const string VideoOfMonth = "VLoginRwd30.";

    /// <summary>What can be claimed today: first one of seven rewards, later one for each day of the month.</summary>
    public static bool hasNormalLoginReward7Day, hasVideoLoginReward7Day, hasNormalLoginReward30Day, hasVideoLoginReward30Day;

    public static int loginReward7DayIdx => LocalSaveManager.GetInt(ClaimedRewards, 0);
    public static DateTime GetLastLoginTime() => TryGetDate(LocalSaveManager.GetString(LastClaim, ""), out var time) ? time : TimeC.Cn.Now;
    public static int GetLoginDayCount() => LocalSaveManager.GetInt(LoginDays, 0);
    internal static void SetLoginDayCount(int days) => LocalSaveManager.SetInt(LoginDays, days);
    /// <summary>Leap days are not counted.</summary>
    public static int GetDayCountAfterFirstLogin()
    {
        var (now, first) = (TimeC.Cn.Now, GetFirstLoginTime());
        return Math.Clamp((now.Year - first.Year) * 365 + now.DayOfYear - first.DayOfYear, 0, maxIntNum);
    }

    public static int DayIdxInCurrentMonth() => TimeC.Cn.Now.Day;
    public static int DayCountInCurrentMonth() => DateTime.DaysInMonth(TimeC.Cn.Now.Year, TimeC.Cn.Now.Month);

    /// <summary>The days of this month whose reward was claimed. They end with their month.</summary>
    public static List<int> LoginRewardState30DayList()
    {
        var days = new List<int>();
        if (LocalSaveManager.GetString(MonthOfDays, MonthOf(GetLastLoginTime())) != MonthOf(TimeC.Cn.Now)) return days;

        foreach (string part in LocalSaveManager.GetString(ClaimedDays, "").Split(','))
            if (int.TryParse(part, NumberStyles.Integer, plain, out int day)) days.Add(day);
        return days;
    }

    static string MonthOf(DateTime time) => time.ToString("yyyyMM", plain);

    /// <summary>A day that cannot be read was none.</summary>
    public static void CheckLoginRewardState()
    {
        bool isNewReward = !TryGetDate(LocalSaveManager.GetString(LastClaim, ""), out var last) || TimeC.Helper.IsLaterDay(last), isFirstWeek = loginReward7DayIdx < DaysOfFirstTrack;
        hasNormalLoginReward7Day = isFirstWeek && isNewReward;
        hasVideoLoginReward7Day = isFirstWeek && (isNewReward || IsOn(VideoOfWeek));
        hasNormalLoginReward30Day = !isFirstWeek && isNewReward;
        hasVideoLoginReward30Day = !isFirstWeek && (isNewReward || IsOn(VideoOfMonth));
        if (LocalSaveManager.HasKey(ClaimedDays) && LoginRewardState30DayList().Count == 0) LocalSaveManager.DeleteKey(ClaimedDays);      // of another month
        if (hasVideoLoginReward7Day) Set(VideoOfWeek, true);
        if (hasVideoLoginReward30Day) Set(VideoOfMonth, true);
    }

    public static void ClaimNormalLoginReward7Day()
    {
        hasNormalLoginReward7Day = false;
        LocalSaveManager.SetInt(ClaimedRewards, loginReward7DayIdx + 1);
        if (loginReward7DayIdx == DaysOfFirstTrack) QmAnalyticsHelper.FirebaseTrackEvent("sign7day_complete");
        LocalSaveManager.SetString(LastClaim, TextOf(TimeC.Cn.Now));
    }

    /// <summary>Takes the plain reward with it, when that is still open.</summary>
    public static void ClaimVideoLoginReward7Day()
    {
        hasVideoLoginReward7Day = false;
        Set(VideoOfWeek, false);
        if (hasNormalLoginReward7Day) ClaimNormalLoginReward7Day();
    }

    public static void ClaimNormalLoginReward30Day()
    {
        hasNormalLoginReward30Day = false;
        AddLoginRewardStateData30Day(DayIdxInCurrentMonth());
        ClaimNormalLoginReward7Day();
    }

    /// <summary>A missed day is made up for.</summary>
    public static void ClaimMissedLoginReward30Day(int dayIdx) => AddLoginRewardStateData30Day(dayIdx);

    /// <summary>Takes the plain reward with it, when that is still open.</summary>
    public static void ClaimVideoLoginReward30Day()
    {
        hasVideoLoginReward30Day = false;
        Set(VideoOfMonth, false);
        if (hasNormalLoginReward30Day) ClaimNormalLoginReward30Day();
    }

    public static void AddLoginRewardStateData30Day(int dayIdx)
    {
        string days = string.Join(',', LoginRewardState30DayList().Append(dayIdx).Select(static day => day.ToString(plain)));
        LocalSaveManager.SetString(ClaimedDays, days);
        LocalSaveManager.SetString(MonthOfDays, MonthOf(TimeC.Cn.Now));
    }

    // Counters of the day
    public static void UpdateGemSourceInOneDay(GemSourceFrom sourceFrom, int addNum) => Add(KeyOf("Gem.Source", (int)sourceFrom), addNum);
    public static int GetGemSourceInOneDay(GemSourceFrom sourceFrom) => LocalSaveManager.GetInt(KeyOf("Gem.Source", (int)sourceFrom), 0);
    public static void UpdateGemSpendInOneDay(GemSpendTo spendTo, int addNum) => Add(KeyOf("Gem.Spend", (int)spendTo), addNum);
    public static int GetGemSpendInOneDay(GemSpendTo spendTo) => LocalSaveManager.GetInt(KeyOf("Gem.Spend", (int)spendTo), 0);
    public static void UpdateEnergyUsedInOneDay(int usedNum) => Add("EgyUsed1Day", usedNum);
    public static int GetEnergyUsedInOneDay() => LocalSaveManager.GetInt("EgyUsed1Day", 0);

    static string KeyOf(string what, int number) => what + number.ToString(plain);
}
