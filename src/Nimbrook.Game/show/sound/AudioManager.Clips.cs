using System.Reflection;

namespace Nimbrook;

// Every effect by its name. The recordings of these names come with the game; what nobody has recorded is silent.
public sealed partial class AudioManager
{
    // Things on the board
    public static Sound?
        SFX_CoinTapped, SFX_HighLevelCoinTapped, SFX_InvalidPlacement, SFX_SelectObject1, SFX_SuperTap, SFX_Unlock, SFX_Tap_Riches,
        SFX_MakeWinMatch, SFX_SpecialMatch1, SFX_SpecialMatch2, SFX_SpecialMatch3, SFX_CaptureFloatingThing, SFX_TapPurpleStar1, SFX_TapPurpleStar2,
        SFX_TapPurpleStar3, SFX_ItemTrashed, SFX_CreateHighLevelMatch;

    // What appears
    public static Sound?
        SFX_MonsterCreated, SFX_GaiaStatueAppear_1, SFX_GaiaStatueAppear_2, SFX_Appear_HeroObject, SFX_Appear_HighLevelObject, SFX_Appear_EggChest,
        SFX_Appear_EggVault, SFX_Appear_RainCloud, SFX_FindSecret, SFX_T2DragonAppear, SFX_CoinAppear1, SFX_CoinAppear2, SFX_CoinAppear3,
        SFX_CoinAppear4, SFX_StoneAppear1, SFX_StoneAppear2, SFX_StoneAppear3, SFX_GemAppear, SFX_JustDiscoveredItem, SFX_DiscoverNewObjectReveal,
        SFX_DiscoverNewDragonReveal, SFX_ObjectGrowsOrMiscAppears, SFX_VezeAppearFirstLevel;

    // Chests, orbs and eggs
    public static Sound?
        SFX_OpenChest_LowLevel, SFX_OpenChest_HighLevel, SFX_OpenLootOrb, SFX_Open_EggChest, SFX_Open_EggVault, SFX_PopHighLevelLootOrb, SFX_EggKnock, SFX_EggCrack,
        SFX_DupeAppears, SFX_DupeGlassCracks_1, SFX_DupeGlassCracks_2, SFX_DupeGlassShatters, BuyingEggBankContents, ConfirmEggDecision,
        DecisionEggOpened, JeweledEggAppears, JeweledEggBounce, JeweledEggCollectedFinal, JeweledEggCollected, OpenedEggBank, SelectedEgg,
        SplitOpenJeweledEggShort;

    // The land
    public static Sound?
        SFX_BurstLifeEssence, SFX_BurstLifeOrb, SFX_ReviveDeadLand, SFX_TileKilled, SFX_FogAreaCompleted, SFX_FogUnitCleared,
        SFX_ActivateNeighborHealer, SFX_ActivateNeighborHealerWoosh, SFX_AllLandHealed, SFX_SpeedUpBuild, SFX_BuildingFinished, SFX_SpawnHeal1,
        SFX_SpawnHeal2, SFX_SpawnHeal3, SFX_SpawnHeal4, SFX_SpawnHeal5, SFX_TempleUpgrade, SFX_CampNodeHeal;

    // Creatures, friend and foe
    public static Sound?
        SFX_BabyTaskCircle, SFX_SummonDragon, SFX_UnSummonDragon, SFX_EnemyChannelMagic_LOOP, SFX_EnemyDarkMagicShoot, SFX_EnemyDarkMagicHit,
        SFX_DragonFireballBurn_LOOP, SFX_MonsterUserDirectedActionDrop, SFX_TargetEnemy, SFX_Tap_DragonGem, SFX_CreepySting, SFX_ScatterBones,
        SFX_WakeDragons, SFX_MonsterEnterHome, SFX_MonsterExitHome, SFX_DestroyDemonGate, SFX_SkorvinTowerHitByEnergyFull,
        SFX_SkorvinTowerHitByEnergy, SFX_SkorvinTowerDestroyed, SFX_SkorvinTowerTappedByPlayer_Overlay1, SFX_ForceDragonsWakeUp,
        SFX_ForceDragonsGoToSleep;

    // Money and shops
    public static Sound?
        SFX_EmblemHitsUI, SFX_SpendLow, SFX_SpendMed, SFX_SpendHigh, SFX_SpendEpic, SFX_RefillEnergy, SFX_LockInFreeRewards, SFX_SellKaching,
        SFX_PremiumPurchased, SFX_BuyFromShop, SFX_ShowNeedChalices, SFX_CollectDailyGems, SFX_GotWatchAdReward;

    // Tasks and points
    public static Sound?
        SFX_QuestComplete, SFX_QuestProgressed, SFX_Points_ActivateBonusPoints, SFX_Points_BonusPointsObjectAppears, SFX_Points_MeterTickUp_Bonus,
        SFX_PointsEarned_Short_1, SFX_PointsEarned_Short_2, SFX_PointsEarned_Medium, SFX_PointsEarned_Long_1, SFX_PointsEarned_Long_2;

    // Victory and defeat
    public static Sound?
        SFX_LevelComplete_1, SFX_LevelComplete_2, SFX_LevelComplete_3, SFX_LevelComplete_4, SFX_LevelComplete_5, SFX_WorldLevelUnlock,
        SFX_WinScreenTickUps, SFX_WinNewFastTime, SFX_WinNewHighScore, SFX_Defeated_CameraRumble, SFX_Defeated_BannerAppears, SFX_StarImpact,
        SFX_GotLevelProgressReward, SFX_GotAllStarsOnWinScreen, SFX_StarAppearsOnWinScreen_Star1, SFX_StarAppearsOnWinScreen_Star2,
        SFX_StarAppearsOnWinScreen_Star3, SFX_StarAppearsOnWinScreen_SupplementImpact, SFX_EmptyStarAppearsOnWinScreen, SFX_SelectSecretLevel,
        SFX_HomeStarCountIncreased, SFX_VictoryChestHitsHUD, SFX_VictoryChest_TapUnlock, SFX_VictoryChest_TapCollect, SFX_VictoryChest_UnlockNow,
        SFX_VictoryChest_TimerHitsZero, SFX_Challenge_OutOfTime, SFX_Challenge_TimeAdded, SFX_Challenge_ExitFail, SFX_Challenge_DoubleReward,
        SFX_ShowChallengeRewards;

    // Celebrations
    public static Sound?
        SFX_Celebrate_CampUnlocked, SFX_Celebrate_FirstDragon_AnimationAudio, SFX_Celebrate_FirstDragon, SFX_Celebrate_FirstDragon_NameComplete,
        SFX_Celebrate_RazuSaved_AnimationAudio, SFX_Celebrate_RazuSaved_PostAnimation, SFX_Celebrate_LevelRewardsUnlocked,
        SFX_Celebrate_QuestsUnlocked, SFX_MajorCelebration_1, SFX_MediumCelebration_1, SFX_MediumCelebration_2, SFX_MediumCelebration_3,
        SFX_MediumCelebration_4, SFX_MediumCelebration_5, SFX_MediumCelebration_6, SFX_MediumCelebration_7, SFX_MediumCelebration_8,
        SFX_ShortCelebration_1, SFX_ShortCelebration_2, SFX_ShortCelebration_3, SFX_ShortCelebration_4, SFX_ShortCelebration_5, SFX_SpecialSting_1,
        SFX_SpecialSting_2;

    // Buttons and panels
    public static Sound?
        SFX_ButtonClick1, SFX_ButtonUnClick1, SFX_OpenTomeTip, SFX_OptionToggleOn, SFX_OptionToggleOff, SFX_OtherSettingTriggered,
        SFX_OpenSpecialMenu;

    // Wheels, puzzles and what helps in them
    public static Sound?
        SFX_TapGenerator, SFX_StartPuzzleLevel, SFX_PuzzleLevelNoMovesLeft, SFX_BuyLives, SFX_TapABoostButton, SFX_BuyBoost, SFX_UseBomb,
        SFX_UseShovel, SFX_UseSwapper, SFX_PuzzleLevelComplete, SFX_MovedUpInLeaderboard, SFX_PressSpinButton, SFX_WheelTick, SFX_WheelStop,
        SFX_WheelPremiumStopped, SFX_WheelGotPremiumWheel, SFX_WheelCollectNormalReward, SFX_WheelCollectPremiumReward, SFX_EventOverCollectReward,
        SFX_MasteryLevelUp;

    // The trader and his ship
    public static Sound?
        SFX_Razu_TapGiveButton, SFX_Razu_ItemHitsShip, SFX_Razu_TapCollectReward, SFX_Razu_QuestConditionComplete;

    // The moon
    public static Sound?
        SFX_Moon_MatchFruit_1, SFX_Moon_MatchFruit_2, SFX_Moon_MatchFruit_3, SFX_Moon_MatchFruit_4, SFX_Moon_MatchObject_1, SFX_Moon_MatchObject_2,
        SFX_Moon_MatchObject_3, SFX_Moon_MatchObject_4, SFX_Moon_GachaHit, SFX_Moon_GachaOpen, SFX_Moon_GaugeUp, SFX_Moon_HarvestFruit,
        SFX_Moon_RewardObtained;

    // Friends
    public static Sound?
        SFX_Friend_Profile_SelectPortrait, SFX_Friend_Profile_Save, SFX_Friend_Profile_ProfanityFound, SFX_Friend_TextEntryCharacter,
        SFX_Friend_SendGift, SFX_Friend_CollectGift, SFX_Friend_TapInvite, SFX_Friend_List_EditOn, SFX_Friend_List_EditOff,
        SFX_Friend_ShowHideFriend, SFX_Friend_ListEditSave, SFX_Friend_SocialDragonProgress, SFX_Friend_SocialDragonGet, SFX_Friend_Search_X,
        SFX_Friend_SearchTriggered, SFX_Friend_AddFriend, SFX_Friend_AcceptFriend, SFX_Friend_MapToggleGroupExpand, SFX_EnoughToHelpFriend,
        SFX_NotEnoughToHelpFriend;

    // Several recordings of one sound
    public static Sound[]
        SFX_Bundle_Match3_Object = [], SFX_Bundle_LifeParticleHit = [], SFX_Bundle_WinQualityStamps = [], SFX_Bundle_EnemyChamberDarkMagic = [],
        SFX_Bundle_EnemyDies = [], SFX_Bundle_DragonFireballChambered = [], SFX_Bundle_DragonFireballShoot = [], SFX_Bundle_DragonFireballHit = [],
        SFX_Bundle_PageFlipSound = [], SFX_Bundle_SpecialMatchMade = [], SFX_Bundle_EnemyLaugh = [], SFX_Bundle_EnemyAppear = [],
        SFX_Bundle_BuildSwoop = [], SFX_Bundle_HarvestSwoop = [], SFX_Bundle_DropFromCarryHitGround = [], SFX_Bundle_SkorvinTowerDamaged = [],
        SFX_Bundle_VezeAppear_Fireworks = [], SFX_Bundle_ModularPointsBanked = [];

    static readonly Dictionary<string, Sound?> clips = [];
    static readonly Dictionary<string, Sound[]> bundles = [];

    /// <summary>Null when nobody has recorded it.</summary>
    public static Sound? GetClipByVariableName(string variableName) => Known(clips, variableName);

    static T? Known<T>(Dictionary<string, T> slots, string name)
    {
        if (!slots.TryGetValue(name, out var found)) GuiManager.ErrorMessage($"There is no effect \"{name}\"");
        return found;
    }

    static void FindRecordings()
    {
        foreach (var slot in typeof(AudioManager).GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            if (slot.FieldType == typeof(Sound)) slot.SetValue(null, clips[slot.Name] = Assets.Get<Sound>(slot.Name));
            else if (slot.FieldType == typeof(Sound[])) slot.SetValue(null, bundles[slot.Name] = RecordingsOf(slot.Name));
    }

    static Sound[] RecordingsOf(string name)
    {
        var found = new List<Sound>();
        while (Assets.Get<Sound>($"{name}_{found.Count + 1}") is { } recording) found.Add(recording);
        return [.. found];
    }
}
