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
    const int DaysOfFirstTrack = 7;
    const string LoginDays = "LoginDayCount", ClaimedRewards = "LoginRwd7Idx", LastClaim = "LLoginDate", ClaimedDays = "LoginData30", VideoOfMonth = "VLoginRwd30.";

    /// <summary>What can be claimed today: first one of seven rewards, later one for each day of the month.</summary>
    public static bool hasNormalLoginReward7Day, hasNormalLoginReward30Day, hasVideoLoginReward30Day;

    public static int loginReward7DayIdx => LocalSaveManager.GetInt(ClaimedRewards, 0);
    public static DateTime GetLastLoginTime() => TryGetDate(LocalSaveManager.GetString(LastClaim, ""), out var time) ? time : TimeC.Cn.Now;
    public static int GetLoginDayCount() => LocalSaveManager.GetInt(LoginDays, 0);
    /// <summary>Leap days are not counted.</summary>
    public static int GetDayCountAfterFirstLogin()
    {
        var (now, first) = (TimeC.Cn.Now, GetFirstLoginTime());
        return Math.Clamp((now.Year - first.Year) * 365 + now.DayOfYear - first.DayOfYear, 0, maxIntNum);
    }

    public static int DayIdxInCurrentMonth() => TimeC.Cn.Now.Day;
    public static int DayCountInCurrentMonth() => DateTime.DaysInMonth(TimeC.Cn.Now.Year, TimeC.Cn.Now.Month);

    /// <summary>The days of this month whose reward was claimed.</summary>
    public static List<int> LoginRewardState30DayList()
    {
        var days = new List<int>();
        foreach (string part in LocalSaveManager.GetString(ClaimedDays, "").Split(','))
            if (int.TryParse(part, NumberStyles.Integer, plain, out int day)) days.Add(day);
        return days;
    }

    public static void CheckLoginRewardState()
    {
        var now = TimeC.Cn.Now;
        string text = LocalSaveManager.GetString(LastClaim, "");
        if (text != "" && !TryGetDate(text, out _))
        {
            Log.Error($"the day of the last login reward cannot be read: {text}");
            LocalSaveManager.SetString(LastClaim, TextOf(now));
            return;
        }

        bool isNewReward = !TryGetDate(text, out var last) || last.Date < now.Date;
        if (loginReward7DayIdx < DaysOfFirstTrack) { hasNormalLoginReward7Day = isNewReward; return; }

        if (text != "" && (last.Year, last.Month).CompareTo((now.Year, now.Month)) < 0) ClearLoginRewardStateData30Day();
        hasNormalLoginReward30Day |= isNewReward;
        hasVideoLoginReward30Day = isNewReward || IsOn(VideoOfMonth);
        if (hasVideoLoginReward30Day) Set(VideoOfMonth, true);
    }

    public static void ClaimNormalLoginReward7Day()
    {
        hasNormalLoginReward7Day = false;
        LocalSaveManager.SetInt(ClaimedRewards, loginReward7DayIdx + 1);
        LocalSaveManager.SetString(LastClaim, TextOf(TimeC.Cn.Now));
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
        string before = LocalSaveManager.GetString(ClaimedDays, "");
        LocalSaveManager.SetString(ClaimedDays, before + (before == "" ? "" : ",") + dayIdx.ToString(plain));
    }

    public static void ClearLoginRewardStateData30Day() => LocalSaveManager.SetString(ClaimedDays, "");

    // Counters of the day
    public static void UpdateGemSourceInOneDay(GemSourceFrom sourceFrom, int addNum) => Add(KeyOf("Gem.Source", (int)sourceFrom), addNum);
    public static int GetGemSourceInOneDay(GemSourceFrom sourceFrom) => LocalSaveManager.GetInt(KeyOf("Gem.Source", (int)sourceFrom), 0);
    public static void UpdateGemSpendInOneDay(GemSpendTo spendTo, int addNum) => Add(KeyOf("Gem.Spend", (int)spendTo), addNum);
    public static int GetGemSpendInOneDay(GemSpendTo spendTo) => LocalSaveManager.GetInt(KeyOf("Gem.Spend", (int)spendTo), 0);
    public static void UpdateEnergyUsedInOneDay(int usedNum) => Add("EgyUsed1Day", usedNum);
    public static int GetEnergyUsedInOneDay() => LocalSaveManager.GetInt("EgyUsed1Day", 0);

    static string KeyOf(string what, int number) => what + number.ToString(plain);
}
