namespace Nimbrook;

/// <summary>Land of an event that opens for points.</summary>
public static class LeafActivityManager
{
    public static bool CheckActivityOpened() => NotBuilt.Yet("land of events", false);
    public static bool IsFinishAllFogMap() => NotBuilt.Yet("land of events", true);
}
