namespace Nimbrook;

public static partial class TimeC
{
    // Asking the backend for the time.
    public static partial class Server
    {
        const long MillisecondsUntilAskedAgain = 20 * 60 * 1000;
        const int SecondsOfANap = 60;

        static DateTime runBegan = Began;       // as it was when the computer last woke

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

        public static void RequestServerTime() => CloudFuncC.CommonRequest(CloudFuncC.FuncName.GetTime, "{}");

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
    }
}
