namespace Nimbrook;

public enum WorkStateID { Idle, Working }

/// <summary>
/// A craftsman of the Far Shore: no thing on the board, but somebody who does one job at a time, until a point in time. Their order
/// decides who goes first.
/// </summary>
public sealed partial class Worker
{
    static readonly List<Worker> workers = [];

    public string name = "";
    ulong m_targetGuid;
    TimeStamp m_busyTimeStamp = new();

    public WorkStateID State { get; private set; }

    public static IReadOnlyList<Worker> Workers => workers;
    public static Worker? GetWorkerByName(string name) => workers.Find(one => one.name == name);

    /// <summary>What he works on. Null also while that is not loaded.</summary>
    public DrawnObject? Target => m_targetGuid == DrawnObject.k_NO_GUID ? null : DrawnObject.TryGetFromGuidMap(m_targetGuid);

    /// <summary>Also as soon as his time is over, whenever the work is put away.</summary>
    public bool IsIdle => State == WorkStateID.Idle || m_busyTimeStamp.Done || Target == null;

    public long SecondsLeft => IsIdle ? 0 : m_busyTimeStamp.SecondsLeft;

    /// <summary>His template. The first one is the miner, as on the board beside the land.</summary>
    public static string LookOf(Worker? worker) => worker == workers.FirstOrDefault() ? "Worker" : "Builder";

    public static Worker? GetIdleWorker() => workers.Find(static one => one.IsIdle);
    public static Worker? GetEarlyFinishWorker() => workers.Where(static one => !one.IsIdle).MinBy(static one => one.SecondsLeft);
    public static Worker? GetWorkerByTagret(DrawnObject? target) => target == null ? null : workers.Find(one => one.m_targetGuid == target.m_guid);

    /// <summary>
    /// Whoever works there already, else the first who is free. Null when all are busy; the player is told then, when asked, and sees who is
    /// ready first.
    /// </summary>
    /// <param name="busyUntil">Unix seconds.</param>
    public static Worker? PopWorkerToDo(DrawnObject target, long busyUntil, bool moveCamera)
    {
        if (workers.Count == 0) LetFoundJoin();             // those who still wait at the shore are not busy
        if ((GetWorkerByTagret(target) ?? GetIdleWorker()) is not { } found)
        {
            if (moveCamera) TellAllAreBusy();
            return null;
        }

        found.SetToWork(target, busyUntil);
        return found;
    }

    /// <summary>Also when the work that he does takes less time than it seemed.</summary>
    public void SetToWork(DrawnObject target, long busyUntil)
    {
        bool wasIdle = IsIdle;
        m_targetGuid = target.m_guid;
        if (wasIdle) GameActionHandler.RegisterAction(GameActionTypeID.IslandUseWorker, target);
        m_busyTimeStamp = new((ulong)busyUntil);
        State = WorkStateID.Working;
        Changed();
    }

    /// <summary>Only if nothing else has called him meanwhile.</summary>
    public void SetToIdle(DrawnObject target)
    {
        if (m_targetGuid != target.m_guid) return;

        m_targetGuid = DrawnObject.k_NO_GUID;
        m_busyTimeStamp = new();
        State = WorkStateID.Idle;
        RemoveWhoseHireIsOver();
        Changed();
    }

    static void TellAllAreBusy()
    {
        var lessons = UI_TutorManager.Instance;
        if (!lessons.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1) && lessons.GetTutorState(TutorStep.Tip_DemonIsland_WorkerShop))
        {
            UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, static () =>
            {
                QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step12_show_craftsman");
                UI_TutorManager.Instance.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_WorkerShop);
                UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland_WorkerShop, pending: false);
            });
            return;
        }

        UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/AllWorkerTip"), UILayer.Tip);
        if (GetEarlyFinishWorker()?.Target is not { } next) return;

        next.AddTapArrowObstacle(SecondsOfArrow);
        CameraManager.Instance.Alive()?.SetFollowTarget(next, useGlide: true);
    }

    const float SecondsOfArrow = 5;

    static void Changed()
    {
        Component_BuildDelayIcon.SetDirty();
        SaveData();
        UIWorker.RefreshWorkerCount();
    }
}
