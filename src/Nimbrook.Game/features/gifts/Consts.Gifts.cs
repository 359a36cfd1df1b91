namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_BillingGroup = "Prefabs/Vexa/PremiumShop/UIPanel_BillingGroup",
        UIPanel_BoosterPack_SelectPool = "Prefabs/Vexa/PremiumShop/UIPanel_BoosterPack_SelectPool",
        UIPanel_PrizePool = "Prefabs/Vexa/PremiumShop/UIPanel_PrizePool",
        UINode_ThreeDaysPack = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_3DaysPack_Splited",
        UIPanel_BPElfPack_Splited = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_BPElfPack_Splited",
        UIPanel_BPElfShop_Splited = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_BPElfShop_Splited",
        UINode_BoosterPack = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_BoosterPack_Splited",
        UINode_DiamondShop = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_DIamondShop_Splited",
        UIPanel_FestivalPack_Splited = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_FestivalPack_Splited",
        UINode_MysteryBox = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_MysteryBox_Splited",
        UIPanel_ValueBPElfPack_Splited = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_ValueBPElfPack_Splited",
        UINode_WelcomeBack = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/UIPanel_WelcomeBack_Splited",
        Birthday = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Birthday",
        BlackFriday = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/BlackFriday",
        Christmas = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Christmas",
        CyberMonday = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/CyberMonday",
        DuanWu = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/DuanWu",
        EasterDay = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/EasterDay",
        Halloween = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Halloween",
        Lover = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Lover",
        Midsummer = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Midsummer",
        NewYear = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/NewYear",
        Oktoberfest = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Oktoberfest",
        Patrick = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Patrick",
        QiXi = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/QiXi",
        SchoolDays = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/SchoolDays",
        ThanksGiving = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/ThanksGiving",
        Tulip = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/Tulip",
        ZhongQiu = "Prefabs/Vexa/PremiumShop/BillingGroup/Content/Festival/ZhongQiu";

    public const string UI_BoosterPack_SelectPool_Item = "Prefabs/Vexa/PremiumShop/UI_BoosterPack_SelectPool_Item";

    public const string BPack_BuyTimes_A = "BPack_BuyA", BPack_BuyTimes_B = "BPack_BuyB", BPack_BuyTimes_C = "BPack_BuyC", BPack_BuyTimes_D = "BPack_BuyD",
        BPack_BuyTimes_E = "BPack_BuyE", BPack_UpdateTime = "BPack_BT", BPack_Pop = "BPack_P", BPack_BuyType = "BPack_BType", BillingGroup_NewBlackFriday = "BG_NBF",
        DiamondShop_Pip = "DS_Pi", DiamondShop_Time_ = "DST_", BlackFriday_BuyTimes_ = "BFBT_", BlackFriday_StartTime = "BFST268";
}
