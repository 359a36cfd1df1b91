namespace Nimbrook;

// How it is tapped, harvested, broken and how long it lives.
public partial class MatchObjectDefinition
{
    public RangeI NumTaps = new();
    public bool InfiniteTaps;
    public bool ConfirmOnTap;
    public int OnTapGemCost;
    public bool ShowTapArrowBeforeFirstTap, EverTapped;
    public float TimedUnlockSeconds = -1;

    public LootTableRef? _harvestLootRef;
    public float HarvestSeconds, HarvestTimeoutSeconds;
    public int HarvestCharges;                          // 0: without end
    public bool HarvestRequiresDeadLand, ShrinkWithHarvest, PreventHomeAutonomyHarvest;
    public int MaxConcurrentHarvesters = 1;

    public LootTableRef? _breaksIntoRef;
    public RangeI BreakIntoCountRange = new(2, 2);
    public bool Stealable, EnemyBreakable, DragonBreakable;
    public int StartingHP = -1;
    public static int s_maxStartingHPFound = 1;         // of all kinds
    public LootTableRef? _onDefeated_Loot1Ref, _onDefeated_Loot2Ref;
    public RangeI OnDefeated_Loot2CountRange = new(1, 1);

    public RangeF? LifetimeRange;                       // seconds; none lives for ever
    public bool InstaDeathOnDie;                        // without shrinking
    public LootTableRef? _deathLootTableRef, _transformOnLevelWinLootTableRef, _chainBonusLootTableRef;

    public float Strength, FloatRegister2, FloatRegister3;
    public bool UsesDynamicStrength;
    public CurrencyID CurrencyTypeStored;
    public float BuildTime_NonCatalog;
    public float Delay;                                 // seconds of building, or of endless energy
    public string DelayFinishTo = "";                   // what a building site becomes
    public bool TapGivesNothing;                        // it only tells

    // Names of sounds, of an effect and of calls; empty when there is none.
    public string SFX_UniqueAppearByMatching = "", SFX_Destroyed = "", DieVFXPrefabName = "";
    public string Event_CreatedFunction = "", Event_DestroyedFunction = "", Event_AdjacentTileRestored = "";

    public LootTable? HarvestLoot => _harvestLootRef?.LootTable;
    public LootTable? BreaksInto => _breaksIntoRef?.LootTable;
    public LootTable? OnDefeated_Loot1 => _onDefeated_Loot1Ref?.LootTable;
    public LootTable? OnDefeated_Loot2 => _onDefeated_Loot2Ref?.LootTable;
    public LootTable? DeathLootTable => _deathLootTableRef?.LootTable;
    public LootTable? TransformOnLevelWinLootTable => _transformOnLevelWinLootTableRef?.LootTable;
    public LootTable? ChainBonusLootTable => _chainBonusLootTableRef?.LootTable;

    /// <summary>How many things come out of it until it is empty.</summary>
    public RangeI Content => new(TapBehavior!.CreationCount_Range.Min * NumTaps.Min, TapBehavior.CreationCount_Range.Max * NumTaps.Max);

    public bool HasHP => StartingHP > 0;
    public bool HarvestIsExhaustible => HarvestCharges > 0;
    public bool DiesAfterTimeout => LifetimeRange != null;
    public bool IsDecayObject => TransformOnLevelWinLootTable != null;

    void ReadUse(ExcelRow row)
    {
        NumTaps = row.Cell("On Tap: Num Taps").RangeI ?? new();
        InfiniteTaps = NumTaps.Max < 1;
        ConfirmOnTap = row.Cell("Tap Confirm?").Bool;
        OnTapGemCost = row.Cell("On Tap: Gem Cost").Int32;
        ShowTapArrowBeforeFirstTap = row.Cell("Tap Arrow?").Bool;
        if (row.Cell("Unlock Hours") is { HasValue: true } hours) TimedUnlockSeconds = hours.Float * 3600;

        _harvestLootRef = row.Loot("Harvest Loot");
        HarvestSeconds = row.Cell("Harvest Seconds").Float;
        HarvestTimeoutSeconds = row.Cell("Harvest Timeout Seconds").Float;
        HarvestCharges = row.Cell("Harvest Charges").Int32;
        HarvestRequiresDeadLand = row.Cell("Harvest Requires Dead Land").Bool;
        ShrinkWithHarvest = row.Cell("On Harvest: Shrink").Bool;
        PreventHomeAutonomyHarvest = row.Cell("Stop Home Harvest?").Bool;
        MaxConcurrentHarvesters = row.Int("Max Concurrent Harvesters", 1);

        _breaksIntoRef = row.Loot("Break: Breaks Into");
        BreakIntoCountRange = row.Cell("Break: Count Range").RangeI ?? BreakIntoCountRange;
        Stealable = row.Cell("Can Steal").Bool;
        EnemyBreakable = row.Cell("Enemy Breakable").Bool;
        DragonBreakable = row.Cell("Dragon Breakable").Bool;
        StartingHP = row.Int("HP", -1);
        s_maxStartingHPFound = Math.Max(s_maxStartingHPFound, StartingHP);
        _onDefeated_Loot1Ref = row.Loot("Defeated: Loot 1");
        _onDefeated_Loot2Ref = row.Loot("Defeated: Loot 2");
        OnDefeated_Loot2CountRange = row.Cell("Defeated: Loot 2 Drop Count Range").RangeI ?? OnDefeated_Loot2CountRange;

        LifetimeRange = row.Cell("Lifetime Range").RangeF;
        InstaDeathOnDie = row.Cell("Insta-Death on Die").Bool;
        _deathLootTableRef = row.Loot("Lifetime / Tap / Harvest: On Die");
        _transformOnLevelWinLootTableRef = row.Loot("Level End Loot Swap");
        _chainBonusLootTableRef = row.Loot("Chain Bonus Loot Drop");

        Strength = row.Cell("Strength").Float;
        FloatRegister2 = row.Cell("Float Register 2").Float;
        FloatRegister3 = row.Cell("Float Register 3").Float;
        UsesDynamicStrength = row.Cell("Uses Dynamic Strength").Bool;
        if (row.Cell("Stores Currency Enum") is { HasValue: true } currency) CurrencyTypeStored = currency.Enum<CurrencyID>();
        BuildTime_NonCatalog = row.Cell("Non Catalog Build Seconds").Float;
        Delay = row.Cell("Delay").Float;
        DelayFinishTo = row.Cell("Delay_FinishTo").String;

        SFX_UniqueAppearByMatching = row.Cell("SFX Unique Appear").String;
        SFX_Destroyed = row.Cell("Destroyed SFX").String;
        DieVFXPrefabName = row.Cell("Destroyed VFX").String;
        Event_CreatedFunction = row.Cell("On Created: Custom Function").String;
        Event_DestroyedFunction = row.Cell("On Destroyed: Custom Function").String;
        Event_AdjacentTileRestored = row.Cell("Adjacent Tile Restored Callback").String;
    }
}
