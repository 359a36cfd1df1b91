namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        Bar_Beauty = "Prefabs/Vexa/Event/Bar_Beauty",
        UIPanel_NewEvent_DiamondPack = "Prefabs/Vexa/EventUI/Common/GiftPack/UIPanel_NewEvent_DiamondPack",
        UIPanel_EventWonder_UpgradeConfirm = "Prefabs/Vexa/GameUI/UIPanel_EventWonder_UpgradeConfirm",
        UIPanel_NoNet_Event = "Prefabs/Vexa/GameUI/UIPanel_NoNet_Event",
        UI_GiftHint_Leaf = "Prefabs/Vexa/HintUI/UI_GiftHint_Leaf",
        WorldUI_EventMiracleUpgrade = "Prefabs/Vexa/InWorld/WorldUI_EventMiracleUpgrade",
        UIPanel_MapleLeaf_EventEnd = "Prefabs/Vexa/MapleLeaf/UIPanel_MapleLeaf_EventEnd",
        UIPanel_VideoReward_Activity = "Prefabs/Vexa/PremiumShop/UIPanel_VideoReward_Activity";

    public const string E_VipBuyTimes = "E_VipTimes", MapleLeaf_RewardClaim = "ML_RC", Festival_VipBuyTimes = "F_VipTimes", AnniversaryToken = "AST268",
        AnniversaryStartTime = "ASST", AnniversaryTaskUpdateTime = "ASTUT", AnniversaryTaskOrder = "ASTO", AnniversaryTask_ProgressTimes = "AST_PT_",
        AnniversaryTask_ItemReceived = "AST_IR_", AnniversaryShop_BuyTime = "ASS_BT_", AnniversaryShop_TokenMergeTimes = "ASS_TMT",
        Birthday_Buff_Btn_PipToday = "BBBPT";

    public const string UIPanel_Event_Entrance = "UIPanel_EventEntrance", UIPanel_Event_EnterPanel = "UIPanel_Event_EnterPanel",
        UIPanel_Event_ReclaimPanel = "UIPanel_Event_ReclaimPanel", UIPanel_GiftAgain = "UIPanel_GiftAgain", UIPanel_Event_PaidPack1 = "UIPanel_Event_PaidPack1",
        UIPanel_Event_PaidPack2 = "UIPanel_Event_PaidPack2", UIPanel_Event_PaidPack3 = "UIPanel_Event_PaidPack3",
        UIPanel_Event_LuckyWheel = "UIPanel_Event_LuckyWheel", UIPanel_Event_GameRules = "UIPanel_Event_GameRules",
        UIPanel_Event_PointPanel = "UIPanel_Event_PointPanel", UIPanel_Event_Task = "UIPanel_Event_Task",
        UIPanel_Festival_EnterPanel = "UIPanel_Festival_EnterPanel", UIPanel_Festival_ReclaimPanel = "UIPanel_Festival_ReclaimPanel";

    public const string ElvesBookBilling_LastTime = "EBB_LT", ElvesBookBilling_EggTag_ = "EBB_ET_", ElvesBookBilling_EggFirstTrack_ = "EBB_EFT_";
}
