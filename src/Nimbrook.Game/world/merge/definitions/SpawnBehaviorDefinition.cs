namespace Nimbrook;

/// <summary>What objects of one kind let grow around them, by themselves.</summary>
public sealed partial class SpawnBehaviorDefinition
{
    LootTableRef _spawnNearby_LootTableRef = null!;

    public RangeF SpawnPulseSecondsRange = new();
    public RangeI SpawnCountPerPulse = new(1, 1);
    public int SpawnRadius;                             // cells
    public int SpawnCycleCharges = -1;                  // pulses; below 0 without end
    public bool SuppressSpawnSwoop, ShowProgressBar;
    public string SFX_SpawnItem = "";

    public LootTable? SpawnNearby_LootTable => _spawnNearby_LootTableRef.LootTable;
    public bool HasInfiniteSpawns => SpawnCycleCharges < 0;
}
