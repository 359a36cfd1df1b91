namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_DailyPassCollect_VigorShop = "Prefabs/Vexa/DemonIslandUI/UIPanel_DailyPassCollect_VigorShop",
        UIPanel_EnergyShop = "Prefabs/Vexa/DemonIslandUI/UIPanel_EnergyShop",
        UIPanel_EnergyShop_LuckyDraw = "Prefabs/Vexa/DemonIslandUI/UIPanel_EnergyShop_LuckyDraw",
        UIPanel_VideoReward_Island = "Prefabs/Vexa/DemonIslandUI/UIPanel_VideoReward_Island";

    public const string IES_VideoTimes = "IES_VT", IES_LuckyDrawTimes = "IES_LDT", IES_EnergyBuyTimes = "IES_EBT", IES_LuckyDrawListNum = "IES_LDLN",
        IES_LuckyDrawListValue = "IES_LDLV", IES_EnergyShopVideoID = "IES_ESV", IES_EnergyShopRefreshTime = "IES_ESRT", IES_LastLuckyDrawTime = "IES_LLDT",
        IES_FirstBuyEnergy = "IES_FBE", IUS_LastWeekReceived = "IUS_LWR", IUS_WeekReceivedTimes = "IUS_WRT";
}
