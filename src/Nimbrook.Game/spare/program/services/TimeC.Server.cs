namespace Nimbrook;

public static partial class TimeC
{
    public static partial class Server
    {
        /// <summary>Who waits for the time goes on waiting.</summary>
        public static void GetServerTimeFail() { }
    }
}
