/*
 * Holds the codes that callbacks are told and turns a DateTime into whole Unix seconds.
 */
namespace Brevin.Utils;

/// <summary>What can go wrong between the game and a platform.</summary>
public static class SdkErrorCode
{
    public const int Ok = 0, ConfigUnloaded = 1001, AdNotFind = 1002, AdNotLoad = 1003, AdIsShowing = 1004, RequestNotAuthed = 1005, RequestDataNotMatch = 1006,
        ServerTimeout = 4003, ServerUnknownError = 4004, SerializationFailed = 4005, OptionLimit = 4099, CodeInValid = 40029, LimitRequestCount = 45011, HighRiskUser = 40226;
}

/// <summary>Seconds since 1970.</summary>
public static class TimeManager
{
    /// <summary>
    /// Ticks from year 1 to the start of 1970, and ticks in a second.
    /// </summary>
    const long DiffTick = 621355968000000000, DivTick = 10000000;

    public static long GetTimeStamp() => GetTimeStamp(Time.Utc);
    /// <summary>
    /// The division drops fractions: 1.9 seconds after the start of 1970 gives 1.
    /// </summary>
    public static long GetTimeStamp(DateTime time) => (time.ToUniversalTime().Ticks - DiffTick) / DivTick;
}
