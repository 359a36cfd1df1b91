namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_DemonIslandUnlock = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonIslandUnlock",
        UIPanel_DemonIsland_CloudLockInfo = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonIsland_CloudLockInfo",
        UIPanel_DemonIsland_SecondConfirm = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonIsland_SecondConfirm",
        UIPanel_QuickBuildPack = "Prefabs/Vexa/DemonIslandUI/UIPanel_QuickBuildPack",
        UIPanel_Rules_Horn = "Prefabs/Vexa/DemonIslandUI/UIPanel_Rules_Horn",
        UIPanel_VigorSupplyPack = "Prefabs/Vexa/DemonIslandUI/UIPanel_VigorSupplyPack",
        UIPanel_VigorValuePack = "Prefabs/Vexa/DemonIslandUI/UIPanel_VigorValuePack",
        UIPanel_WeekendVigorPack = "Prefabs/Vexa/DemonIslandUI/UIPanel_WeekendVigorPack",
        UIPanel_WorkdayVigorPack = "Prefabs/Vexa/DemonIslandUI/UIPanel_WorkdayVigorPack",
        UIPanel_Worker = "Prefabs/Vexa/DemonIslandUI/UIPanel_Worker",
        VigorShopCard_Common = "Prefabs/Vexa/DemonIslandUI/VigorShopCard_Common",
        WorldUI_IslandFogLock = "Prefabs/Vexa/DemonIslandUI/WorldUI_IslandFogLock",
        WorldUI_ObstacleAdd = "Prefabs/Vexa/DemonIslandUI/WorldUI_ObstacleAdd",
        WorldUI_ObstacleClear = "Prefabs/Vexa/DemonIslandUI/WorldUI_ObstacleClear",
        WorldUI_ShowLoot = "Prefabs/Vexa/DemonIslandUI/WorldUI_ShowLoot",
        WorldUI_UnlockMist = "Prefabs/Vexa/DemonIslandUI/WorldUI_UnlockMist";

    public const string SceneHome_DemonIslandTip = "SceneHome_DemonIslandTip", UIPanel_OpenChest = "Prefabs/Vexa/DemonIslandUI/UIPanel_OpenChest";

    public const string IslandLastEnterTime = "ILET_279", DIM_NextCastleTime = "DIM_NCT", DIM_CompleteDragonPower = "DIM_CDP", DIM_HornDropTimesToday = "DIM_HDTT",
        DIM_WorkdayShowTime = "DIM_WST", DIM_WorkdayShowIndex = "DIM_WSI", DIM_WorkdayShowBuy = "DIM_WSB", DIM_WeekendShowTime = "DIM_WST2",
        DIM_WeekendShowIndex = "DIM_WSI2", DIM_WeekendShowBuy = "DIM_WSB2", DIM_DailyShowTime = "DIM_DST", DIM_DailyShowBuy = "DIM_DSB",
        DIM_QuickShowTime = "DIM_QST", DIM_QuickShowBuy = "DIM_QSB", DIM_OnceValueToday = "DIM_OVT", DIM_FogAreaHorn = "DIM_FAH";
}
