namespace Nimbrook;

public partial class LevelData
{
    public bool IsALevel => !IsAHomeArea;
    public bool IsEventLevel_Type1_ResourceCollection => EventType == EventTypeID.Type1_ResourceCollection;
    public bool IsEventLevel_Type2_ScorePuzzle => EventType == EventTypeID.Type2_ScorePuzzle;
    public bool IsLevelStart1 => LevelID == Consts.LEVEL_START_1;
    public bool HasSkorvinTower => SkorvinTowerID != "";
    public bool HasTomeTip => TomeTipID != "";
    public string NameOnMap => Text(M_LocKey_OnMap);
    public string M_LocKey_OnMap => mapNameKey != "" ? mapNameKey : bannerKey;
    public List<string> UnlockIDs => [.. unlocks];
}
