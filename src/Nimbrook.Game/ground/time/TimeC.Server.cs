using System.Globalization;

namespace Nimbrook;

public static partial class TimeC
{
    /// <summary>The backend's time, counted on with the program's own running time.</summary>
    public static class Server
    {
        const long MillisecondsUntilAskedAgain = 20 * 60 * 1000;
        const int SecondsOfANap = 60;

        static long lastServerTime, lastGameReallyTime;   // Unix milliseconds, and the whole second of this run in which they came
        static Action? successAction;
        static DateTime runBegan = Began;       // as it was when the computer last woke

        public static bool IsGetServerTimeSuccess { get; private set; }

        /// <summary>Unix milliseconds. It moves in whole seconds.</summary>
        public static long ServerTime => lastServerTime + ((long)Time.RealNow - lastGameReallyTime) * 1000;

        public static DateTime Now() => IsGetServerTimeSuccess ? Cn.FromUnixTime(ServerTime, second: false) : Cn.Epoch + (Time.Utc - DateTime.UnixEpoch);

        /// <summary>Calls the action when the time is known: at once if it was told in the last 20 minutes.</summary>
        public static void RequestServerTime(Action? action)
        {
            if (IsGetServerTimeSuccess && ServerTime - lastServerTime < MillisecondsUntilAskedAgain)
            {
                action?.Invoke();
                return;
            }

            successAction += action;
            RequestServerTime();
        }

        public static void RequestServerTime() => CloudFuncC.CommonRequest("api_timestamp", "{}");

        /// <summary>The beginning of this run, reckoned back on the computer's clock.</summary>
        static DateTime Began => Time.Utc.AddSeconds(-Time.RealNow);

        /// <summary>Once a second. The running time stands still while the computer sleeps, so afterwards the backend is asked.</summary>
        public static void AskAfterSleep()
        {
            var began = Began;
            if (Math.Abs((began - runBegan).TotalSeconds) < SecondsOfANap) return;

            runBegan = began;
            RequestServerTime();
        }

        /// <summary>Takes the time that an answer of the backend carries.</summary>
        public static void GetServerTimeSuccess(object? data)
        {
            if (!long.TryParse(Convert.ToString(data, CultureInfo.InvariantCulture), NumberStyles.Integer, CultureInfo.InvariantCulture, out long time)) return;

            lastServerTime = time;
            lastGameReallyTime = (long)Time.RealNow;
            IsGetServerTimeSuccess = true;

            var waiting = successAction;
            successAction = null;
            waiting?.Invoke();
        }

        /// <summary>Who waits for the time goes on waiting.</summary>
        public static void GetServerTimeFail() { }
    }
}
