namespace Nimbrook;

// Addresses of panels and of what stands in them.
public static partial class Consts
{
    public const string Headline_UnLockHome = "Prefabs/Vexa/Headline_UnLockHome";
    public const string
        Icon_SevenDayPack = "Prefabs/Vexa/Activity/Icon_SevenDayPack",
        Icon_SevenDayTask = "Prefabs/Vexa/Activity/Icon_SevenDayTask";
    public const string
        Icon_HalloweenActivity = "Prefabs/Vexa/Activity/Halloween2024/Icon_HalloweenActivity",
        Icon_HalloweenPack = "Prefabs/Vexa/Activity/Halloween2024/Icon_HalloweenPack";
    public const string
        Icon_ThanksgivingActivity = "Prefabs/Vexa/Activity/Thanksgiving2024/Icon_ThanksgivingActivity",
        Icon_ThanksgivingPack = "Prefabs/Vexa/Activity/Thanksgiving2024/Icon_ThanksgivingPack";
    public const string LoadRoot = "Prefabs/Vexa/AppLoadRoot/LoadRoot";
    public const string BadgeIcon_Lv = "Prefabs/Vexa/BadgeIcon/BadgeIcon_Lv";
    public const string UIPanel_12Plus = "Prefabs/Vexa/Cover&Logo/UIPanel_12Plus";
    public const string
        UIPanel_DemonIsland_PremiumLand = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonIsland_PremiumLand",
        UIPanel_JumpTimeSceondConfirm = "Prefabs/Vexa/DemonIslandUI/UIPanel_JumpTimeSceondConfirm",
        UIPanel_Setting_Island = "Prefabs/Vexa/DemonIslandUI/UIPanel_Setting_Island",
        UI_DemonIslandVigorCollect = "Prefabs/Vexa/DemonIslandUI/UI_DemonIslandVigorCollect",
        VigorShopCard_Week = "Prefabs/Vexa/DemonIslandUI/VigorShopCard_Week",
        WorldUI_ShowReward = "Prefabs/Vexa/DemonIslandUI/WorldUI_ShowReward",
        base_stand1 = "Prefabs/Vexa/DemonIslandUI/base_stand1",
        base_stand2 = "Prefabs/Vexa/DemonIslandUI/base_stand2";
    public const string Btn_VigorSupplyPack = "Prefabs/Vexa/DemonIslandUI/UI/Btn_VigorSupplyPack",
        Btn_WeekendVigorPack = "Prefabs/Vexa/DemonIslandUI/UI/Btn_WeekendVigorPack",
        Btn_WorkdayVigorPack = "Prefabs/Vexa/DemonIslandUI/UI/Btn_WorkdayVigorPack";
    public const string Icon_FogUnlockPack = "Prefabs/Vexa/FogUnlock/Icon_FogUnlockPack",
        UIPanel_FogUnlockPack = "Prefabs/Vexa/FogUnlock/UIPanel_FogUnlockPack", UI_FogUnlockPack = "Prefabs/Vexa/FogUnlock/UI_FogUnlockPack";
    public const string
        EventLifeFund_Item = "Prefabs/Vexa/GameUI/EventLifeFund_Item",
        UIPanel_BaseGuideAnim = "Prefabs/Vexa/GameUI/UIPanel_BaseGuideAnim",
        UIPanel_Battery = "Prefabs/Vexa/GameUI/UIPanel_Battery",
        UIPanel_BuffInfo = "Prefabs/Vexa/GameUI/UIPanel_BuffInfo",
        UIPanel_BuyMoreTime = "Prefabs/Vexa/GameUI/UIPanel_BuyMoreTime",
        UIPanel_ChallengeCountdown = "Prefabs/Vexa/GameUI/UIPanel_ChallengeCountdown",
        UIPanel_ChallengeIntro = "Prefabs/Vexa/GameUI/UIPanel_ChallengeIntro",
        UIPanel_ChallengeVictory = "Prefabs/Vexa/GameUI/UIPanel_ChallengeVictory",
        UIPanel_ChooseLanguage = "Prefabs/Vexa/GameUI/UIPanel_ChooseLanguage",
        UIPanel_ChooseLevel_2021 = "Prefabs/Vexa/GameUI/UIPanel_ChooseLevel_2021",
        UIPanel_CloudSettings = "Prefabs/Vexa/GameUI/UIPanel_CloudSettings",
        UIPanel_CoinInfo = "Prefabs/Vexa/GameUI/UIPanel_CoinInfo",
        UIPanel_CommonPopupDoubleBtn = "Prefabs/Vexa/GameUI/UIPanel_CommonPopupDoubleBtn",
        UIPanel_CommonPopupSmall = "Prefabs/Vexa/GameUI/UIPanel_CommonPopupSmall",
        UIPanel_CommunityGo = "Prefabs/Vexa/GameUI/UIPanel_CommunityGo",
        UIPanel_CompensateTips = "Prefabs/Vexa/GameUI/UIPanel_CompensateTips",
        UIPanel_ConfirmDailyPass = "Prefabs/Vexa/GameUI/UIPanel_ConfirmDailyPass",
        UIPanel_ConfirmDailyPass_V2 = "Prefabs/Vexa/GameUI/UIPanel_ConfirmDailyPass_V2",
        UIPanel_ConfirmPurchase = "Prefabs/Vexa/GameUI/UIPanel_ConfirmPurchase",
        UIPanel_DisablePurchase = "Prefabs/Vexa/GameUI/UIPanel_DisablePurchase",
        UIPanel_DisablePurchaseToggle = "Prefabs/Vexa/GameUI/UIPanel_DisablePurchaseToggle",
        UIPanel_ElvesBook = "Prefabs/Vexa/GameUI/UIPanel_ElvesBook",
        UIPanel_EmailCode = "Prefabs/Vexa/GameUI/UIPanel_EmailCode",
        UIPanel_EnergyBuyLimit = "Prefabs/Vexa/GameUI/UIPanel_EnergyBuyLimit",
        UIPanel_EnergyInfo_new = "Prefabs/Vexa/GameUI/UIPanel_EnergyInfo_new",
        UIPanel_EnergyStoreLimit = "Prefabs/Vexa/GameUI/UIPanel_EnergyStoreLimit",
        UIPanel_ExitChallengeLevel = "Prefabs/Vexa/GameUI/UIPanel_ExitChallengeLevel",
        UIPanel_FunctionOpen = "Prefabs/Vexa/GameUI/UIPanel_FunctionOpen",
        UIPanel_GenericPopup1 = "Prefabs/Vexa/GameUI/UIPanel_GenericPopup1",
        UIPanel_GenericPopup1WithObject = "Prefabs/Vexa/GameUI/UIPanel_GenericPopup1WithObject",
        UIPanel_GenericPopup2 = "Prefabs/Vexa/GameUI/UIPanel_GenericPopup2",
        UIPanel_GenericPopupChooseLevel = "Prefabs/Vexa/GameUI/UIPanel_GenericPopupChooseLevel",
        UIPanel_GenericScrollableText = "Prefabs/Vexa/GameUI/UIPanel_GenericScrollableText",
        UIPanel_GoalFogInfo = "Prefabs/Vexa/GameUI/UIPanel_GoalFogInfo",
        UIPanel_Goodbye = "Prefabs/Vexa/GameUI/UIPanel_Goodbye",
        UIPanel_GoalFogInfo_ElfPower = "Prefabs/Vexa/GameUI/UIPanel_GoalFogInfo_ElfPower",
        UIPanel_GoalFogInfo_Go = "Prefabs/Vexa/GameUI/UIPanel_GoalFogInfo_Go",
        UIPanel_HomeTask = "Prefabs/Vexa/GameUI/UIPanel_HomeTask",
        UIPanel_LevelInfo = "Prefabs/Vexa/GameUI/UIPanel_LevelInfo",
        UIPanel_MiracleItem_DemonIsland = "Prefabs/Vexa/GameUI/UIPanel_MiracleItem_DemonIsland",
        UIPanel_NewTask = "Prefabs/Vexa/GameUI/UIPanel_NewTask",
        UIPanel_NewTask_Complete = "Prefabs/Vexa/GameUI/UIPanel_NewTask_Complete",
        UIPanel_NewTask_Complete_Tutorial = "Prefabs/Vexa/GameUI/UIPanel_NewTask_Complete_Tutorial",
        UIPanel_NewTask_Tutorial = "Prefabs/Vexa/GameUI/UIPanel_NewTask_Tutorial",
        UIPanel_NoNet = "Prefabs/Vexa/GameUI/UIPanel_NoNet",
        UIPanel_PrivacyUpdate = "Prefabs/Vexa/GameUI/UIPanel_PrivacyUpdate",
        UIPanel_SaveData_AndroidLogin = "Prefabs/Vexa/GameUI/UIPanel_SaveData_AndroidLogin",
        UIPanel_SaveData_DataConflict = "Prefabs/Vexa/GameUI/UIPanel_SaveData_DataConflict",
        UIPanel_ScoreGuide = "Prefabs/Vexa/GameUI/UIPanel_ScoreGuide",
        UIPanel_SetCloudSaveName = "Prefabs/Vexa/GameUI/UIPanel_SetCloudSaveName",
        UIPanel_SetElvesName = "Prefabs/Vexa/GameUI/UIPanel_SetElvesName",
        UIPanel_Setting = "Prefabs/Vexa/GameUI/UIPanel_Setting",
        UIPanel_SimpleTipPanel = "Prefabs/Vexa/GameUI/UIPanel_SimpleTipPanel",
        UIPanel_SpendEvenings = "UIPanel_SpendEvenings",
        UIPanel_StarterPackPurchase = "Prefabs/Vexa/GameUI/UIPanel_StarterPackPurchase",
        UIPanel_StoneInfo = "Prefabs/Vexa/GameUI/UIPanel_StoneInfo",
        UIPanel_TestShop = "Prefabs/Vexa/GameUI/UIPanel_TestShop",
        UIPanel_UberShop = "Prefabs/Vexa/GameUI/UIPanel_UberShop",
        UIPanel_UberShopTutorial = "Prefabs/Vexa/GameUI/UIPanel_UberShopTutorial",
        UIPanel_UpgradeConfirm = "Prefabs/Vexa/GameUI/UIPanel_UpgradeConfirm",
        UIPanel_VersionUpdate = "Prefabs/Vexa/GameUI/UIPanel_VersionUpdate",
        UIPanel_VictoryChestRoom = "Prefabs/Vexa/GameUI/UIPanel_VictoryChestRoom",
        UIPanel_VictoryChestRoom_Purchase = "Prefabs/Vexa/GameUI/UIPanel_VictoryChestRoom_Purchase",
        UI_ChooseLanguage_Item = "Prefabs/Vexa/GameUI/UI_ChooseLanguage_Item",
        UI_FloatingText = "Prefabs/Vexa/GameUI/UI_FloatingText",
        UI_ShopCard_BuildItem = "Prefabs/Vexa/GameUI/UI_ShopCard_BuildItem",
        UI_ShopCard_ChestItem = "Prefabs/Vexa/GameUI/UI_ShopCard_ChestItem",
        UI_ShopCard_EggItem = "Prefabs/Vexa/GameUI/UI_ShopCard_EggItem",
        UI_ShopCard_TimedItem = "Prefabs/Vexa/GameUI/UI_ShopCard_TimedItem",
        UI_TimedShop_Mystery_Item = "Prefabs/Vexa/GameUI/UI_TimedShop_Mystery_Item";
    public const string UI_GiftHint_DailyChest = "Prefabs/Vexa/HintUI/UI_GiftHint_DailyChest";
    public const string
        WorldUI_Confirmation = "Prefabs/Vexa/InWorld/WorldUI_Confirmation",
        WorldUI_DirectUpgrade = "Prefabs/Vexa/InWorld/WorldUI_DirectUpgrade",
        WorldUI_GlobalUnlockTips = "Prefabs/Vexa/InWorld/WorldUI_GlobalUnlockTips",
        WorldUI_ImmuneLand = "Prefabs/Vexa/InWorld/WorldUI_ImmuneLand",
        WorldUI_ImmuneLand_Popup = "Prefabs/Vexa/InWorld/WorldUI_ImmuneLand_Popup",
        WorldUI_ItemCollect_Popup = "Prefabs/Vexa/InWorld/WorldUI_ItemCollect_Popup",
        WorldUI_KeyObject_Popup = "Prefabs/Vexa/InWorld/WorldUI_KeyObject_Popup",
        WorldUI_Slider_AlarmBonus = "Prefabs/Vexa/InWorld/WorldUI_Slider_AlarmBonus",
        WorldUI_Slider_Build = "Prefabs/Vexa/InWorld/WorldUI_Slider_Build",
        WorldUI_Slider_DeadeningTile = "Prefabs/Vexa/InWorld/WorldUI_Slider_DeadeningTile",
        WorldUI_Slider_Emit = "Prefabs/Vexa/InWorld/WorldUI_Slider_Emit",
        WorldUI_Slider_Exchange = "Prefabs/Vexa/InWorld/WorldUI_Slider_Exchange",
        WorldUI_Slider_Fog = "Prefabs/Vexa/InWorld/WorldUI_Slider_Fog",
        WorldUI_Slider_HP_Normal = "Prefabs/Vexa/InWorld/WorldUI_Slider_HP_Normal",
        WorldUI_Slider_Harvest = "Prefabs/Vexa/InWorld/WorldUI_Slider_Harvest",
        WorldUI_Slider_HealLand = "Prefabs/Vexa/InWorld/WorldUI_Slider_HealLand",
        WorldUI_Slider_Sleep = "Prefabs/Vexa/InWorld/WorldUI_Slider_Sleep",
        WorldUI_TimedownMeter_Dupe = "Prefabs/Vexa/InWorld/WorldUI_TimedownMeter_Dupe";
    public const string UIPanel_ItemBag = "Prefabs/Vexa/ItemBag/UIPanel_ItemBag", UI_ItemBagSlot = "Prefabs/Vexa/ItemBag/UI_ItemBagSlot",
        UI_ItemBagSlotGroup = "Prefabs/Vexa/ItemBag/UI_ItemBagSlotGroup";
    public const string
        Icon_NewPlayerRank = "Prefabs/Vexa/OtherRank/Icon_NewPlayerRank",
        UIPanel_RisingOnTheChartsTip = "Prefabs/Vexa/OtherRank/UIPanel_RisingOnTheChartsTip";
    public const string UI_MysteryBoxPoolItemRow = "Prefabs/Vexa/PackUI/MysteryBoxPack/UI_MysteryBoxPoolItemRow";
    public const string
        Icon_EventRush = "Prefabs/Vexa/PackUI/PaymentPack/Icon_EventRush",
        Icon_MergeChallenge = "Prefabs/Vexa/PackUI/PaymentPack/Icon_MergeChallenge",
        Icon_MergeChallengeRush = "Prefabs/Vexa/PackUI/PaymentPack/Icon_MergeChallengeRush",
        Icon_SoulEgg = "Prefabs/Vexa/PackUI/PaymentPack/Icon_SoulEgg";
    public const string PopUp = "Prefabs/Vexa/Popup/PopUp",
        Popup_Event_GoldStorage_StorageInfo = "Prefabs/Vexa/Popup/Popup_Event_GoldStorage_StorageInfo", ShowOnce = "Prefabs/Vexa/Popup/ShowOnce",
        UIPanel_LootBall_Reward = "Prefabs/Vexa/Popup/UIPanel_LootBall_Reward",
        UIPanel_LootBall_Reward_Claim = "Prefabs/Vexa/Popup/UIPanel_LootBall_Reward_Claim",
        UIPanel_UnderagePanel = "Prefabs/Vexa/Popup/UIPanel_UnderagePanel";
    public const string
        CommonShopCard = "Prefabs/Vexa/PremiumShop/CommonShopCard",
        DailyShopCard = "Prefabs/Vexa/PremiumShop/DailyShopCard",
        DailyShopCardRoot = "Prefabs/Vexa/PremiumShop/DailyShopCardRoot",
        DailyShopCard_Starter = "Prefabs/Vexa/PremiumShop/DailyShopCard_Starter",
        DiamondCardRoot = "Prefabs/Vexa/PremiumShop/DiamondCardRoot",
        MonthlyShopCard = "Prefabs/Vexa/PremiumShop/MonthlyShopCard",
        MonthlyShopCardRoot = "Prefabs/Vexa/PremiumShop/MonthlyShopCardRoot",
        MonthlyShopCard_super = "Prefabs/Vexa/PremiumShop/MonthlyShopCard_super",
        UIPanel_ChestOpen = "Prefabs/Vexa/PremiumShop/UIPanel_ChestOpen",
        UIPanel_ChestOpen_Common = "Prefabs/Vexa/PremiumShop/UIPanel_ChestOpen_Common",
        UIPanel_Camp = "Prefabs/Vexa/GameUI/UIPanel_Camp",
        UIPanel_MergeAssist_Subscribe = "Prefabs/Vexa/PremiumShop/UIPanel_MergeAssist_Subscribe",
        UIPanel_NewFunctionTips_AppleTracking = "Prefabs/Vexa/PremiumShop/UIPanel_NewFunctionTips_AppleTracking",
        UIPanel_NewFunctionTips_SettingGuide = "Prefabs/Vexa/PremiumShop/UIPanel_NewFunctionTips_SettingGuide",
        UIPanel_NewFunctionTips_SettingGuide2 = "Prefabs/Vexa/PremiumShop/UIPanel_NewFunctionTips_SettingGuide2",
        UIPanel_NewFunctionTips_SoulEgg = "Prefabs/Vexa/PremiumShop/UIPanel_NewFunctionTips_SoulEgg",
        UI_TestAllBilling_Item = "Prefabs/Vexa/PremiumShop/UI_TestAllBilling_Item";
}
