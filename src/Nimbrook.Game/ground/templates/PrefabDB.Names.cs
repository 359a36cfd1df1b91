namespace Nimbrook;

// Names of the templates that the game itself uses.
public static partial class PrefabDB
{
    public static readonly string[] kPrefabNames_DeathToLife =
        ["Loot_DeathToLife_Flowers1_1x1", "Loot_DeathToLife_Trees1_1x1", "Loot_DeathToLife_Stones1_1x1", "Loot_DeathToLife_Misc1_1x1"];
    public static readonly string[] kPrefabNames_LootOrbs =
        ["Loot_Orb_1_Root", "Loot_Orb_2_Root", "Loot_Orb_3_Root", "Loot_Orb_4_Root", "Loot_Orb_5_Root", "Loot_Orb_6_Root"];
    public static readonly string[] kPrefabNames_LifeParticles =
        ["Life_Particle_1_Root", "Life_Particle_2_Root", "Life_Particle_3_Root", "Life_Particle_4_Root", "Life_Particle_5_Root"];
    public const string kPrefabName_DynamicLifeParticle = "Life_Particle_Dynamic_Root";

    public const string kPrefabName_HighlightBlue_1x1 = "Highlight_Blue1x1", kPrefabName_HighlightBlue_1x2 = "Highlight_Blue1x2",
        kPrefabName_HighlightBlue_2x1 = "Highlight_Blue2x1", kPrefabName_HighlightBlue_2x2 = "Highlight_Blue2x2",
        kPrefabName_HighlightBlue_3x2 = "Highlight_Blue3x2", kPrefabName_HighlightBlue_3x3 = "Highlight_Blue3x3",
        kPrefabName_HighlightBrown_1x1 = "Highlight_Brown1x1", kPrefabName_HighlightBrown_1x2 = "Highlight_Brown1x2",
        kPrefabName_HighlightBrown_2x1 = "Highlight_Brown2x1", kPrefabName_HighlightBrown_2x2 = "Highlight_Brown2x2",
        kPrefabName_HighlightBrown_3x2 = "Highlight_Brown3x2", kPrefabName_HighlightBrown_3x3 = "Highlight_Brown3x3",
        kPrefabName_HighlightYellow_1x1 = "Highlight_Yellow1x1", kPrefabName_HighlightYellow_1x2 = "Highlight_Yellow1x2",
        kPrefabName_HighlightYellow_2x1 = "Highlight_Yellow2x1", kPrefabName_HighlightYellow_2x2 = "Highlight_Yellow2x2",
        kPrefabName_HighlightYellow_3x2 = "Highlight_Yellow3x2", kPrefabName_HighlightYellow_3x3 = "Highlight_Yellow3x3",
        kPrefabName_HighlightBlueCircle_1x1 = "Highlight Circle_Blue1x1", kPrefabName_HighlightBrownCircle_1x1 = "Highlight Circle_Brown1x1",
        kPrefabName_HighlightYellowCircle_1x1 = "Highlight Circle_Yellow1x1", kPrefabName_GreenHighlight_Iso = "Highlight_SelectedObject",
        kPrefabName_HighlightCircle_Iso = "Highlight Circle", kPrefabName_HighlightRed_Iso = "Highlight_Red1x1";
    public const string kPrefabName_Enemy_Skorvin_1_Root = "Skorvin_1_Root", kPrefabName_Enemy_Skorvin_2_Root = "Skorvin_2_Root",
        kPrefabName_Enemy_Skorvin_3_Root = "Skorvin_3_Root", kPrefabName_Enemy_Skorvin_4_Root = "Skorvin_4_Root",
        kPrefabName_EnemyNexus0 = "Enemy_Spawn_Nexus_0_Root";
    public const string kPrefabName_Currency_Emblems = "Magic_Coin_1_Root", kPrefabName_Currency_Stone = "Stone_1_Root",
        kPrefabName_Currency_Premium = "Premium_1_Root", kPrefabName_Currency_Energy = "Energy_1",
        kPrefabName_Currency_StoneOverflow = "Stone_Overflow", kPrefabName_Currency_CoinsOverflow = "Magic_Coin_Overflow",
        kPrefabName_Currency_Life = "Icon_Currency_Life";
    public const string kPrefabName_TomeTipWindow = "TomeTipContainer", kPrefabName_Tutorial_GoalStar = "Tutorial_GoalStar",
        kPrefabName_GoToCampIcon = "Tutorial_GoToCamp", kPrefabName_TapArrow = "TapArrow_Root", kPrefabName_DoubleTapArrow = "DoubleTapArrow_Root",
        kPrefabName_SpeechBubbleWithDragon = "Icon_SpeechWithDragon", kPrefabName_ScreenshotSetCapture = "ScreenshotSetCapture",
        kPrefabName_DailyQuest_Ship = "Razu_Ship", kPrefabName_DailyQuest_Rucksack = "QuestGiver_Rucksack",
        kPrefabName_DailyQuest_Rucksack_Bonus = "QuestGiver_Rucksack_Bonus", kPrefabName_DailyQuest_ItemTrail_FX = "ItemTrailFX",
        kPrefabName_DailyQuest_ItemHit_FX = "ItemHitFX", kPrefabName_LifeFlower2 = "Dreamflower_2", kPrefabName_LifeFlower3 = "Dreamflower_3",
        kPrefabName_DragonCrimson1 = "Dragon_Crimson_1_Root", kPrefabName_DropTargetInfo = "DropTarget_Root",
        kPrefabName_CloudDungeon_Key = "Key_Cloud_Dungeon", kPrefabName_CloudDungeon_LockAndClouds = "MysticCloud_LockAndCloudsImage",
        kPrefabName_CloudDungeon_HowToUnlock = "MysticCloud_HowToUnlock", kPrefabName_FogPurple = "Fog_Purple", kPrefabName_FogGold = "Fog_Gold",
        kPrefabName_Fog_CloudDungeon = "Fog_Cloud_Dungeon", kPrefabName_BlueUseArrow = "BlueUseArrow_Root",
        kPrefabName_GreenArrowDown = "GreenDownArrow_Root", kPrefabName_LootOrb1 = "Loot_Orb_1_Root", kPrefabName_GroundGrid = "SkewedGrid",
        kPrefabName_Root = "Root", kPrefabName_LifeEssence = "Life_Essence_Root", kPrefabName_CellSide_BrownRock = "CellSide_BrownRock",
        kPrefabName_LanguageSelectionItem = "Prefabs/Vexa/GameUI/UI_ChooseLanguage_Item", kPrefabName_Lock = "Lock",
        kPrefabName_CategoryMysteryEggs = "Category_MysteryEggs_Root", kPrefabName_Vexa_PremiumCauldron = "PremiumPack_Large",
        kPrefabName_Vexa_PremiumDrawnIconGem = "Premium_3_Root", kPrefabName_Vexa_PremiumLandDrawnIcon = "PremLand1_DialogImg_Root",
        kPrefabName_Vexa_Bundle_StarterPackDrawnIcon = "Bundle_StarterPack_UI_Icon",
        kPrefabName_Vexa_DiscoveryScrollItem = "Vexa_ItemDiscovered_Scroll_Item",
        kPrefabName_Vexa_DragonBookScrollItem = "Vexa_DragonBook_ScrollItem", kPrefabName_Vexa_RewardScrollItem = "Vexa_RewardMenu_Scroll_Item",
        kPrefabName_PurpleStar = "Purple_Star_1", kPrefabName_WorldMap_StarPair = "MapLevel_StarPair",
        kPrefabName_WorldMap_StarPair_v2 = "MapLevel_StarPair_worldv2", kPrefabName_HomeInfo_HealLand = "HomeInfo_HealLand",
        kPrefabName_WorldMap_LevelInProgressText = "WorldMapText-InProgress", kPrefabName_v2Node_NextNodeFX_Normal = "NextLevel_Normal_Indicator",
        kPrefabName_v2Node_NextNodeFX_Challenge = "NextLevel_Callenge_Indicator",
        kPrefabName_v2Node_NextNodeFX_Skorvin = "NextLevel_Skorvin_Indicator", kPrefabName_Points = "TriPhase_6_Root",
        kPrefabName_DragonPower = "LevelInfo_DragonPowerIcon", kPrefabName_Time = "LevelInfo_Time", kPrefabName_FogArea = "FloatingTextPro_Fog_Goal",
        kPrefabName_FogArea_CloudDungeon = "FloatingTextPro_CloudDungeon_Fog_Goal",
        kPrefabName_PremiumLand_FogArea = "FloatingTextPro_PremiumLand_Fog_Goal",
        kPrefabName_FogArea_CloudDungeon_BeautyEvent = "Beauty_NewPlay_FogArea", kPrefabName_ObjectLabel1 = "FloatingTextPro_ObjectLabel1",
        kPrefabName_TextInfoNormal_Base = "FloatingTextPro_InfoNormal_", kPrefabName_TextDragonPowerUp = "FloatingTextPro_DragonPower_Up",
        kPrefabName_TextEngagementEventCurrency = "FloatingTextPro_EngagementEventCurrency",
        kPrefabName_DragonSleepControl = "Vexa_DragonSleepControl", kPrefabName_TNS = "Vexa_TNS", kPrefabName_EggBank = "EggBank",
        kPrefabName_EggBankMystery = "EggBankMystery", kPrefabName_DecisionEgg = "JeweledEggDecision",
        kPrefabName_JeweledEgg_RevealFX = "JeweledEgg_RevealFX", kPrefabName_DecisionEgg_RevealFX = "DecisionEgg_RevealFX",
        kPrefabName_EggBankMysteryActive_InBankFX = "EggBankMysteryActive_InBankFX",
        kPrefabName_EggBankMysteryCampIdleFX = "EggBankMysteryCampIdleFX", kPrefabName_JeweledEggHudHitFX = "JeweledEggHudHitFX",
        kPrefabName_EggBankCampIdleFX = "EggBankCampIdleFX", kPrefabName_EggBankHudBounceFX = "EggBankHudBounceFX",
        kPrefabName_JeweledEggCampIdleFX = "JeweledEggCampIdleFX", kPrefabName_GameObject_RedTarget = "RedTarget", Super_Egg_Name = "Super_Egg";
    public const string kPrefabName_AlarmBonus_0 = "Alarm_Bonus_0", kPrefabName_AlarmBonus_1 = "Alarm_Bonus_1";

    /// <summary>The small star 0 is the last.</summary>
    public static readonly string[] kPrefabNames_FallenStars = ["Fallen_Star_1", "Fallen_Star_2", "Fallen_Star_3", "Fallen_Star_4", "Fallen_Star_5", "Fallen_Star_0"];
}
