namespace Nimbrook;

// Places that are open for a while only, and the island. Going there costs no energy.
public sealed partial class LevelManager
{
    const string EventPrefix = "Level_Event_";

    internal static string EventLevel => EventPrefix + LocalDB.curEventLevelId;
    internal static string FestivalLevel => EventPrefix + LocalDB.curFestivalLevelId;

    public void EnterEventLevel() => Game.Instance.LoadLevel(EventLevel);
    public void EnterFestivalLevel() => Game.Instance.LoadLevel(FestivalLevel);
    public void EnterIslandLevel() => Game.Instance.LoadLevel(Consts.LEVEL_ISLAND);
}
