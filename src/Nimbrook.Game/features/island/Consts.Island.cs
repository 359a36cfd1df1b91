namespace Nimbrook;

// Addresses of its panels.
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
}
