namespace Nimbrook;

/// <summary>Finds unfinished buildings.</summary>
public static class Buildings
{
    public static bool BuildingAvailableForWork() => NotBuilt.Yet("building", false);

    /// <summary>Starts building when it finds one.</summary>
    public static bool TryReserveABuildTarget(Monster creature, AutonomyLevelID autonomyLevel) => NotBuilt.Yet("building", false);
}
