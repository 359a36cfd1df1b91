/*
 * Records visited levels and the world map on a stack, and drops entries at its end that name the
 * current level.
 */
namespace Nimbrook;

public partial record AndroidBackPathItem
{
    public static void AddLevel(string levelId) => Add(new(AndroidBackPathItemTypeID.LoadLevel, levelId));
    public static void AddWorldMap() => Add(new(AndroidBackPathItemTypeID.LoadWorldMap, ""));
    /// <summary>
    /// The pattern does not match an empty stack or a world map at the end, so both give false.
    /// </summary>
    public static bool IsLastItemLevelId(string levelId) => BackButtonStack is [.., { Type: AndroidBackPathItemTypeID.LoadLevel } last] && last.TargetLevelID == levelId;

    /// <summary>No way leads to where the player is.</summary>
    public static void CleanLastItemsIfDupesOfCurrentLocation()
    {
        while (IsLastItemLevelId(Game.CurrentLevelID)) BackButtonStack.RemoveAt(BackButtonStack.Count - 1);
    }
}
