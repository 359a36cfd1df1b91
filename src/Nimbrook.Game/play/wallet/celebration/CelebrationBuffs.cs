using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>One day of a celebration. Its buff is announced first, and then it runs for some hours.</summary>
public sealed record CelebrationBuff(Component_Vexa_UI_BuffMonitor.BuffType BuffType, DateTime BuffStartTime, DateTime BuffEndTime, DateTime BuffNoticeTime = default)
{
    public bool IsAnnounced(DateTime now) => now >= BuffNoticeTime && now < BuffStartTime;
    public bool IsOpen(DateTime now) => now >= BuffStartTime && now < BuffEndTime;
    public float PartLeft(DateTime now) => (float)((BuffEndTime - now) / (BuffEndTime - BuffStartTime));
}

/// <summary>Celebrations make the camp livelier, each day in another way. The backend says when.</summary>
public static class CelebrationBuffs
{
    const int LeastPower = 10;                          // newcomers have enough that is new

    static List<CelebrationBuff> days = [];

    /// <summary>Null while none runs, and away from home.</summary>
    public static CelebrationBuff? Now { get; internal set; }

    /// <summary>The same, and already while it is only announced.</summary>
    public static CelebrationBuff? Today { get; private set; }

    public static void Read() => days = Parse(RemoteConfigData.Of(RemoteConfigKey.buff_event));

    public static void Update()
    {
        var now = TimeC.Server.Now();
        bool isInvited = Game.InAHomeArea && DrawnObject.TotalDragonPower >= LeastPower && LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_START_1, out var first) && first.EverCompleted;
        Today = isInvited ? days.Find(day => day.IsOpen(now) || day.IsAnnounced(now)) : null;
        Now = Today?.IsOpen(now) == true ? Today : null;
    }

    /// <summary>For developers: until the next look.</summary>
    public static void BeginNow() => Today = Now = new(Component_Vexa_UI_BuffMonitor.BuffType.CrazyMerge, TimeC.Server.Now(), TimeC.Server.Now().AddHours(23));

    /// <summary>None when something is missing or cannot be read.</summary>
    internal static List<CelebrationBuff> Parse(JsonObject? settings)
    {
        if (!TryDate("start_time", out var start) || !TryDate("end_time", out var end) || settings?["buff_type"]?.ToString() is not { } types) return [];
        if (!TryNumber("buff_notice", out int noticeHour) || !TryNumber("notice_time", out int noticeSeconds) || !TryNumber("buff_open", out int openSeconds)) return [];

        string[] kinds = types.Split(',');
        var parsed = new List<CelebrationBuff>();
        for (int day = 0; start.AddDays(day) < end && day < kinds.Length; day++)
        {
            var announced = start.AddDays(day).AddHours(noticeHour);
            var opens = announced.AddSeconds(noticeSeconds);
            if (Enum.TryParse(kinds[day], out Component_Vexa_UI_BuffMonitor.BuffType kind) && Enum.IsDefined(kind)) parsed.Add(new(kind, opens, opens.AddSeconds(openSeconds), announced));
        }
        return parsed;

        bool TryDate(string key, out DateTime date) => DateTime.TryParseExact(settings?[key]?.ToString(), "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out date);
        bool TryNumber(string key, out int number) => int.TryParse(settings?[key]?.ToString(), CultureInfo.InvariantCulture, out number);
    }
}
