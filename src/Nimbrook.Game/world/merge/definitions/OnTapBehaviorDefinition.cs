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
}
