using System.Globalization;

namespace Nimbrook;

// What can be watched only now and then, and the player's own switch.
public static partial class AdManager
{
    const string Str_EnableWatchAD = "EnableWatchAD";

    /// <summary>The player may want no clips at all.</summary>
    public static bool EnableWatchAD
    {
        get => !GameCfgC.IsBlockAd() && LocalSaveManager.GetInt(Str_EnableWatchAD, 1) > 0;
        set => LocalSaveManager.SetInt(Str_EnableWatchAD, value ? 1 : 0);
    }

    public static bool JustifyCanWatchADNow(string adID, TimeSpan interval) => !TryGetLastWatchADDatetime(adID, out var last) || JustifyCanWatchADNow(last, interval);

    /// <summary>A time more than one interval ahead comes from a clock that was wrong then.</summary>
    public static bool JustifyCanWatchADNow(DateTime lastTime, TimeSpan interval) => (TimeC.Server.Now() - lastTime).Duration() >= interval;

    public static bool TryGetLastWatchADDatetime(string adID, out DateTime lastTime)
    {
        bool isKnown = long.TryParse(LocalSaveManager.GetString(adID, ""), NumberStyles.None, CultureInfo.InvariantCulture, out long ticks) && ticks <= DateTime.MaxValue.Ticks;
        lastTime = isKnown ? new(ticks, DateTimeKind.Utc) : new(1971, 1, 1);
        return isKnown;
    }

    public static void SetWatchADDatetimeNow(string adID) => LocalSaveManager.SetString(adID, TimeC.Server.Now().Ticks.ToString(CultureInfo.InvariantCulture));
}
