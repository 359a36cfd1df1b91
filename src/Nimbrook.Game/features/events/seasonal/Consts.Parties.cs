namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_HalloweenActivity2024 = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenActivity2024",
        UIPanel_HalloweenGetHammer = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenGetHammer",
        UIPanel_HalloweenPack2024 = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenPack2024",
        UIPanel_HalloweenTask2024 = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenTask2024",
        UIPanel_ThanksgivingActivity2024 = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingActivity2024",
        UIPanel_ThanksgivingGetHammer = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingGetHammer",
        UIPanel_ThanksgivingPack2024 = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingPack2024",
        UIPanel_ThanksgivingTask2024 = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingTask2024";

    public const string UIPanel_Birthday_Buff = "UIPanel_Birthday_Buff", UIPanel_Birthday_Shop = "UIPanel_Birthday_Shop",
        UIPanel_Birthday_ShopRule = "UIPanel_Birthday_ShopRule";

    public const string CKey_Halloween_LastStartTime = "CK_3030", CKey_Halloween_Task = "CK_3031", CKey_Halloween_TaskOther = "CK_3032",
        CKey_Halloween_Pack = "CK_3033", CKey_Halloween_Activity = "CK_3034", CKey_Halloween_Waiting = "CK_3034_W", CKey_Halloween_LastEndTime = "CK_3030_E",
        CKey_Thanksgiving_LastEndTime = "CK_3035_E", CKey_Thanksgiving_LastStartTime = "CK_3035", CKey_Thanksgiving_Task = "CK_3036",
        CKey_Thanksgiving_TaskOther = "CK_3037", CKey_Thanksgiving_Pack = "CK_3038", CKey_Thanksgiving_Activity = "CK_3039", CKey_Thanksgiving_Waiting = "CK_3039_W";
}
