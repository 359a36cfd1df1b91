/*
 * Holds the numbers and switches that one kind of object has for taps, harvest, breaking, defeat
 * and lifetime. Loot is stored as references, and the properties further down resolve them at each
 * read. Other properties turn special values, such as 0 charges or no lifetime range, into plain
 * yes or no answers.
 */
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
    /// <summary>
    /// HasHP asks for more than 0, so both this default and 0 mean that it has no hit points.
    /// </summary>
    public int StartingHP = -1;
    public LootTableRef? _onDefeated_Loot1Ref, _onDefeated_Loot2Ref;
    public RangeI OnDefeated_Loot2CountRange = new(1, 1);

    public RangeF? LifetimeRange;                       // seconds; none lives for ever
    public bool InstaDeathOnDie;                        // without shrinking
    public LootTableRef? _deathLootTableRef, _transformOnLevelWinLootTableRef, _chainBonusLootTableRef;

    public float Strength, FloatRegister2, FloatRegister3;
    public bool UsesDynamicStrength;
    public CurrencyID CurrencyTypeStored;
    public float BuildTime_NonCatalog;

    // Names of sounds, of an effect and of calls; empty when there is none.
    public string SFX_UniqueAppearByMatching = "", SFX_Destroyed = "", DieVFXPrefabName = "";
    public string Event_CreatedFunction = "", Event_DestroyedFunction = "", Event_AdjacentTileRestored = "";

    /// <summary>
    /// Null when no reference is set, as with the other tables below, so callers have to check.
    /// </summary>
    public LootTable? HarvestLoot => _harvestLootRef?.LootTable;
    public LootTable? BreaksInto => _breaksIntoRef?.LootTable;
    public LootTable? OnDefeated_Loot1 => _onDefeated_Loot1Ref?.LootTable;
    public LootTable? OnDefeated_Loot2 => _onDefeated_Loot2Ref?.LootTable;
    public LootTable? DeathLootTable => _deathLootTableRef?.LootTable;
    public LootTable? TransformOnLevelWinLootTable => _transformOnLevelWinLootTableRef?.LootTable;
    public LootTable? ChainBonusLootTable => _chainBonusLootTableRef?.LootTable;

    public bool HasHP => StartingHP > 0;
    /// <summary>
    /// 3 charges can run out; 0 means harvest without end and gives false.
    /// </summary>
    public bool HarvestIsExhaustible => HarvestCharges > 0;
    /// <summary>
    /// The presence of a range decides, not its numbers.
    /// </summary>
    public bool DiesAfterTimeout => LifetimeRange != null;
    /// <summary>
    /// Asks for the resolved table, so a reference that resolves to null does not count.
    /// </summary>
    public bool IsDecayObject => TransformOnLevelWinLootTable != null;
}
