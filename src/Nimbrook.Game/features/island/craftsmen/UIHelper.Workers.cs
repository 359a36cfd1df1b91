namespace Nimbrook;

public static partial class UIHelper
{
    /// <summary>A worker who was hired on the island for some time.</summary>
    public static bool HasExWorker() => GetExWorkerLeftSeconds() > 0;
    public static int GetExWorkerLeftSeconds() => (int)Math.Max(0, LocalDB.ExWorkerTime - TimeC.Cn.GetEpochTimestampFromNow());
}
