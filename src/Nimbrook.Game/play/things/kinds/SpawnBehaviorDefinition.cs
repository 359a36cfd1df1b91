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

    /// <summary>Null for a row whose objects let nothing grow.</summary>
    public static SpawnBehaviorDefinition? CreateIfSpawns(ExcelRow row)
    {
        if (row.Loot("Loot Spawn Nearby") is not { } loot) return null;

        return new()
        {
            _spawnNearby_LootTableRef = loot,
            SpawnPulseSecondsRange = row.Cell("Loot Spawn Pulse Time Range").RangeF ?? new(),
            SpawnCountPerPulse = row.Cell("Loot Spawn Count Range").RangeI ?? new(1, 1),
            SpawnRadius = row.Cell("Loot Spawn Radius").Int32,
            SpawnCycleCharges = row.Int("Loot Spawn Cycle Charges", -1),
            SuppressSpawnSwoop = row.Cell("Loot Spawn Suppress Swoop").Bool,
            ShowProgressBar = row.Cell("Loot Spawn Show Progress Bar").Bool,
            SFX_SpawnItem = row.Cell("Loot Spawn SFX").String,
        };
    }
}
