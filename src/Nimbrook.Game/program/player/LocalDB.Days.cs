using System.Globalization;

namespace Nimbrook;

/// <summary>A value that begins anew with each day.</summary>
/// <param name="OnlyWith">Written only while this key exists: some values are first made when their feature runs.</param>
public sealed record DailyValue(string Key, int Value = 0, string? OnlyWith = null);

// What a new day changes.
public static partial class LocalDB
{
    const string LastDay = "LastDay", LastWeek = "LstWeek", FirstLogin = "FLoginDate";

    public static bool isNewDay = true, isSameDay, isNewWeek;

    /// <summary>A newcomer has enough to look at.</summary>
    public static bool IsFirstVisit => isNewDay && GetLoginDayCount() <= 1;

    /// <summary>Between this day and the last one on which the player came; without one, since he last took what a day brings.</summary>
    public static int DaysAway { get; private set; }

    /// <summary>A clock that was set back by a day brings neither a new day nor the same one, and no day comes twice.</summary>
    public static void CheckNewDay()
    {
        var now = TimeC.Cn.Now;
        int[] last = [.. LocalSaveManager.GetString(LastDay, "0,0").Split(',').Select(static part => int.TryParse(part, NumberStyles.Integer, plain, out int number) ? number : 0), 0];
        DateTime? lastDay = last is [> 0 and < 9999, > 0, ..] ? new DateTime(last[0], 1, 1).AddDays(last[1] - 1) : null;
        (isNewDay, isSameDay) = (lastDay is not { } noted || TimeC.Helper.IsLaterDay(noted), lastDay == now.Date);
        var lastTime = lastDay ?? GetLastLoginTime();
        DaysAway = TimeC.Helper.DaysAgo(lastTime);

        Endings.Run(() =>
        {
            if (isNewDay) BeginDay(now, lastYear: last[0]);
            CheckLoginRewardState();
            if (isNewDay) LocalSaveManager.SetInt(LoginDays, GetLoginDayCount() + 1);
            Update10DayPayDataToday(0);
            UpdateMonsterWakeUpPushState(NotificationPushState.None);
            UpdateLevelEnergyPushState(NotificationPushState.None);
        });
    }

    /// <summary>Now, before the first day was noted.</summary>
    public static DateTime GetFirstLoginTime() => TryGetDate(LocalSaveManager.GetString(FirstLogin, ""), out var time) ? time : TimeC.Cn.Now;

    public static void SetFirstLoginTime(DateTime time) => LocalSaveManager.SetString(FirstLogin, TextOf(time));

    public static void NoteFirstLogin()
    {
        if (!LocalSaveManager.HasKey(FirstLogin)) SetFirstLoginTime(TimeC.Cn.Now);
    }

    static void BeginDay(DateTime now, int lastYear)
    {
        LocalSaveManager.SetString(LastDay, string.Create(plain, $"{now.Year},{now.DayOfYear}"));
        int week = plain.Calendar.GetWeekOfYear(now, CalendarWeekRule.FirstDay, DayOfWeek.Sunday), lastWeek = LocalSaveManager.GetInt(LastWeek, -1);
        isNewWeek |= lastYear < now.Year || lastWeek < week;
        LocalSaveManager.SetInt(LastWeek, week);

        NoteFirstLogin();
        if (GetFirstLoginTime() > now) SetFirstLoginTime(now);      // the clock was ahead
        foreach (var daily in Features.All.SelectMany(static feature => feature.Daily))
            if (daily.OnlyWith == null || LocalSaveManager.HasKey(daily.OnlyWith)) LocalSaveManager.SetInt(daily.Key, daily.Value);
        Features.Run(static feature => feature.BeginDay);
    }
}
