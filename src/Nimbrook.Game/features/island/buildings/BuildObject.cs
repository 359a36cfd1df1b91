namespace Nimbrook;

/// <summary>A building site. That of a castle collects four pieces before a craftsman can come.</summary>
public sealed partial class BuildObject : DrawnObject, ISavedWithThing
{
    public enum BuildingStateID { Idle, Building, SourceCollect }

    public static bool LevelReady;                      // the island has been played since the start

    /// <summary>The sites that collect, by the template of what they take.</summary>
    public static readonly Dictionary<string, BuildObject> SourceFakes = [];

    public BuildingStateID m_buildState;
    public TimeStamp? buildAppointmentFinishTime;       // until the job has ended
    public int CurentSourceCount;
    public bool IsUseWorker;

    public BuildingStateID BuildState => m_buildState;
    public bool IsSourceFake => DelayFinish is { Template: "MK_A" };
    public bool IsCanBuild => NotBuilt.Yet("building sites", false);
    public bool IsCanDrag => NotBuilt.Yet("building sites", true);
    public bool IsCanSourceCollect => NotBuilt.Yet("building sites", false);

    /// <summary>What it becomes.</summary>
    MatchObjectDefinition? DelayFinish => MatchObjectDefinition.GetDefinition(Definition?.DelayFinishTo);

    /// <summary>Seconds that a craftsman still needs.</summary>
    public int GetDelay() => NotBuilt.Yet("building sites", 0);
    public void VeryFastBuildByWorkerObject(WorkerObject helper) => NotBuilt.Yet("building sites");

    /// <summary>The site that takes such things, or null.</summary>
    public static BuildObject? TryCollectSource(string prefabName) => SourceFakes.GetValueOrDefault(prefabName);
    public Task<bool> CollectSource(DrawnObject source) => Task.FromResult(NotBuilt.Yet("building sites", false));

    /// <summary>Something that a site could take has come onto the land.</summary>
    public static void TryExciteFake(string prefabName) => SourceFakes.GetValueOrDefault(prefabName).Alive()?.CheckFakeGround();
    public void CheckFakeGround() => NotBuilt.Yet("building sites");
    public static void Build_SceneChangeCleanup() => SourceFakes.Clear();

    public override void TappedObjectAction() => NotBuilt.Yet("building sites");

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Build;
        record.m_buildData = new() { m_buildAppointmentFinishTime = buildAppointmentFinishTime?.GetTime() ?? 0, m_curentSourceCount = CurentSourceCount, m_isUseWorker = IsUseWorker };
    }

    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_buildData is not { } data) return;

        (CurentSourceCount, IsUseWorker) = (data.m_curentSourceCount, data.m_isUseWorker);
        buildAppointmentFinishTime = data.m_buildAppointmentFinishTime > 0 ? new(data.m_buildAppointmentFinishTime) : null;
    }
}
