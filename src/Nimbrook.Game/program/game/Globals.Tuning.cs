namespace Nimbrook;

// How the game is tuned: the sheet "Globals". Each value lies where it is used.
public sealed partial class Globals
{
    const string k_DataResourceFileName = "Globals";
    const int MostBoosters = 99, IslandEnergyWithoutRow = 100, SecondsPerMinute = 60;

    public const string k_LEVEL_EGG = "LEVEL_EGG";              // stands for one of the level's own eggs
    public const string k_DEFAULT_EGG = "Dragon_Crimson_0";
    public const float k_chanceOfTier2HomeEggProxyChest = 0.2f;

    /// <summary>From this power of a creature on, locked chests are of the second tier.</summary>
    public static float k_minDragonPowerMultiplierToDropT2ProxyChest => NimbrookAppConfig.LOCKED_CHEST_TIER_CONST * NimbrookAppConfig.LOCKED_CHEST_APPEARANCE_MULTIPLIER;

    /// <summary>How much of each currency fits without any storage built.</summary>
    public static readonly UberDictionary<CurrencyID, int> CurrencyBaseStorageAmounts = new("CurrencyBaseStorageAmounts", "Globals");

    public static bool DropBonusPoints_InHomeLevels, DropBonusPoints_InAwayLevels;
    public static int DropBonusPoints_MinStars;
    public static float k_rareEggChance, k_pickAndChoose_EliteNestChance, k_pickAndChoose_ExaltedNestChance,
        k_pickAndChoose_BasicEggIsFreeChance_VictoryChest, k_pickAndChoose_ChanceOfBasicEggIfNotFree;

    static bool isLoaded;

    /// <summary>Reads the sheet once, however often it is called.</summary>
    public static void Init()
    {
        if (!isLoaded) LoadGlobalVariables();
        isLoaded = true;
    }

    static void LoadGlobalVariables()
    {
        var variables = new ExcelTextDatabase().InitByResources(k_DataResourceFileName).Whole().GetTwoColumnDictionary("Variable", "Value");

        Storage(CurrencyID.Emblems, "Base Coin Storage");
        Storage(CurrencyID.Stone, "Base Stone Storage");
        Storage(CurrencyID.Premium, "Base Premium Storage");
        Storage(CurrencyID.Energy, "Base Energy Storage");
        Storage(CurrencyID.Life, "Base Life Storage");
        foreach (var booster in new[] { CurrencyID.Booster_Shovel, CurrencyID.Booster_Bomb, CurrencyID.Booster_Swapper }) CurrencyBaseStorageAmounts[booster] = MostBoosters;
        Storage(CurrencyID.IslandPower, "Base Premium Storage");
        CurrencyBaseStorageAmounts[CurrencyID.IslandEnergy] = IslandEnergyWithoutRow;
        if (variables.ContainsKey("Base IslandPower Storage")) Storage(CurrencyID.IslandEnergy, "Base IslandPower Storage");

        Int("Max Concurrent Monsters Harvesting", ref Monster.s_baseNumConcurrentHarvesters);
        Float("Dead Tile Revival Points Multiplier On Level Win", ref Level.s_winDeadTileRestorePointsMult);
        Float("Dead Tile Revival Points Multiplier On Pull Object Off", ref Cell.k_pointMultiplierForHealingDeadTileByPullingObjectFromIt);
        Int("Tiles Left At Which To Add Level Dying VFX", ref Board.k_tilesLeftAtWhichToAddLevelDyingVFX);

        Int("Premium Cost per Energy", ref Currencies.k_energyCostInPremium);
        Int("Energy Every N Minutes", ref Currencies.k_energyEveryNSeconds, SecondsPerMinute);
        Int("Island Energy Every N Minutes", ref Currencies.k_islandEnergyEveryNSeconds, SecondsPerMinute);

        DropBonusPoints_InHomeLevels = Find("DropBonusPoints_InHomeLevels")?.Bool ?? DropBonusPoints_InHomeLevels;
        DropBonusPoints_InAwayLevels = Find("DropBonusPoints_InAwayLevels")?.Bool ?? DropBonusPoints_InAwayLevels;
        Int("DropBonusPoints_MinStars", ref DropBonusPoints_MinStars);

        Float("Rare Egg Chance in Level Rewards", ref k_rareEggChance);
        Float("Pick and Choose Rewards: Elite Nest Chance", ref k_pickAndChoose_EliteNestChance);
        Float("Pick and Choose Rewards: Exalted Nest Chance", ref k_pickAndChoose_ExaltedNestChance);
        Float("Pick and Choose Rewards: Basic Egg Free Chance - Victory Chests", ref k_pickAndChoose_BasicEggIsFreeChance_VictoryChest);
        Float("Pick and Choose Rewards: Chance of Basic Egg if Not Free", ref k_pickAndChoose_ChanceOfBasicEggIfNotFree);

        LevelData.k_levelProgressReward2 = Find("Level_Progress_Reward_2")?.String ?? LevelData.k_levelProgressReward2;
        LevelData.k_levelProgressReward3 = Find("Level_Progress_Reward_3")?.String ?? LevelData.k_levelProgressReward3;
        Int("Level_WinsToReward1", ref LevelData.k_baseWinsToReward1);
        Int("Level_WinsToReward2", ref LevelData.k_baseWinsToReward2);
        Int("Level_WinsToReward3", ref LevelData.k_baseWinsToReward3);
        Int("Level_WinsToReward_Inc", ref LevelData.k_winRequirementIncrement);
        LevelData.k_countRangePerNormalFreeItem = Find("BringHome_CountRangePerNormalFreeItem")?.RangeI ?? LevelData.k_countRangePerNormalFreeItem;
        Float("BringHome_ChanceOfFreeNestChest", ref LevelData.k_chanceOfFreeEggChest);
        Float("BringHome_ChanceOfFreeVaultInsteadOfChest", ref LevelData.k_chanceOfFreeEggVaultInsteadOfChest);

        Int("Life Every N Minutes", ref Currencies.k_lifeEveryNSeconds, SecondsPerMinute);
        Int("Booster_Initial_Value_Shovel", ref Currencies.k_Booster_Initial_Value_Shovel);
        Int("Booster_Initial_Value_Bomb", ref Currencies.k_Booster_Initial_Value_Bomb);
        Int("Booster_Initial_Value_Swapper", ref Currencies.k_Booster_Initial_Value_Swapper);
        Int("Premium Cost per Shovel", ref Currencies.k_PremiumCostShovel);
        Int("Premium Cost per Bomb", ref Currencies.k_PremiumCostBomb);
        Int("Premium Cost per Swapper", ref Currencies.k_PremiumCostSwapper);
        Int("Premium Cost per Many Shovel", ref Currencies.k_PremiumCostBundleShovel);
        Int("Premium Cost per Many Bomb", ref Currencies.k_PremiumCostBundleBomb);
        Int("Premium Cost per Many Swapper", ref Currencies.k_PremiumCostBundleSwapper);
        Int("Shovel Bundle Size", ref Currencies.k_ShovelBundleSize);
        Int("Bomb Bundle Size", ref Currencies.k_BombBundleSize);
        Int("Swapper Bundle Size", ref Currencies.k_SwapperBundleSize);

        void Storage(CurrencyID currency, string variable) => CurrencyBaseStorageAmounts[currency] = Find(variable)?.Int32 ?? 0;
        void Int(string variable, ref int value, int factor = 1) => value = Find(variable)?.Int32 * factor ?? value;
        void Float(string variable, ref float value) => value = Find(variable)?.Float ?? value;

        // a missing one keeps what it had
        ExcelCell? Find(string variable)
        {
            if (variables.TryGetValue(variable, out var cell)) return cell;

            Log.Error($"The sheet {k_DataResourceFileName} has no \"{variable}\".");
            return null;
        }
    }
}
