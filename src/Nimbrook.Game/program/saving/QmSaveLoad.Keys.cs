namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string OBJECT_STATES = "_ObjectDefState", MONSTERS = "_ownedMonsters", METRICS = "_InnerMetrics", HOME_STATS = "_homeStats",
        ISLAND_STATS = "_islandStats", BRING_HOME = SaveData_BringHome.k_saveFileName, PLAYER = "_playerData", SETTINGS = "_Settings", TUTORIAL = "Tutorial", EGG_BANK = "EggBank", PURCHASE_HISTORY = "PurchaseHistory",
        DRAGON_BOOK = "DragonBook", Activity_BattlePass = "BattlePassActivity", CompetitionSeason = "CompetitionSeason",
        HOME_REWARD_LIST = "_HomeRewardList", UserModalPlayer = "UserModalPlayer", Activity_Clothes = "ChangeClothes",
        Activity_BabyTask_Task = "BabyTaskTask", Activity_BabyTask_Chapter = "BabyTaskChapter", User_Action_Data = "UserActions",
        EventLevelScoreFileName = "EventLvScoreRwd", FestivalLevelScoreFileName = "FestivalLvScoreRwd",
        PlayerMetaDataFileName = "PlayerMetaData", PlayerPrefsFileName = "PlayerPrefsData", EventRankUserBaseDataFileName = "RankUserBaseData";

    const string Stats = "_stats";

    /// <summary>Saved with every place, each made anew. One whose source has nothing to say stays as it is in the store.</summary>
    static readonly (string Key, Func<ISyncObject?> Source)[] essentials =
    [
        (PLAYER, SaveData_PlayerData.GetSaveDataObject),
        (SETTINGS, SaveData_Settings.GetSaveDataObject),
        (OBJECT_STATES, SaveData_ObjectDefState.GetSaveDataObject),
        (METRICS, InnerMetrics.GetSaveDataObject),
        (TUTORIAL, TomeTip.GetSaveDataObject),
    ];

    /// <summary>What every upload carries.</summary>
    static readonly string[] coreFiles =
    [
        MONSTERS, PLAYER, TUTORIAL, OBJECT_STATES, METRICS, SETTINGS, HOME_STATS, BRING_HOME, DRAGON_BOOK, Activity_BattlePass, CompetitionSeason,
        HOME_REWARD_LIST, Activity_Clothes, Activity_BabyTask_Task, Activity_BabyTask_Chapter, UserModalPlayer,
    ];

    /// <summary>Everything that has a copy in the cloud.</summary>
    static readonly string[] allSyncDataKeys =
    [
        .. coreFiles, Consts.LEVEL_HOME, Consts.LEVEL_ISLAND, Consts.LEVEL_HOME + Stats, Consts.LEVEL_ISLAND + Stats,
        Level_StatsList.CollectionName, Level_StatsList.Level_CollectionName, PlayerPrefsFileName, EventLevelScoreFileName,
        FestivalLevelScoreFileName, EventRankUserBaseDataFileName, "ItemBagDocument",
    ];

    public static string GetLevelFileName(string levelId) => UGameFileNames.Instance.GetOldName(levelId);
    public static string GetLevelStatsFileName(string levelId) => GetLevelFileName(levelId) + Stats;
}
