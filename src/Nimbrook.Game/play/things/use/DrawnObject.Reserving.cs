namespace Nimbrook;

// Places for creatures that do something with it. Full is full, and each success is released exactly once.
public partial class DrawnObject
{
    public readonly List<Monster> m_harvesters = [];

    public bool HasUsers => NotBuilt.Yet("reservations", false);
    public bool HasHarvester => m_harvesters.Count > 0;

    public bool TryReserveForGeneralUse(Monster reserver) => NotBuilt.Yet("reservations", false);
    public bool TryReserveForHarvest(Monster reserver, AutonomyLevelID autonomyLevel) => NotBuilt.Yet("reservations", false);
    public bool TryReserveForBuild(Monster reserver) => NotBuilt.Yet("reservations", false);
    public bool TryReserveForLeafBuild(Monster reserver) => NotBuilt.Yet("reservations", false);

    public void ReleaseFromHarvestReservation(Monster harvester) => NotBuilt.Yet("reservations");
    public void ReleaseFromUse(Monster user) => NotBuilt.Yet("reservations");

    // What could be done with it now.
    public bool Harvest_IsAvailable(AutonomyLevelID autonomyLevel) => NotBuilt.Yet("reservations", false);
    public bool HarvestAvailableButFull(AutonomyLevelID autonomyLevel) => NotBuilt.Yet("reservations", false);
    public bool Build_IsAvailable => NotBuilt.Yet("reservations", false);
    public bool WorkOnIsAvailable => NotBuilt.Yet("reservations", false);
    public bool LeafBuildNeedActivate => false;         // buildings of an event
    public bool HasActionsAvailable(AutonomyLevelID autonomyLevel) => NotBuilt.Yet("reservations", false);
}
