namespace Nimbrook;

// Keys of the store for passes, packs and offers.
public static partial class Consts
{
    public const string BP_BuyDLC = "BP_DLC", BP_BuyVipDLC = "BP_VIPDLC", BP_BuyVipVip = "BP_VIPVIP", BP_LastOpenLevel = "BP_LOL", BP_NewSeasonTip = "BP_NST";
    public const string MBP_BPIndex = "MBT_Index", MBP_BPScore = "MBP_Score", MBP_VIPBuy = "MBP_VIP", MBP_ItemReceived = "MBP_Received_",
        MBP_ItemVipReceived = "MBP_VipReceived_", MBP_OpenBefore = "MBP_OpenBefore", MBP_MainPanelBtnClickedBefore = "MBP_BtnClicked",
        MBP_VIPAffordable = "MBP_Affordable", MBP_GiftLeftPurchased = "MBP_LeftPurchased", MBP_GiftRightPurchased = "MBP_RightPurchased",
        MBP_UnlockBefore = "MBP_UnlockBefore", MBP_NewTrackEvent = "MBP_NTE", MBP_NewReclaim = "MBP_NReclaim", MBP_BPPlusIndex = "MBP_BPPI",
        MBP_NewBPUpdateReady = "MBP_NBPUR";
    public const string PP_Progress = "PP_Progress2", PP_LastPop = "PP_LP", PP_LastType = "PP_LT", PP_LastBillingID = "PP_LB";
    public const string BPack_BuyTimes_A = "BPack_BuyA", BPack_BuyTimes_B = "BPack_BuyB", BPack_BuyTimes_C = "BPack_BuyC",
        BPack_BuyTimes_D = "BPack_BuyD", BPack_BuyTimes_E = "BPack_BuyE", BPack_UpdateTime = "BPack_BT", BPack_Pop = "BPack_P",
        BPack_BuyType = "BPack_BType";
    public const string ThreeDays_LastTime = "TD_LT", ThreeDays_HasPaid = "TD_HP", ThreeDays_BuyTime = "TD_BT", ThreeDays_ReceiveIndex1 = "TD_RI1",
        ThreeDays_ReceiveIndex2 = "TD_RI2", ThreeDays_ReceiveIndex3 = "TD_RI3", ThreeDays_LastUITime = "TD_LUT", ThreeDays_CountBuyTime = "TD_CBT",
        ThreeDays_CountBuyTimePlus = "TD_CBTP", ThreeDays_CountBuyTimePlus_TrackEvent = "TD_CBTP_TE", ThreeDays_CountBuyTimePlus2_TrackEvent = "TD_CBTP2_TE",
        ThreeDays_NotBuyTimesPlus2 = "TD_NBTP2", ThreeDays_TypeIndex = "TD_TI", ThreeDays_PipThisTime = "TD_PTT";
    public const string DeluxeOptionalChest_CountBuyTime = "DOC_CBT_";
    public const string DeluxeChest_Enable = "DC_Enable", DeluxeChest_Show = "DC_Show", DeluxeChest_Click = "DC_Click",
        DeluxeChest_SmallClick = "DC_SClick", DeluxeChest_BigClick = "DC_BClick", DeluxeChest_SmallBuy = "DC_SBuy", DeluxeChest_BigBuy = "DC_BBuy";
    public const string DailyQuest_OpenThisTime = "DQ_OTT", DailyQuest_BuyVipTime = "DQ_BVT";
    public const string ElvesBookBilling_LastTime = "EBB_LT", ElvesBookBilling_EggTag_ = "EBB_ET_", ElvesBookBilling_EggFirstTrack_ = "EBB_EFT_";
    public const string BillingGroup_NewBlackFriday = "BG_NBF";
    public const string DiamondShop_Pip = "DS_Pi", DiamondShop_Time_ = "DST_";
    public const string BlackFriday_BuyTimes_ = "BFBT_", BlackFriday_StartTime = "BFST268";
    public const string WelcomeBack_Pip = "WB_P", WelcomeBack_Limit1 = "WB_L1", WelcomeBack_Limit2 = "WB_L2", WelcomeBack_Limit3 = "WB_L3",
        WelcomeBack_Limit4 = "WB_L4", WelcomeBack_Limit5 = "WB_L5";
    public const string EG_LastTime = "EG_Time";
    public const string ET_ItemBuyIndex = "ET_Index", ET_DayTime = "ET_Time";
    public const string SubscribeUpdateTime = "SubscribeUT", S_MA_ReceivedDate = "S_MA_RD";
}
