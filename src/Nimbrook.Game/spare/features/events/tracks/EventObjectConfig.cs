/*
 * Finds a festival's prefab through the event level of the same name; without one, objType itself
 * comes back.
 */
namespace Nimbrook;

public static partial class EventObjectConfig
{
    public static string GetFestivalObjPrefabName(FestivalLevelID festivalLevelId, string objType) =>
        Enum.TryParse($"{festivalLevelId}", out EventLevelID same) ? GetEventObjPrefabName(same, objType) : objType;
}
