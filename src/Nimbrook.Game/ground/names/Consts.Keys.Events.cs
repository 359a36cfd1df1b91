namespace Nimbrook;

// Keys of the store for events: E_ of the running event level, F_ of the festival.
public static partial class Consts
{
    public const string VD_AllowShow = "VD_Allow", VD_TimesLeft = "VD_Left", VD_Overtime = "VD_Overtime", VD_SaleCount = "VD_Sale",
        VD_ScoreNeeded = "VD_Score", VD_Saved_ScoreNeeded = "VD_SaveScore", VD_Saved_TimesLeft = "VD_SaveLeft";
    public const string NG_Time = "NG_Time";
    public const string E_AD_VideoReward = "E_AD_Video_", E_AD_VideoRewardTimes = "E_AD_Times_", E_AD_VideoRewardUnlock = "E_AD_Lock_",
        E_AD_VideoRewardWatched = "E_AD_Watch_", E_AD_VideoRewardCollected = "E_AD_Collect_", E_AD_VideoRewardNewDayUpdate = "E_AD_NewDay_",
        E_LW_ADID = "E_LW_ADID", E_LW_RewardName = "E_LW_Name", E_LW_GemTime = "E_LW_Gem", E_LW_GemTimeToday = "E_LW_GemTimes",
        E_LW_ADTime = "E_LW_AD", E_LW_ADTimeToday = "E_LW_ADTimes", E_LW_FreeNow = "E_LW_Free", E_LW_Count = "E_LW_Count",
        E_DP_ADTime = "E_DP_ADTime", E_DP_FreeTime = "E_DP_FreeTime", E_PP1_Paid_A = "E_PP1_PaidA", E_PP1_Paid_B = "E_PP1_PaidB",
        E_PP1_Paid_C = "E_PP1_PaidC", E_PP1_Paid_Free = "E_PP1_PaidFree", E_PP2_Paid_A = "E_PP2_TimesA", E_PP2_Paid_B = "E_PP2_TimesB",
        E_PP2_Paid_Free = "E_PP2_TimesFree", E_PP2_PaidTime = "E_PP2_Time", E_PP3_Paid = "E_PP3_Paid", E_NewDiscovery = "E_NewDis",
        E_Discovery = "E_Dis", E_VipBuyTimes = "E_VipTimes";
    public const string F_AD_VideoReward = "F_AD_Video_", F_AD_VideoRewardTimes = "F_AD_Times_", F_AD_VideoRewardUnlock = "F_AD_Lock_",
        F_AD_VideoRewardWatched = "F_AD_Watch_", F_AD_VideoRewardCollected = "F_AD_Collect_", F_AD_VideoRewardNewDayUpdate = "F_AD_NewDay_",
        F_LW_ADID = "F_LW_ADID", F_LW_RewardName = "F_LW_Name", F_LW_GemTime = "F_LW_Gem", F_LW_GemTimeToday = "F_LW_GemTimes",
        F_LW_ADTime = "F_LW_AD", F_LW_ADTimeToday = "F_LW_ADTimes", F_LW_FreeNow = "F_LW_Free", F_LW_Count = "F_LW_Count",
        F_DP_ADTime = "F_DP_ADTime", F_DP_FreeTime = "F_DP_FreeTime", F_PP1_Paid_A = "F_PP1_PaidA", F_PP1_Paid_B = "F_PP1_PaidB",
        F_PP1_Paid_C = "F_PP1_PaidC", F_PP1_Paid_Free = "F_PP1_PaidFree", F_PP2_Paid_A = "F_PP2_TimesA", F_PP2_Paid_B = "F_PP2_TimesB",
        F_PP2_Paid_Free = "F_PP2_TimesFree", F_PP2_PaidTime = "F_PP2_Time", F_PP3_Paid = "F_PP3_Paid", F_NewDiscovery = "F_NewDis",
        F_Discovery = "F_Dis";
    public const string Event_OverlapMerge = "Event_OverlapMerge", Event_ChainReactions = "Event_ChainReactions",
        Event_DragonMerge5 = "Event_DragonMerge5";
    public const string Level_OverlapMerge = "CK_Level_OM", Level_ChainReactions = "CK_Level_CR", Level_DragonMerge5 = "CK_Level_DM5";
    public const string MapleLeaf_RewardClaim = "ML_RC";
    public const string Festival_VipBuyTimes = "F_VipTimes";
    public const string SendItemsToEventLevel = "SITEL_268";
    public const string SendItemsToFestivalLevel = "SITFL_268";
    public const string FunQAManager_StartTime = "FQAM_ST", FunQAManager_Index = "FQAM_I", FunQAManager_GetReward = "FQAM_GR",
        FunQAManager_GetFinish = "FQAM_GF", FunQAManager_CamboReward = "FQAM_CR", FunQAManager_GetCamboReward1 = "FQAM_GCR1",
        FunQAManager_GetCamboReward2 = "FQAM_GCR2", FunQAManager_GetCamboReward3 = "FQAM_GCR3", FunQAManager_QuestionID = "FQAM_QID",
        FunQAManager_OrderSort = "FQAM_OS";
    public const string ReturnReward_StartTime = "RR_ST", ReturnReward_Popup = "RR_P", ReturnReward_Reward_ = "RR_R_",
        ReturnReward_TrackEvent_ = "RR_TE_";
    public const string AnniversaryToken = "AST268", AnniversaryStartTime = "ASST", AnniversaryTaskUpdateTime = "ASTUT",
        AnniversaryTaskOrder = "ASTO", AnniversaryTask_ProgressTimes = "AST_PT_", AnniversaryTask_ItemCompleted = "AST_IC_",
        AnniversaryTask_ItemReceived = "AST_IR_", AnniversaryShop_BuyTime = "ASS_BT_", AnniversaryShop_TokenMergeTimes = "ASS_TMT",
        Birthday_Buff_Btn_PipToday = "BBBPT", AnniversaryBilling_UpdateTime = "ASB_UT", AnniversaryBilling_UpdateTimeEveryDay = "ASB_UTED",
        AnniversaryBilling_BuyLimitPay1 = "ASB_BLP1", AnniversaryBilling_BuyLimitPay2 = "ASB_BLP2", AnniversaryBilling_SelectedType = "ASB_ST",
        AnniversaryBilling_MinimumGuaranteeTimes = "ASB_MGT", AnniversaryBilling_ShopBuy = "ASB_SB", AnniversaryBilling_ElfPackPip = "ASB_EPP",
        AnniversaryBilling_ValueElfPackPip = "ASB_VEPP", AnniversaryBilling_ElfShopPip = "ASB_ESP", AnniversaryBilling_ElfShopCost = "ASB_ESC";
}
