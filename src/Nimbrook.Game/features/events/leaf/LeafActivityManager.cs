namespace Nimbrook;

/// <summary>The leaf season: which one runs, whether this player takes part, and whether leaf land is left to open.</summary>
public sealed class LeafActivityManager : SingletonClass<LeafActivityManager>
{
    public const string TargetObjectType = "MapleObj_Root", Chest5LvType = "MapleChest_5";
    public const string TagPrefix = "Maple_";           // of its wares
    const int dragonPowerLimit = 20;

    ActivityTimeData? curTimeData;
    LeafActivityType curType = LeafActivityType.Undefine;
    bool activityRemoteOpened;

    /// <summary>All of its land is open. Away from the camp, as the player left it.</summary>
    public bool IsFinishAllFogMap => Game.InHomeCampArea && !Game.Visiting && Board.Exists && Board.Instance.m_fogMap is { } mist
        ? mist.GetLeafActivityCurFirstFogGroupID == FogGroupID.NONE
        : LocalDB.GetHomeDataBeforeEnterLevel()[LocalDB.LeafAreasOfHome] >= FogMap.LeafAreasWhenAllAreOpen;

    public bool IsActivityNow => !IsFinishAllFogMap && CurActivityType != LeafActivityType.NONE;
    public LeafActivityType CurActivityType => curType == LeafActivityType.Undefine ? Look() : curType;

    public string CurActivityTypeString => TagPrefix + CurActivityType;

    public ActivityTimeData? GetCurActivityTimeData => curTimeData ??= LeafActivityTimeData.At(TimeC.Cn.Now);
    public TimeSpan TimeLeft => GetCurActivityTimeData is { } window ? window.End - TimeC.Cn.Now : TimeSpan.Zero;

    /// <summary>The running one, or the last. For who has not seen any it is spring.</summary>
    public static LeafActivityType LatestSeason =>
        LocalDB.GetCurActivityType() is not LeafActivityType.NONE and var running ? running : LocalDB.GetLastActivityType() is not LeafActivityType.NONE and var last ? last : LeafActivityType.Spring;

    /// <summary>From which all others of the season are merged.</summary>
    public static MatchObjectDefinition? FirstThing => MatchObjectDefinition.GetDefinition(LeafChestConfig.GetLeafChestPrefabName(LatestSeason, TargetObjectType));

    /// <summary>And what comes of them in the end.</summary>
    public static MatchObjectDefinition? LastThing => FirstThing?.ChainObj?.Chain.LastOrDefault(static kind => kind != null);

    public void RequestConfig()
    {
        var setting = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.leaf_activity, false, out _);
        if (!bool.TryParse(setting?["show"]?.ToString(), out activityRemoteOpened)) Log.Error("parse leaf_activity remote config data error, json str:::" + setting);
    }

    public bool CheckActivityOpened() => LocalDB.TryGetHomeDragonPower() >= dragonPowerLimit && activityRemoteOpened && !UI_TutorManager.Instance.IsTutoring() && LevelDataManager.Level1EverCompleted;

    /// <summary>Once a second. A lesson neither begins nor ends a season.</summary>
    public void Refresh()
    {
        if (!UI_TutorManager.Instance.IsTutoring() && !Game.Visiting) UpdateActivityType();
    }

    public void UpdateActivityType()
    {
        Look();
        if (CheckActivityOpened()) NoteSeason();
    }

    LeafActivityType Look()
    {
        curTimeData = CheckActivityOpened() ? LeafActivityTimeData.At(TimeC.Cn.Now) : null;
        return curType = curTimeData?.type ?? LeafActivityType.NONE;
    }

    /// <summary>A season that has passed says farewell once, also to who was away.</summary>
    void NoteSeason()
    {
        var noted = LocalDB.GetCurActivityType();
        if (curType == noted) return;

        if (noted != LeafActivityType.NONE) LocalDB.UpdateLastActivityType(noted);
        LocalDB.UpdateCurActivityType(curType);
        if (curType == LeafActivityType.NONE)
            AutoPanelC.Instance.EventTrySetQueueOrExec(static () => UIManager.Instance.TryShowTipActionWithoutUI(
                canChangeScene: false, static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_EventEnd)));
    }
}
