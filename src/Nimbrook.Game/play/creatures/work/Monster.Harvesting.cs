namespace Nimbrook;

public partial class Monster
{
    /// <summary>A place at the target is reserved already.</summary>
    public void InitiateHarvestOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel) => NotBuilt.Yet("harvesting");

    /// <summary>Takes the first that has a place for it.</summary>
    public bool TryFindHarvestTarget_FromList(List<DrawnObject> harvestablesToTry) => NotBuilt.Yet("harvesting", false);

    void MonsterUpdate_Harvest() => NotBuilt.Yet("harvesting");

    /// <summary>Gives its place back. The caller says what it does next.</summary>
    public void StopHarvesting() => NotBuilt.Yet("harvesting");
}
