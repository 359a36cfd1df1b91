/*
 * Holds the report address and works out when the player first logged in. Init only takes the
 * address from the configuration, and report drops what it gets. GetFirstLoginTime needs no Init:
 * it reads the stored text, fills the static fields anew on each call and returns them.
 */
using System.Globalization;
using Brevin.MiniGame;

namespace Brevin.Event.Tracker;

/// <summary>Knows where events would be reported to, and since when the player is here. Nothing is sent.</summary>
public sealed partial class ClickHouseTrack
{
    public const string FirstLogin = "FLoginDate", FirstLoginFormat = "yyyyMMddHHmmss";

    /// <summary>
    /// Midnight UTC on a clock eight hours ahead. Subtracting it from a time on such a clock gives
    /// Unix seconds, as DateTime ignores the kind of both.
    /// </summary>
    static readonly DateTime epoch = new(1970, 1, 1, 8, 0, 0);

    static string _firstLoginTime = "", _firstLoginDate = "";
    static long _firstLoginTimeStamp;                       // seconds

    bool isUnInit = true;
    string url = "";

    public void Init() => (url, isUnInit) = (MiniGameConfig.trackConfig.url, false);

    public void report(string eventKey, Dictionary<string, object?> paramMap) { }

    /// <summary>Day, time and seconds since 1970, as reports have them.</summary>
    public static (string Date, string Time, long TimeStamp) GetFirstLoginTime()
    {
        string stored = MiniSdk.GetLocalStringSync(FirstLogin, "")!;
        bool isRead = DateTime.TryParse(stored, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var first)
            || DateTime.TryParseExact(stored, FirstLoginFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out first);
        // Missing, unreadable or too early texts are replaced by the present time. That is not
        // stored here, so a later call may answer differently.
        if (!isRead || first < DateTime.UnixEpoch) first = TimeC.Cn.Now;
        _firstLoginDate = first.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        _firstLoginTime = first.ToString("yyyy-MM-dd hh:mm:ss", CultureInfo.InvariantCulture);
        _firstLoginTimeStamp = (long)(first - epoch).TotalSeconds;
        return (_firstLoginDate, _firstLoginTime, _firstLoginTimeStamp);
    }
}
