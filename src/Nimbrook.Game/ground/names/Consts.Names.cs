namespace Nimbrook;

// Names of templates, layers, shop cards and panels, and the forms in which dates are kept.
public static partial class Consts
{
    public const string ElfPath_Dragon_Green_0 = "Dragon_Green_0", ElfPath_Dragon_Crimson_1 = "Dragon_Crimson_1_Root";
    public const string Horn = "DI_Item_Horn_1", JettyPiece = "DI_Tut_Rudder_1";
    public const string PremiumShop_Tag_DiamondCard = "a", PremiumShop_Tag_PackCard_1 = "b", PremiumShop_Tag_PackCard_2 = "c",
        PremiumShop_Tag_MonthlyCard = "monthcard", PremiumShop_Tag_DailyCard = "exchage", PremiumShop_Tag_LifeOneTimeCard = "LifeOneTime",
        PremiumShop_Tag_Subscription = "vip", PremiumShop_Tag_PrimaryPack = "Primary", PremiumShop_Tag_ConcentrateWork = "monthcard_plus";
    public const string UIPanel_Event_Entrance = "UIPanel_EventEntrance", UIPanel_Event_EnterPanel = "UIPanel_Event_EnterPanel",
        UIPanel_Event_ReclaimPanel = "UIPanel_Event_ReclaimPanel", UIPanel_GiftAgain = "UIPanel_GiftAgain", UIPanel_CampCopies = "UIPanel_CampCopies",
        UIPanel_CampCopyConfirm = "UIPanel_CampCopyConfirm", UIPanel_Event_PaidPack1 = "UIPanel_Event_PaidPack1",
        UIPanel_Event_PaidPack2 = "UIPanel_Event_PaidPack2", UIPanel_Event_PaidPack3 = "UIPanel_Event_PaidPack3",
        UIPanel_Event_LuckyWheel = "UIPanel_Event_LuckyWheel", UIPanel_Event_GameRules = "UIPanel_Event_GameRules",
        UIPanel_Event_PointPanel = "UIPanel_Event_PointPanel", UIPanel_Event_Task = "UIPanel_Event_Task", UIPanel_Event_Rank_info = "UIPanel_Event_Rank_info",
        UIPanel_Event_Rank_EnterPanel = "UIPanel_Event_Rank_EnterPanel", UIPanel_Event_Rank = "UIPanel_Event_Rank", UIPanel_Birthday_Buff = "UIPanel_Birthday_Buff",
        UIPanel_Birthday_Shop = "UIPanel_Birthday_Shop", UIPanel_Birthday_ShopRule = "UIPanel_Birthday_ShopRule",
        UIPanel_Festival_EnterPanel = "UIPanel_Festival_EnterPanel", UIPanel_Festival_ReclaimPanel = "UIPanel_Festival_ReclaimPanel",
        UIPanel_ADTicket = "UIPanel_ADTicket";
    public const string UI_DailyPopupToday_ = "UIDPT268_";
    public const string DrawnObject_Goods_Ship = "Element_LootBall_Reward", DrawnObject_Build_Delay_Icon = "BuildDelayIcon";
    public const string SceneHome_DemonIslandTip = "SceneHome_DemonIslandTip";
    public const string DemonShip = "DemonShip/DemonShip";
    public const string HomeShip = "DemonShip/HomeShip";
    public const string BrokenShip = "DemonShip/BrokenShip";
    public const string DemonIslandTutorArrow = "SceneWorldUI_Tap_Finger";
    public const string Beauty_HeartRules = "Beauty_HeartRules";
    public const string TimeFormat_second = "yyyyMMddHHmmss", TimeFormat_Day = "yyyyMMdd";
}
