using System.Globalization;

namespace Nimbrook;

// What a new day changes.
public static partial class LocalDB
{
    const string LastDay = "LastDay", LastWeek = "LstWeek", FirstLogin = "FLoginDate";

    /// <summary>Values that begin anew with each day. Some only exist while their feature runs, and are not made for it.</summary>
    static readonly (string Key, int Value, string? OnlyWith)[] daily =
    [
        ("RR_P", 0, "RR_P"), ("WB_P", 0, "RR_ST"), ("WB_L3", 3, "RR_ST"), ("WB_L4", 3, "RR_ST"), ("WB_L5", 1, "RR_ST"),
        ("BG_DP", 0, null), ("BBBPT", 0, null), ("DIM_HDTT", 0, null),
        ("DIM_WSTo2", 0, "DIM_WSTo2"), ("DIM_WSTo", 0, "DIM_WSTo"), ("DIM_DSTo", 0, "DIM_DSTo"), ("DIM_QSTo", 0, "DIM_QSTo"), ("DIM_WeST", 0, "DIM_WeST"), ("DIM_OVT", 0, "DIM_OVT"),
    ];

    public static bool isNewDay = true, isSameDay, isNewWeek;

    /// <summary>A clock that was set back brings neither a new day nor the same one, and no day comes twice.</summary>
    public static void CheckNewDay()
    {
        var now = TimeC.Cn.Now;
        int[] last = [.. LocalSaveManager.GetString(LastDay, "0,0").Split(',').Select(static part => int.TryParse(part, NumberStyles.Integer, plain, out int number) ? number : 0), 0];
        int order = (now.Year, now.DayOfYear).CompareTo((last[0], last[1]));
        (isNewDay, isSameDay) = (order > 0, order == 0);

        using (App.Settings.Transaction())
        {
            if (isNewDay) BeginDay(now, lastYear: last[0]);
            CheckLoginRewardState();
            if (isNewDay) LocalSaveManager.SetInt(LoginDays, GetLoginDayCount() + 1);
            Update10DayPayDataToday(0);
            UpdateMonsterWakeUpPushState(NotificationPushState.None);
            UpdateLevelEnergyPushState(NotificationPushState.None);
        }
    }

    /// <summary>Now, before the first day was noted.</summary>
    public static DateTime GetFirstLoginTime() => TryGetDate(LocalSaveManager.GetString(FirstLogin, ""), out var time) ? time : TimeC.Cn.Now;

    public static void SetFirstLoginTime(DateTime time) => LocalSaveManager.SetString(FirstLogin, TextOf(time));

    static void BeginDay(DateTime now, int lastYear)
    {
        LocalSaveManager.SetString(LastDay, string.Create(plain, $"{now.Year},{now.DayOfYear}"));
        int week = plain.Calendar.GetWeekOfYear(now, CalendarWeekRule.FirstDay, DayOfWeek.Sunday), lastWeek = LocalSaveManager.GetInt(LastWeek, -1);
        isNewWeek |= lastYear < now.Year || lastWeek < week;
        LocalSaveManager.SetInt(LastWeek, week);

        LocalSaveManager.DeleteKey("TimeLimitDate.");
        if (!LocalSaveManager.HasKey(FirstLogin)) LocalSaveManager.SetString(FirstLogin, TextOf(now));
        foreach (var (key, value, onlyWith) in daily)
            if (onlyWith == null || LocalSaveManager.HasKey(onlyWith)) LocalSaveManager.SetInt(key, value);
    }
}
