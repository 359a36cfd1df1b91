namespace Nimbrook;

/// <summary>Finds unfinished buildings.</summary>
public static class Buildings
{
    public static bool BuildingAvailableForWork() => DrawnObject.Buildables.Exists(static site => site.Build_IsAvailable);

    /// <summary>Starts building when it finds one.</summary>
    public static bool TryReserveABuildTarget(Monster creature, AutonomyLevelID autonomyLevel)
    {
        foreach (var site in Globals.RandomizedListCopy(DrawnObject.Buildables))
            if (site.TryReserveForBuild(creature))
            {
                creature.InitiateBuildOnReservedObject(site, autonomyLevel);
                return true;
            }
        return false;
    }
}
