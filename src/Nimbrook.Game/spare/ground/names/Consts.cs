/*
 * Holds fixed keys, key prefixes, panel and level names and a time format as compile-time
 * constants, without logic or state. The compiler copies a const into each assembly that uses it,
 * so after a change of value those assemblies must be rebuilt too. Name and value often differ, so
 * search for a text seen at run time by its value and not by its C# name.
 */
namespace Nimbrook;

public static partial class Consts
{
    public const string PlayerGroupNumber = "";             // where players chat

    /// <summary>
    /// The first value equals its name, the other two are shortened, so nameof cannot replace the
    /// values.
    /// </summary>
    public const string EG_Purchased = "EG_Purchased", DIM_WorkerShowToday = "DIM_WeST", UI_DailyPopupToday_ = "UIDPT268_";

    /// <summary>
    /// Six keys that begin with D_AD_ and end in an underscore. The E_AD_ and F_AD_ sets below have
    /// the same six endings, so the first letter alone keeps the three sets apart.
    /// </summary>
    public const string D_AD_VideoReward = "D_AD_Video_", D_AD_VideoRewardTimes = "D_AD_Times_", D_AD_VideoRewardUnlock = "D_AD_Lock_",
        D_AD_VideoRewardWatched = "D_AD_Watch_", D_AD_VideoRewardCollected = "D_AD_Collect_", D_AD_VideoRewardNewDayUpdate = "D_AD_NewDay_";
    public const string PlayerPrefsDemonIslandSyncKey = "10218";

    public const string DeluxeNewbieChest_Popup = "DNC_P";

    public const string LocalPlayerCampName = "LocalPlayerCampName";
    public const string BabyHome_Tutor = "BabyHome_Tutor";
    /// <summary>
    /// The values drop the PlayerPrefs_ of the names. The land number, 0 to 3, stands in the
    /// middle, so a key cannot be built by adding the number at the end.
    /// </summary>
    public const string PlayerPrefs_ReduceOpenChestCost = "ReduceOpenChestCost", PlayerPrefs_PremiumLand1_AdDay = "PremiumLand1_AdDay",
        PlayerPrefs_PremiumLand2_AdDay = "PremiumLand2_AdDay", PlayerPrefs_PremiumLand3_AdDay = "PremiumLand3_AdDay",
        PlayerPrefs_PremiumLand0_AdDay = "PremiumLand0_AdDay";
    public const string FirstLike = "FirstLike";
    public const string U_Interval = "U_";
    /// <summary>
    /// Initials replace the numbers, with more letters where two would collide: Te and Tw for 10
    /// and 20, TH and ThH for 200 and 300.
    /// </summary>
    public const string TrackEvent_ElfPower10 = "TrackEvent_EPTe", TrackEvent_ElfPower20 = "TrackEvent_EPTw",
        TrackEvent_ElfPower50 = "TrackEvent_EPF", TrackEvent_ElfPower100 = "TrackEvent_EPOH", TrackEvent_ElfPower200 = "TrackEvent_EPTH",
        TrackEvent_HealLand50 = "TrackEvent_HLF", TrackEvent_HealLand100 = "TrackEvent_HLOH", TrackEvent_HealLand150 = "TrackEvent_HLOF",
        TrackEvent_HealLand200 = "TrackEvent_HLTH", TrackEvent_HealLand300 = "TrackEvent_HLThH", TrackEvent_UnlockLevel3 = "TrackEvent_ULT",
        TrackEvent_UnlockLevel7 = "TrackEvent_ULS", TrackEvent_UnlockLevel11 = "TrackEvent_ULE";

    public const string BabyHomeEnterPanel = "BabyHomeEnterPanel";
    public const string Common_NewDiamondPack = "Common_NewDiamondPack";

    /// <summary>
    /// The F_ entries mirror the E_ entries one for one and differ in the first letter of the
    /// value. Some values begin others: E_LW_AD also starts E_LW_ADID and E_LW_ADTimes, so match
    /// whole keys, not beginnings. The 2 at the end of DIM_WSTo2 keeps the weekend key apart from
    /// the workday key. PP_Progress_Old has the value PP_Progress, without the Old.
    /// TimeFormat_Hours gives ten digits, with a 24-hour clock and no minutes: moments within one
    /// hour give the same text, and sorting the texts sorts the times.
    /// </summary>
    public const string VD_AllowShow = "VD_Allow", VD_TimesLeft = "VD_Left", VD_Overtime = "VD_Overtime", VD_SaleCount = "VD_Sale", VD_ScoreNeeded = "VD_Score",
        VD_Saved_ScoreNeeded = "VD_SaveScore", VD_Saved_TimesLeft = "VD_SaveLeft", E_AD_VideoReward = "E_AD_Video_", E_AD_VideoRewardTimes = "E_AD_Times_",
        E_AD_VideoRewardUnlock = "E_AD_Lock_", E_AD_VideoRewardWatched = "E_AD_Watch_", E_AD_VideoRewardCollected = "E_AD_Collect_",
        E_AD_VideoRewardNewDayUpdate = "E_AD_NewDay_", E_LW_ADID = "E_LW_ADID", E_LW_RewardName = "E_LW_Name", E_LW_GemTime = "E_LW_Gem",
        E_LW_GemTimeToday = "E_LW_GemTimes", E_LW_ADTime = "E_LW_AD", E_LW_ADTimeToday = "E_LW_ADTimes", E_LW_FreeNow = "E_LW_Free", E_LW_Count = "E_LW_Count",
        E_DP_ADTime = "E_DP_ADTime", E_DP_FreeTime = "E_DP_FreeTime", E_PP1_Paid_A = "E_PP1_PaidA", E_PP1_Paid_B = "E_PP1_PaidB", E_PP1_Paid_C = "E_PP1_PaidC",
        E_PP1_Paid_Free = "E_PP1_PaidFree", E_PP2_Paid_A = "E_PP2_TimesA", E_PP2_Paid_B = "E_PP2_TimesB", E_PP2_Paid_Free = "E_PP2_TimesFree",
        E_PP2_PaidTime = "E_PP2_Time", E_PP3_Paid = "E_PP3_Paid", F_AD_VideoReward = "F_AD_Video_", F_AD_VideoRewardTimes = "F_AD_Times_",
        F_AD_VideoRewardUnlock = "F_AD_Lock_", F_AD_VideoRewardWatched = "F_AD_Watch_", F_AD_VideoRewardCollected = "F_AD_Collect_",
        F_AD_VideoRewardNewDayUpdate = "F_AD_NewDay_", F_LW_ADID = "F_LW_ADID", F_LW_RewardName = "F_LW_Name", F_LW_GemTime = "F_LW_Gem",
        F_LW_GemTimeToday = "F_LW_GemTimes", F_LW_ADTime = "F_LW_AD", F_LW_ADTimeToday = "F_LW_ADTimes", F_LW_FreeNow = "F_LW_Free", F_LW_Count = "F_LW_Count",
        F_DP_ADTime = "F_DP_ADTime", F_DP_FreeTime = "F_DP_FreeTime", F_PP1_Paid_A = "F_PP1_PaidA", F_PP1_Paid_B = "F_PP1_PaidB", F_PP1_Paid_C = "F_PP1_PaidC",
        F_PP1_Paid_Free = "F_PP1_PaidFree", F_PP2_Paid_A = "F_PP2_TimesA", F_PP2_Paid_B = "F_PP2_TimesB", F_PP2_Paid_Free = "F_PP2_TimesFree",
        F_PP2_PaidTime = "F_PP2_Time", F_PP3_Paid = "F_PP3_Paid", ReturnReward_TrackEvent_ = "RR_TE_", AnniversaryTask_ItemCompleted = "AST_IC_",
        IBP_TaskGroup = "IBP_TaskGroup", IBP_StartTime = "IBP_StartTime", IBP_ItemTimes = "IBP_Times_", IBP_ItemCompleted = "IBP_Completed_",
        IBP_TrackEvent = "IBP_TE", IUS_IsBuyWeek = "IUS_IBW", DIM_WorkdayShowToday = "DIM_WSTo", DIM_WeekendShowToday = "DIM_WSTo2", DIM_DailyShowToday = "DIM_DSTo",
        DIM_QuickShowToday = "DIM_QSTo", DIM_HornMapOwned = "DIM_HMO", BP_InfoBar = "BPIB", BP_ResetTime = "BPRT", MBP_StartTime = "MBP_StartTime",
        MBP_TaskGroup = "MBP_TaskGroup", MBP_ItemTimes = "MBP_Times_", MBP_ItemCompleted = "MBP_Completed_", MBP_OldSystem = "MBP_OldSystem",
        MBP_StartTime_New = "MBP_StartTimeN", MBP_Reclaim = "MBP_Reclaim", MBP_LeafTrackEvent = "MBP_LTE", PP_Progress_Old = "PP_Progress",
        ThreeDays_LastReceiveTime = "TD_RT", AD_UnlimitedWork = "AD_Unlimit_", LocalKey_BpShowPanelTimes = "LK_bp_st", LocalKey_BpDayMergeTimes = "LK_bp_mt",
        LocalKey_AutoDpOrSubs = "LK_a_dp_or_ss", LocalKey_VersionCode = "LK_vc", CKey_Rank_Prefix_ = "CK_r_p_", CKey_RankReward_Prefix_ = "CK_rr_p_",
        CKey_LastEventId = "CK_last_E_id", CKey_LastFestivalId = "CK_last_F_id", CKey_NewPlayerEvent_StartTime = "CK_3000", CKey_NewPlayerEvent_EndTime = "CK_3001",
        CKey_EventMiracle = "CK_3020", EP_SexOpenBefore = "EP_SOB", UIPanel_Event_DiamondPack = "UIPanel_Event_DiamondPack", TimeFormat_Hours = "yyyyMMddHH",
        LEVEL_Grasslands_3 = "Level_2_3", LEVEL_Grasslands_3B = "Level_2_3B", LEVEL_Grasslands_8 = "Level_2_8", LEVEL_Outskirts_1 = "Level_3_1";
}
