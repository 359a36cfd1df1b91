/*
 * Ties names in code to the names under which templates are looked up. The texts are plain data:
 * the compiler can't check them against the templates, and a wrong one shows only when a lookup
 * finds nothing. Single names are constants, and families from which one is picked by position are
 * arrays. A template that gets a new name needs the same change here.
 */
namespace Nimbrook;

// Names of the templates that the game itself uses.
public static partial class PrefabDB
{
    /// <summary>
    /// The array can't be replaced, but its entries can be written to, and users share this one
    /// array. Treat it as read-only.
    /// </summary>
    public static readonly string[] kPrefabNames_DeathToLife =
        ["Loot_DeathToLife_Flowers1_1x1", "Loot_DeathToLife_Trees1_1x1", "Loot_DeathToLife_Stones1_1x1", "Loot_DeathToLife_Misc1_1x1"];
    /// <summary>
    /// Positions start at 0 and the names at 1, so position 2 holds Loot_Orb_3_Root. The first
    /// entry is also written out as kPrefabName_LootOrb1, so change both together.
    /// </summary>
    public static readonly string[] kPrefabNames_LootOrbs =
        ["Loot_Orb_1_Root", "Loot_Orb_2_Root", "Loot_Orb_3_Root", "Loot_Orb_4_Root", "Loot_Orb_5_Root", "Loot_Orb_6_Root"];
    public static readonly string[] kPrefabNames_LifeParticles =
        ["Life_Particle_1_Root", "Life_Particle_2_Root", "Life_Particle_3_Root", "Life_Particle_4_Root", "Life_Particle_5_Root"];
    /// <summary>
    /// Stands apart from the array above, so a pick by position from there never gives this one.
    /// </summary>
    public const string kPrefabName_DynamicLifeParticle = "Life_Particle_Dynamic_Root";

    public const string kPrefabName_HighlightRed_Iso = "Highlight_Red1x1";
    public const string kPrefabName_Enemy_Skorvin_1_Root = "Skorvin_1_Root", kPrefabName_Enemy_Skorvin_2_Root = "Skorvin_2_Root",
        kPrefabName_Enemy_Skorvin_3_Root = "Skorvin_3_Root", kPrefabName_Enemy_Skorvin_4_Root = "Skorvin_4_Root";
    /// <summary>
    /// A value can't be worked out from the constant's name: Emblems stands for Magic_Coin_1_Root,
    /// and Energy_1 has no Root at its end. Search for the text as well as the constant before
    /// changing one.
    /// </summary>
    public const string kPrefabName_Currency_Emblems = "Magic_Coin_1_Root", kPrefabName_Currency_Stone = "Stone_1_Root",
        kPrefabName_Currency_Premium = "Premium_1_Root", kPrefabName_Currency_Energy = "Energy_1",
        kPrefabName_Currency_StoneOverflow = "Stone_Overflow", kPrefabName_Currency_CoinsOverflow = "Magic_Coin_Overflow",
        kPrefabName_Currency_Life = "Icon_Currency_Life";
    /// <summary>
    /// kPrefabName_Root is the exception here: Globals.Create compares with it and makes an empty
    /// node without looking for a template.
    /// </summary>
    public const string kPrefabName_TapArrow = "TapArrow_Root", kPrefabName_DoubleTapArrow = "DoubleTapArrow_Root", kPrefabName_DailyQuest_Ship = "Razu_Ship",
        kPrefabName_DailyQuest_ItemTrail_FX = "ItemTrailFX", kPrefabName_DailyQuest_ItemHit_FX = "ItemHitFX", kPrefabName_LifeFlower2 = "Dreamflower_2",
        kPrefabName_LifeFlower3 = "Dreamflower_3", kPrefabName_CloudDungeon_Key = "Key_Cloud_Dungeon", kPrefabName_FogPurple = "Fog_Purple",
        kPrefabName_FogGold = "Fog_Gold", kPrefabName_Fog_CloudDungeon = "Fog_Cloud_Dungeon", kPrefabName_BlueUseArrow = "BlueUseArrow_Root",
        kPrefabName_GreenArrowDown = "GreenDownArrow_Root", kPrefabName_LootOrb1 = "Loot_Orb_1_Root", kPrefabName_Root = "Root",
        kPrefabName_LifeEssence = "Life_Essence_Root", kPrefabName_CellSide_BrownRock = "CellSide_BrownRock",
        kPrefabName_LanguageSelectionItem = "Prefabs/Vexa/GameUI/UI_ChooseLanguage_Item", kPrefabName_Vexa_PremiumCauldron = "PremiumPack_Large",
        kPrefabName_PurpleStar = "Purple_Star_1", kPrefabName_FogArea = "FloatingTextPro_Fog_Goal",
        kPrefabName_FogArea_CloudDungeon = "FloatingTextPro_CloudDungeon_Fog_Goal", kPrefabName_FogArea_CloudDungeon_BeautyEvent = "Beauty_NewPlay_FogArea",
        kPrefabName_ObjectLabel1 = "FloatingTextPro_ObjectLabel1", kPrefabName_TextInfoNormal_Base = "FloatingTextPro_InfoNormal_",
        kPrefabName_TextEngagementEventCurrency = "FloatingTextPro_EngagementEventCurrency",
        kPrefabName_DragonSleepControl = "Vexa_DragonSleepControl", kPrefabName_DecisionEgg = "JeweledEggDecision", kPrefabName_GameObject_RedTarget = "RedTarget";
    public const string kPrefabName_AlarmBonus_0 = "Alarm_Bonus_0", kPrefabName_AlarmBonus_1 = "Alarm_Bonus_1";

    /// <summary>The small star 0 is the last.</summary>
    public static readonly string[] kPrefabNames_FallenStars = ["Fallen_Star_1", "Fallen_Star_2", "Fallen_Star_3", "Fallen_Star_4", "Fallen_Star_5", "Fallen_Star_0"];
}
