namespace Nimbrook;

/// <summary>What a tap does to objects of one kind.</summary>
public sealed partial class OnTapBehaviorDefinition
{
    LootTableRef? _createOnTapRef;
    LootTableRef? _bonusLootRef, _bonusLoot_2Ref;

    public RangeI CreationCount_Range = new(1, 1);
    public bool UseLootOrb;                             // products go into orbs in place of free cells
    public RangeI BonusLootCount_Range = new(1, 1), BonusLoot_2_CountRange = new(1, 1);
    public float BonusLoot_2_Chance = 1;
    public LootListDefinition? BonusLootList;

    public bool ShrinkOnTap, DieOnTap;                  // smaller with each tap; gone after the last
    public int OnTapGemCost;                            // at home, before it can be tapped
    public string OnTapParticles = "", OnTapAudio = "", Event_CustomTapFunction = "";   // names; empty when there is none

    public bool Has_AutoTap;
    public float AutoTap_Seconds = -1;
    public bool RechargesTaps;
    public int RechargesTapsEveryAmount;                // taps that come back together
    public float RechargeTapEveryNSeconds;

    public LootTable? CreateOnTap => _createOnTapRef?.LootTable;
    public LootTable? BonusLoot => _bonusLootRef?.LootTable;
    public LootTable? BonusLoot_2 => _bonusLoot_2Ref?.LootTable;
    public bool HasOnTapGemCost => OnTapGemCost > 0;

    /// <summary>From now on all things of the kind give something else, also those on the board.</summary>
    public void RewriteCreateOnTap(string prefabOrLootName) => _createOnTapRef = new(prefabOrLootName);

    /// <summary>Null for a row that says nothing of taps.</summary>
    public static OnTapBehaviorDefinition? CreateIfHasBehaviors(ExcelRow row)
    {
        string[] tells = ["On Tap: Create", "On Tap: Die", "On Tap: Particles", "On Tap: Custom Script", "On Tap: Audio"];
        if (!Array.Exists(tells, header => row.Cell(header).HasValue)) return null;

        var tap = new OnTapBehaviorDefinition
        {
            _createOnTapRef = row.Loot("On Tap: Create"),
            UseLootOrb = row.Cell("On Tap: Use Loot Orb").Bool,
            _bonusLootRef = row.Loot("OT: Bonus Loot"),
            _bonusLoot_2Ref = row.Loot("OT: BL2"),
            BonusLootList = LootListDefinition.Definitions.GetValueOrDefault(row.Cell("OT: Bonus List").String),
            DieOnTap = row.Cell("On Tap: Die").Bool,
            ShrinkOnTap = row.Cell("On Tap: Shrink").Bool,
            OnTapGemCost = row.Cell("On Tap: Gem Cost").Int32,
            Event_CustomTapFunction = row.Cell("On Tap: Custom Script").String,
            OnTapParticles = row.Cell("On Tap: Particles").String,
            OnTapAudio = row.Cell("On Tap: Audio").String,
            RechargeTapEveryNSeconds = row.Cell("On Tap: Recharge Every N Seconds").Float,
            RechargesTapsEveryAmount = row.Cell("On Tap: Wonder Num Taps").Int32,
        };
        tap.RechargesTaps = tap.RechargeTapEveryNSeconds > 0;
        tap.CreationCount_Range = row.Cell("On Tap: Creation Count").RangeI ?? tap.CreationCount_Range;
        tap.BonusLootCount_Range = row.Cell("OT: Bonus Loot Count").RangeI ?? tap.BonusLootCount_Range;
        tap.BonusLoot_2_CountRange = row.Cell("OT: BL2 Count").RangeI ?? tap.BonusLoot_2_CountRange;
        if (row.Cell("OT: BL2 Chance") is { HasValue: true } chance) tap.BonusLoot_2_Chance = chance.Float;
        if (row.Cell("Auto Tap After Num Seconds") is { HasValue: true } seconds) (tap.Has_AutoTap, tap.AutoTap_Seconds) = (true, seconds.Float);
        return tap;
    }
}
