namespace Nimbrook;

/// <summary>Gives pieces for each dig until it is empty. Then craftsmen dig it anew.</summary>
public sealed partial class MineObject : DrawnObject, ISavedWithThing
{
    public enum MineStateID { Idle, Collected, Building }

    public int LoopIndex;                               // how often it was dug anew
    public int SizeIndex;                               // digs since then
    public TimeStamp? DelayToUpdateTimer, collectTimer; // until the job has ended
    public bool IsUseWorker;
    public MineStateID m_mineState;

    public bool IsCanDrag => NotBuilt.Yet("mines", true);
    public bool IsCanBuild => NotBuilt.Yet("mines", false);

    /// <summary>All digs are done.</summary>
    public bool CanLoop => PiecesMineDefinition.Of(Definition) is { } row && SizeIndex >= row.Size;

    /// <summary>Seconds until it is dug anew.</summary>
    public int GetDelay() => NotBuilt.Yet("mines", 0);
    public void VeryFastBuildByWorkerObject(WorkerObject helper) => NotBuilt.Yet("mines");

    /// <summary>Its last pieces were taken.</summary>
    public void StartToEffectSpawn() => NotBuilt.Yet("mines");

    public override void TappedObjectAction() => NotBuilt.Yet("mines");

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Mine;
        record.m_mineData = new() { m_loopIndex = LoopIndex, m_sizeIndex = SizeIndex, m_delayToUpdateTimer = DelayToUpdateTimer?.GetTime() ?? 0, m_collectTime = collectTimer?.GetTime() ?? 0, m_isUseWorker = IsUseWorker };
    }

    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_mineData is not { } data) return;

        (LoopIndex, SizeIndex, IsUseWorker) = (data.m_loopIndex, data.m_sizeIndex, data.m_isUseWorker);
        DelayToUpdateTimer = data.m_delayToUpdateTimer > 0 ? new(data.m_delayToUpdateTimer) : null;
        collectTimer = data.m_collectTime > 0 ? new(data.m_collectTime) : null;
    }
}
