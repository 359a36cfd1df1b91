namespace Nimbrook;

/// <summary>How many enemies come into a level, and when: a row of the sheet "Enemy_Scenarios".</summary>
public sealed class EnemyScenarioDefinition
{
    public static readonly UberDictionary<string, EnemyScenarioDefinition> Scenarios = new("Enemy Scenarios", nameof(EnemyScenarioDefinition));

    public string ID;
    public int TotalEnemiesAllowed;                     // besides those of onslaughts
    public float MaxConcurrentEnemies;
    public RangeI EnemyLevelsRange, SpawnAtOnceRange;
    public RangeF SpawnTimerRange;                      // in parts of the time in which the level is won well

    public bool HasOnslaughts;                          // waves that grow, again and again
    public RangeF Onslaught_BetweenWaveTimeRange = new();   // in such parts, too
    public RangeF Onslaught_WaveDurationTimeRange = new();  // seconds
    public RangeI Onslaught_NumEnemiesRange = new(0, 0);
    public float Onslaught_WaveEnemyAdditiveMutliplier; // how much a wave is larger than the one before, in parts of the first

    public EnemyScenarioDefinition(ExcelRow row)
    {
        ID = row["Scenario ID"].String;
        TotalEnemiesAllowed = row.Cell("Total Enemies").Int32;
        MaxConcurrentEnemies = row.Cell("Max Concurrent Enemies").Float;
        EnemyLevelsRange = row.Cell("Enemy Level Range").RangeI ?? new(1, 1);
        SpawnTimerRange = row.Cell("Spawn Timer Range").RangeF ?? new();
        SpawnAtOnceRange = row.Cell("Spawn At Once Range").RangeI ?? new(0, 0);
        if (row.Cell("Onslaught: Every Time Range") is not { HasValue: true, RangeF: { } pause }) return;

        HasOnslaughts = true;
        Onslaught_BetweenWaveTimeRange = pause;
        Onslaught_WaveDurationTimeRange = row.Cell("Onslaught: Lasts For Seconds").RangeF ?? new();
        Onslaught_NumEnemiesRange = row.Cell("Onslaught: Num Enemies Range").RangeI ?? new(0, 0);
        Onslaught_WaveEnemyAdditiveMutliplier = row.Cell("Onslaught: Enemy Count Additional Multiplier Per Wave").Float;
    }

    public static void LoadEnemyScenarioDefs()
    {
        foreach (var row in new ExcelTextDatabase().InitByResources("Enemy_Scenarios").Rows)
            if (row.Cell("Scenario ID") is { HasValue: true } id) Scenarios.Add(id.String, new(row));
    }
}
