namespace Nimbrook;

public static partial class LocalDB
{
    /// <summary>Christmas always was one.</summary>
    public static bool lastEventLevelIsFestival => IsOn("LstEvtIsFstvl") || lastEventLevelId == EventLevelID.Christmas;

    /// <summary>The last one that ever ran, also when it is over and forgotten.</summary>
    public static EventLevelID GetLastEventLevelId2() => Enum.TryParse(LocalSaveManager.GetString(LastRealEvent, ""), out EventLevelID id) ? id : EventLevelID.Undefine;
}
