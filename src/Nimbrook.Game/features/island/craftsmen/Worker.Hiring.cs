namespace Nimbrook;

// Two craftsmen join when they are found. One more can be hired for some days.
public sealed partial class Worker
{
    const string Hired = "extra";
    const int FreeSeconds = 3 * 24 * 3600, PaidSeconds = 7 * 24 * 3600;
    const int MostFound = 2;

    bool IsHired => name == Hired;

    /// <summary>One who was found on the land. There are two.</summary>
    public static void AddWorkers(DrawnObject? found)
    {
        int known = workers.Count(static one => !one.IsHired);
        if (found == null || known >= MostFound) return;

        workers.Add(new() { name = $"w{known + 1}" });
        Changed();
    }

    /// <summary>For some days; whoever is there already stays so much longer.</summary>
    public static void AddExtraWorkersHasName(bool isFree)
    {
        long from = UIHelper.HasExWorker() ? LocalDB.ExWorkerTime : (long)TimeC.Cn.GetTimeStamp(TimeC.Cn.Now);
        LocalDB.UpdateDemonIslandExWorkerTime(from + (isFree ? FreeSeconds : PaidSeconds), upload: true, isFree);
        CheckExtraWorker();
    }

    /// <summary>True when the hired one is where he belongs already.</summary>
    public static bool CheckExtraWorker()
    {
        if (!HasWorkerInit || !UIHelper.HasExWorker() || GetWorkerByName(Hired) != null) return true;

        workers.Add(new() { name = Hired });
        Changed();
        return false;
    }

    /// <summary>What he has begun he ends.</summary>
    internal static void RemoveWhoseHireIsOver()
    {
        if (!UIHelper.HasExWorker()) workers.RemoveAll(static one => one.IsHired && (one.State == WorkStateID.Idle || one.m_busyTimeStamp.Done));
    }
}
