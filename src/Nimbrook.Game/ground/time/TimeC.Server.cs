using System.Globalization;

namespace Nimbrook;

public static partial class TimeC
{
    /// <summary>The backend's time, counted on with the program's own running time.</summary>
    public static partial class Server
    {
        static long lastServerTime, lastGameReallyTime;   // Unix milliseconds, and the whole second of this run in which they came
        static Action? successAction;

        public static bool IsGetServerTimeSuccess { get; private set; }

        /// <summary>Unix milliseconds. It moves in whole seconds.</summary>
        public static long ServerTime => lastServerTime + ((long)Time.RealNow - lastGameReallyTime) * 1000;

        public static DateTime Now() => IsGetServerTimeSuccess ? Cn.FromUnixTime(ServerTime, second: false) : Cn.Epoch + (Time.Utc - DateTime.UnixEpoch);

        /// <summary>Takes the time that an answer of the backend carries.</summary>
        public static void GetServerTimeSuccess(object? data)
        {
            if (!long.TryParse(Convert.ToString(data, CultureInfo.InvariantCulture), NumberStyles.Integer, CultureInfo.InvariantCulture, out long time)) return;

            lastServerTime = time;
            lastGameReallyTime = (long)Time.RealNow;
            IsGetServerTimeSuccess = true;
            Once.Call(ref successAction);
        }
    }
}
