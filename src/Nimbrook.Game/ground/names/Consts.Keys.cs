namespace Nimbrook;

// Keys of the store. One that ends with "_" is a prefix: an index, an id or a name follows. Saved games know them, so none may change.
public static partial class Consts
{
    public const string AD_BabyTask = "AD_BabyTask", AD_VideoReward = "AD_Video_", AD_VideoRewardTimes = "AD_Times_", AD_VideoRewardUnlock = "AD_Lock_",
        AD_VideoRewardWatched = "AD_Watch_", AD_VideoRewardCollected = "AD_Collect_", AD_VideoRewardNewDayUpdate = "AD_NewDay_",
        AD_UnlimitedWorkStart = "AD_Unlimit_Start", AD_UnlimitedWorkEnd = "AD_Unlimit_End", AD_VideoBalloon = "AD_Balloon_",
        AD_VideoBalloonWatchTime = "AD_Balloon_Time", AD_VideoChest = "AD_Chest_", AD_VideoChestWatchTime = "AD_Chest_Time", AD_VideoChestWatched = "AD_Chest_Watch",
        AD_VideoChestCollected = "AD_Chest_Collect", AD_VideoChestID = "AD_Chest_ID";
    public const string DT_ItemTimes = "DT_Times_", DT_ItemCompleted = "DT_Completed_", DT_ItemReceived = "DT_Received_",
        DT_ChestIndex = "DT_ChestIndex", DT_ChestReceiveTime = "DT_ChestTime", DT_TaskGroupIndex = "DT_GroupIndex", DT_LastUpdateTime = "DT_LastUT", DT_Chosen = "DT_Chosen";
    public const string LocalKey_DaliyQuestBpShowPanelTimes = "LK_dq_bp_st";
    public const string CKey_LastPay_LuckPackDate = "CK_lp_lpd", CKey_AutoOpenTimes = "LK_opt", CKey_Home_TodayMatchCount = "CK_h_tmc",
        CKey_SevenDayTask_Ohter = "CK_sdt_o", CKey_SevenDayTask_StartTime = "CK_sdt_st", CKey_SevenDayTask_Task = "CK_sdt_t",
        CKey_SevenDayPack_BuyRecord = "CK_sdp_br", CKey_ChainGoal_All = "CK_3002", CKey_ChainGoal_CacheReward = "CK_3003", CKey_Wishes = "CK_w",
        CKey_ConcentrateWork_LastBuy = "CK_3010", CKey_ConcentrateWork_LastReceive = "CK_3011", CKey_Halloween_LastStartTime = "CK_3030",
        CKey_Halloween_Task = "CK_3031", CKey_Halloween_TaskOther = "CK_3032", CKey_Halloween_Pack = "CK_3033", CKey_Halloween_Activity = "CK_3034",
        CKey_Halloween_Waiting = "CK_3034_W", CKey_Halloween_LastEndTime = "CK_3030_E", CKey_Thanksgiving_LastEndTime = "CK_3035_E",
        CKey_Thanksgiving_LastStartTime = "CK_3035", CKey_Thanksgiving_Task = "CK_3036", CKey_Thanksgiving_TaskOther = "CK_3037", CKey_Thanksgiving_Pack = "CK_3038",
        CKey_Thanksgiving_Activity = "CK_3039", CKey_Thanksgiving_Waiting = "CK_3039_W";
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
