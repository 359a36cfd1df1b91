namespace Nimbrook;

// Keys of the store. One that ends with "_" is a prefix: an index, an id or a name follows. Saved games know them, so none may change.
public static partial class Consts
{
    public const string AD_VideoReward = "AD_Video_", AD_VideoRewardTimes = "AD_Times_", AD_VideoRewardUnlock = "AD_Lock_", AD_VideoRewardWatched = "AD_Watch_",
        AD_VideoRewardCollected = "AD_Collect_", AD_VideoRewardNewDayUpdate = "AD_NewDay_", AD_UnlimitedWorkStart = "AD_Unlimit_Start",
        AD_UnlimitedWorkEnd = "AD_Unlimit_End";
    public const string LocalKey_DaliyQuestBpShowPanelTimes = "LK_dq_bp_st";
    public const string CKey_AutoOpenTimes = "LK_opt", CKey_Home_TodayMatchCount = "CK_h_tmc", CKey_ChainGoal_All = "CK_3002",
        CKey_ChainGoal_CacheReward = "CK_3003", CKey_Wishes = "CK_w";
    public const string NTTS_LastTaskName = "NTTS_LTN", NTTS_FinishAllTask = "NTTS_FAT", NTTS_NotFinishedLevelOne = "NTTS_NFLO",
        NTTS_NotFinishedLevelFour = "NTTS_NFLF";
    public const string PU_Clicked = "PU_Click";
    public const string FirstWakeUpElf = "FirstWakeUpElf";
    public const string EP_SexPipBefore = "EP_SPB";
    public const string HomeABTest = "HomeABTest";
    public const string LevelABTest = "LevelABTest";
    public const string Event_OverlapMerge = "Event_OverlapMerge", Event_ChainReactions = "Event_ChainReactions", Event_DragonMerge5 = "Event_DragonMerge5",
        Level_OverlapMerge = "CK_Level_OM", Level_ChainReactions = "CK_Level_CR", Level_DragonMerge5 = "CK_Level_DM5";
    public const string NG_Time = "NG_Time", SendItemsToEventLevel = "SITEL_268", SendItemsToFestivalLevel = "SITFL_268", AnniversaryBilling_SelectedType = "ASB_ST",
        AnniversaryBilling_ShopBuy = "ASB_SB", AnniversaryBilling_ElfShopCost = "ASB_ESC";
}
