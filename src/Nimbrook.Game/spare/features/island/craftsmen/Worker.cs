/*
 * Counts the workers, and clears them together with the extra worker's time and purchase count.
 */
namespace Nimbrook;

public partial class Worker
{
    public static int GetWorkersCount() => workers.Count;

    public static void ClearWorkers()
    {
        workers.Clear();
        SaveData();
        LocalDB.UpdateDemonIslandExWorkerTime(0, upload: false);
        LocalDB.UpdateDemonIslandExWorkerBuyTimes(0);
    }
}
