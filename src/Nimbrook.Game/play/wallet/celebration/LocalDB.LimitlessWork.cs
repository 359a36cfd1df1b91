using System.Globalization;

namespace Nimbrook;

// For a while nobody tires.
public static partial class LocalDB
{
    public static bool isELF_LimitlessWork;             // while unlimited work runs, at home

    static DateTime LimitlessStart => ReadTime(Consts.AD_UnlimitedWorkStart);

    /// <summary>Of the last one. Later than now while it runs.</summary>
    public static DateTime LimitlessEnd => ReadTime(Consts.AD_UnlimitedWorkEnd);

    public static TimeSpan LimitlessTimeLeft => LimitlessStart <= TimeC.Cn.Now && LimitlessEnd is var end && end > TimeC.Cn.Now ? end - TimeC.Cn.Now : TimeSpan.Zero;
    public static float LimitlessPartLeft => (float)(LimitlessTimeLeft / (LimitlessEnd - LimitlessStart));

    public static void UpdateLimitlessWork() => isELF_LimitlessWork = Game.InAHomeArea && LimitlessTimeLeft > TimeSpan.Zero;

    /// <summary>Begins now, with all awake, or goes on for longer.</summary>
    public static void AddLimitlessWork(TimeSpan duration)
    {
        bool goesOn = LimitlessTimeLeft > TimeSpan.Zero;
        var now = TimeC.Cn.Now;
        if (!goesOn) WriteTime(Consts.AD_UnlimitedWorkStart, now);
        WriteTime(Consts.AD_UnlimitedWorkEnd, (goesOn ? LimitlessEnd : now) + duration);

        UpdateLimitlessWork();
        if (!goesOn && isELF_LimitlessWork) Component_MonsterHome.AwakeAllDragons();
    }

    internal static DateTime ReadTime(string key) => DateTime.FromFileTime(long.TryParse(LocalSaveManager.GetString(key, "0"), CultureInfo.InvariantCulture, out long time) && time > 0 ? time : 0);
    internal static void WriteTime(string key, DateTime time) => LocalSaveManager.SetString(key, time.ToFileTime().ToString(CultureInfo.InvariantCulture));
}
