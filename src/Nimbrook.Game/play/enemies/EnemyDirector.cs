namespace Nimbrook;

/// <summary>Decides when enemies come out of the caves of a level. The fewer of the caves are left, the fewer come.</summary>
public sealed partial class EnemyDirector : Component
{
    const string k_NexusBaseName = "Nexus_Skorvin";
    const float SecondsBetweenSpawns = 0.3f;            // within a burst
    const int FramesUntilSetUp = 6;                     // after the level has loaded

    /// <summary>Null at home, and in levels without enemies.</summary>
    public static EnemyDirector? Instance;

    public EnemyScenarioDefinition? Scenario;           // none before it is set up

    SaveData_EnemyDirector saved = new();               // all but the timers
    readonly Timer m_rapidSpawnTimer = new(SecondsBetweenSpawns);
    Timer? m_spawnTimer;                                // until the next burst
    int m_firstFrameCount;

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    protected override void OnFrame()
    {
        if (DrawnObject.CurrentLevel is not { LoadComplete: true } level) return;
        if (Scenario == null)
        {
            if (++m_firstFrameCount == FramesUntilSetUp) SetUp(level.Data!);
            return;
        }
        if (level.m_state == LevelStateID.Complete || DEBUG.EnemiesOff || Game.IsSimulationPaused()) return;

        UpdateNormalSpawns();
        if (Scenario.HasOnslaughts) UpdateOnslaughts();
    }

    void SetUp(LevelData level)
    {
        Scenario = level.EnemyScenario;
        if (Scenario == null) Destroy();
        else if (m_spawnTimer == null)                  // else it goes on where the save ends
        {
            float good = level.TimeTarget_Good;
            if (Scenario.HasOnslaughts) SetUpOnslaughts(good);
            saved.m_normalSpawnIntervalSeconds = SecondsBetweenBursts(Scenario, good);
            m_spawnTimer = new(saved.m_normalSpawnIntervalSeconds);
            if (saved.m_normalSpawnIntervalSeconds <= 0) saved.m_spawnState = EnemyDirectorSpawnStateID.FinishedNormalSpawns;
        }
    }

    /// <summary>0 when none come.</summary>
    internal static float SecondsBetweenBursts(EnemyScenarioDefinition scenario, float secondsOfGoodTime)
    {
        float burst = (scenario.SpawnAtOnceRange.Min + scenario.SpawnAtOnceRange.Max) / 2f;
        return scenario.TotalEnemiesAllowed <= 0 || burst <= 0 ? 0 : secondsOfGoodTime * scenario.SpawnTimerRange.Span / (scenario.TotalEnemiesAllowed / burst);
    }

    void UpdateNormalSpawns()
    {
        m_spawnTimer!.Update(Time.Delta);
        if (m_spawnTimer.Going || saved.m_spawnState == EnemyDirectorSpawnStateID.FinishedNormalSpawns) return;

        if (saved.m_spawnState == EnemyDirectorSpawnStateID.LeadInToSpawnZone)
        {
            SetUpNextBurst();
            saved.m_spawnState = EnemyDirectorSpawnStateID.InSpawnZone;
            return;
        }
        if (!m_rapidSpawnTimer.IsUpdateDone(Time.Delta)) return;

        if (Enemy.GetNumLivingEnemies() > Scenario!.MaxConcurrentEnemies) SetUpNextBurst();
        if (TrySpawnAnEnemy()) saved.m_totalSpawned_Normal++;
        saved.m_numSpawnedThisInterval++;
        m_rapidSpawnTimer.Reset();
        if (saved.m_totalSpawned_Normal >= Scenario.TotalEnemiesAllowed) saved.m_spawnState = EnemyDirectorSpawnStateID.FinishedNormalSpawns;
        else if (saved.m_numSpawnedThisInterval >= saved.m_numToSpawnThisInterval) SetUpNextBurst();
    }

    void SetUpNextBurst()
    {
        m_spawnTimer!.Reset();
        saved.m_numSpawnedThisInterval = 0;
        saved.m_numToSpawnThisInterval = Math.Min(Scenario!.SpawnAtOnceRange.Random(), Scenario.TotalEnemiesAllowed - saved.m_totalSpawned_Normal);
    }

    /// <summary>More often fails the more caves are gone.</summary>
    public bool TrySpawnAnEnemy()
    {
        if (!Globals.Chance(SpawnChance())) return false;

        SpawnAnEnemy();
        return true;
    }

    float SpawnChance()
    {
        int left = 0;
        foreach (var cave in Caves) left += cave.Definition!.ItemLevel;
        if (left == 0) return -1;                       // never, whatever is drawn
        if (saved.m_initialSpawnPointItemLevelTotal == 0) saved.m_initialSpawnPointItemLevelTotal = left;   // they may have been in the mist
        return (float)left / saved.m_initialSpawnPointItemLevelTotal;
    }

    static List<DrawnObject> Caves => DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.SkorvinSpawner) ?? noCaves;
    static readonly List<DrawnObject> noCaves = [];

    /// <summary>One at once, for a last onslaught. Without a cave it comes from the edge of the land.</summary>
    public void ForceAnEnemy()
    {
        if (Scenario != null) SpawnAnEnemy();
    }

    void SpawnAnEnemy()
    {
        var board = Board.Instance;
        var place = Globals.RandomElement(Caves) is { } cave ? cave.Position2D
            : Globals.RandomElement(board.OutterRingDeadCells.Count > 0 ? board.OutterRingDeadCells : board.OutterRingCells).Alive()?.Center;
        if (place is not { } there || DrawnObject.Make($"{k_NexusBaseName}{Scenario!.EnemyLevelsRange.Random()}_Root") is not { } nexus) return;

        nexus.SetRootPosition(there);
        nexus.Initialize();
    }
}
