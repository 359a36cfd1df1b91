namespace Nimbrook;

public partial class Monster
{
    /// <summary>A place at the target is reserved already.</summary>
    public void InitiateBuildOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel) => NotBuilt.Yet("building");
    public void InitiateLeafBuildOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel) => NotBuilt.Yet("building");
    public void InitiateWorkOnObject(DrawnObject target, AutonomyLevelID autonomyLevel) => NotBuilt.Yet("building");

    void MonsterUpdate_Build() => NotBuilt.Yet("building");
    void MonsterUpdate_WorkOn() => NotBuilt.Yet("building");
    void MonsterUpdate_ConcentrateWork() => NotBuilt.Yet("building");

    public void StopBuilding() => NotBuilt.Yet("building");
    public void StopWorkingOn() => NotBuilt.Yet("building");

    /// <summary>Each job at home costs one, once there is a burrow.</summary>
    public void TryUseAWorkCapacity() => NotBuilt.Yet("building");

    /// <summary>Now and then it says so.</summary>
    public void PlayUserDirectedFeedback() => NotBuilt.Yet("building");
}
