namespace Nimbrook;

/// <summary>A magic craftsman on the land. He takes seconds of his own off a site or an empty mine.</summary>
public sealed partial class WorkerObject : DrawnObject, ISavedWithThing
{
    public enum WorkerStateID { Idle, Jump, Working }

    public int workingTimeLeft;                         // seconds
    public WorkerStateID WorkerState;

    public bool IsCanDrag => WorkerState == WorkerStateID.Idle;
    public bool IsCanWorker => !Dead && !InFog && !Isolated && workingTimeLeft > 0 && WorkerState == WorkerStateID.Idle;

    /// <summary>The seconds that the site still needs; below 0 when it cannot be helped.</summary>
    public int SetToWork(DrawnObject build) => NotBuilt.Yet("magic craftsmen", -1);
    public void SetToIdle(bool finish) => NotBuilt.Yet("magic craftsmen");

    /// <summary>He walks there, and begins.</summary>
    public void SendWorkerToBuild(DrawnObject build) => NotBuilt.Yet("magic craftsmen");

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Worker;
        record.m_workerData = new() { m_workingTimeLeft = workingTimeLeft };
    }

    public void ReadFrom(SaveData_DrawnObject record) => workingTimeLeft = record.m_workerData?.m_workingTimeLeft ?? 0;
}
