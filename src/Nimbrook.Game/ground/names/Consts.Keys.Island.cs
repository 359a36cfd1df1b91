namespace Nimbrook;

// Keys of the store for the island.
public static partial class Consts
{
    public const string IslandLastEnterTime = "ILET_279";
    public const string IBP_BPIndex = "IBP_Index", IBP_Reclaim = "IBP_Reclaim", IBP_BPScore = "IBP_Score", IBP_VIPBuy = "IBP_VIP",
        IBP_ItemReceived = "IBP_Received_", IBP_ItemVipReceived = "IBP_VipReceived_", IBP_BPPlusIndex = "IBP_BPPI";
    public const string IES_VideoTimes = "IES_VT", IES_LuckyDrawTimes = "IES_LDT", IES_EnergyBuyTimes = "IES_EBT", IES_LuckyDrawListNum = "IES_LDLN",
        IES_LuckyDrawListValue = "IES_LDLV", IES_EnergyShopVideoID = "IES_ESV", IES_EnergyShopRefreshTime = "IES_ESRT",
        IES_LastLuckyDrawTime = "IES_LLDT", IES_FirstBuyEnergy = "IES_FBE";
    public const string IUS_LastRefreshTime = "IUS_LRT", IUS_SaveGroupItems = "IUS_SGI", IUS_LastWeekReceived = "IUS_LWR", IUS_WeekReceivedTimes = "IUS_WRT";
    public const string IDS_BuyCapTimes = "IDS_BCT", IDS_LastSendShipTime = "IDS_LSST", IDS_ToHomeShipList = "IDS_THSL",
        IDS_ToIslandShipList = "IDS_TISL", IDS_DemonShipType = "IDS_DST", IDS_ReceivedOnce = "IDS_RO";
    public const string DIM_NextCastleTime = "DIM_NCT", DIM_CompleteDragonPower = "DIM_CDP", DIM_HornDropTimesToday = "DIM_HDTT", DIM_WorkdayShowTime = "DIM_WST",
        DIM_WorkdayShowIndex = "DIM_WSI", DIM_WorkdayShowBuy = "DIM_WSB", DIM_WeekendShowTime = "DIM_WST2", DIM_WeekendShowIndex = "DIM_WSI2",
        DIM_WeekendShowBuy = "DIM_WSB2", DIM_DailyShowTime = "DIM_DST", DIM_DailyShowBuy = "DIM_DSB", DIM_QuickShowTime = "DIM_QST", DIM_QuickShowBuy = "DIM_QSB",
        DIM_WorkerShowToday = "DIM_WeST", DIM_OnceValueToday = "DIM_OVT", DIM_LivingCellCount = "DIM_LCC", DIM_FogAreaBuild = "DIM_FAB", DIM_FogAreaHorn = "DIM_FAH";
    public const string SendItemsToDemonIsland = "SITDI_268";
}
