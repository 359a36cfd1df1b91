/*
 * Gives the extra worker's saved time, or null without such a worker.
 */
namespace Nimbrook;

public static partial class UIHelper
{
    public static TimeStamp? GetExWorkerTime() => HasExWorker() ? new((ulong)LocalDB.ExWorkerTime) : null;
}
