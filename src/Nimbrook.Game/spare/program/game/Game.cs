namespace Nimbrook;

public partial class Game
{
    public bool IsCampUnlocked => m_mostRecentHomeID != "";
    public static bool InLevelStart1 => Place?.LevelID == Consts.LEVEL_START_1;
    public static bool InAnEventArea_Type1_ResourceCollection => Place?.EventType == EventTypeID.Type1_ResourceCollection;
}
