/*
 * Sends loot across a place in waves, driven by two timers of which only one runs at a time.
 * During a wave Update waits for the spawn timer and lets SpawnAWindLootItem bring one thing; the
 * last one turns on the wave delay, and when the wave timer is done BeginWave rolls a new count.
 * InitForNewLevel starts the first wave. LevelData makes a WindLoot only for rows that name a loot
 * table.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>Bubbles that the wind carries over a place, a few at a time. They belong to whoever catches them.</summary>
public sealed partial class WindLoot
{
    const float UsualSpeed = 0.8f;                          // units a second
    const int LastStepOfGuide = 4;                          // until then nothing distracts

    static readonly RangeF s_campAllAsleepWaveTimerRange = new(6, 120), defaultDelay = new(120, 300);
    static readonly RangeI defaultCount = new(2, 6);

    readonly RangeF? m_speed_Range;
    readonly RangeF m_secondDelayBetweenSpawns_Range, m_secondDelayBetweenWaves_Range;
    readonly RangeI m_countPerWave_Range;
    readonly Timer m_spawnTimer, m_waveTimer;

    /// <summary>
    /// The table name from the row, kept so that UpdateNewLoot can return to it.
    /// </summary>
    readonly string usual;
    LootTable m_loot;
    int m_spawnsLeftThisWave;
    bool m_inWaveDelay, isShowWindBefore;

    /// <summary>At home the operator sets the pace.</summary>
    public WindLoot(ExcelRow row, bool remoteOverwrite)
    {
        m_loot = LootTable.GetLoot_CreateIfNecessary(usual = row["Wind Loot"].String);
        if (row.HasColumnAndHasValue("Wind Loot Speed Range")) m_speed_Range = row["Wind Loot Speed Range"].RangeF;
        m_secondDelayBetweenSpawns_Range = row["Wind Loot Spawn Delay Range Seconds"].RangeF ?? new(2, 5);
        // With remoteOverwrite the row is not consulted, even when the remote pair is missing.
        // "60,90" gives 60 to 90 seconds; "90,60" is refused by Remote, so the pattern fails on
        // null and defaultDelay applies.
        m_secondDelayBetweenWaves_Range = remoteOverwrite ? Remote("time") is var (least, most) ? new(least, most) : defaultDelay : row["Wind Loot Wave Delay Range Seconds"].RangeF ?? defaultDelay;
        m_countPerWave_Range = remoteOverwrite ? Remote("seed_num") is var (fewest, largest) ? new(fewest, largest) : defaultCount : row["Wind Loot Count per Wave Range"].RangeI ?? defaultCount;
        (m_spawnTimer, m_waveTimer) = (new(m_secondDelayBetweenSpawns_Range), new(m_secondDelayBetweenWaves_Range));
    }

    /// <summary>Null for what is no pair of numbers.</summary>
    static (int Least, int Most)? Remote(string name) =>
        (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.seed_show, ForceRequst: false, out _)?[name]?.ToString() ?? "").Split(',') is [var least, var most]
        && int.TryParse(least, CultureInfo.InvariantCulture, out int from) && int.TryParse(most, CultureInfo.InvariantCulture, out int to) && from <= to ? (from, to) : null;

    public LootTable Loot => m_loot;
    public float GetSpeed() => m_speed_Range?.Random() ?? UsualSpeed;
    /// <summary>Null: what it usually carries here.</summary>
    public void UpdateNewLoot(string? s) => m_loot = LootTable.GetLoot_CreateIfNecessary(s ?? usual);

    /// <summary>
    /// Must run before the first Update, for until then no count has been rolled for the wave.
    /// </summary>
    public void InitForNewLevel()
    {
        BeginWave();
        m_spawnTimer.Reset();
        m_waveTimer.Reset();
    }

    void BeginWave()
    {
        isShowWindBefore = m_inWaveDelay = false;
        m_spawnsLeftThisWave = m_countPerWave_Range.Random();
    }

    public void Update()
    {
        // The fog test applies only in a home area. While any of these holds, neither timer
        // advances, so the time left is kept.
        if (Game.IsSimulationPaused() || GuidePlayManager.Instance.Alive() is { GuideStep: <= LastStepOfGuide } || Game.InAHomeArea && !GameUtil.CheckIfFogUnlock(FogGroupID.C)) return;

        if (m_inWaveDelay)
        {
            if (m_waveTimer.IsUpdateDone(Time.Delta)) BeginWave();
        }
        else if (m_spawnTimer.IsUpdateDone(Time.Delta)) SpawnAWindLootItem().Forget();
    }

    /// <summary>With the last thing of each wave.</summary>
    partial void BringMore();

    /// <summary>
    /// The counters and timers are settled before the loot is awaited, so a slow load does not hold
    /// up the wave. A drop that yields nothing still uses up its turn.
    /// </summary>
    async Task SpawnAWindLootItem()
    {
        bool areStars = FallingStar.FallHere;
        // The wind is shown once a wave, with its first thing, and not where stars fall.
        if (!isShowWindBefore && !areStars) Globals.CreateFromPrefabAt("Effects/Wind", CameraManager.ScreenCenterWorldCoords with { Z = 0 }).Forget();
        isShowWindBefore = true;
        // Tested before the countdown, so 1 means that this is the last. A wave of 3 goes to 2 and
        // 1 with a new spawn delay each time, then to 0, which starts the wave delay.
        if (m_spawnsLeftThisWave == 1) BringMore();
        if (--m_spawnsLeftThisWave > 0) m_spawnTimer.Reset();
        else
        {
            m_inWaveDelay = true;
            m_waveTimer.Reset();
            // Comes after Reset so that this range replaces the usual delay.
            if (Game.InAHomeArea && Monster.AllMonstersAlseep) m_waveTimer.Set(s_campAllAsleepWaveTimerRange);
        }
        if (m_loot.DropPrefab() is not { } thing || await LootOrb.Create(thing) is not { } bubble) return;

        if (areStars) FallingStar.Follow(bubble, GetSpeed());
        else bubble.Node.Add<Component_WindCarried>().Init(GetSpeed());
        bubble.Initialize();
    }

    /// <summary>Nobody works at home: the next ones come sooner.</summary>
    public void AllCampMonstersAsleep()
    {
        // Can only shorten the wait: with 90 seconds left a roll of 40 is taken and one of 100 is
        // not. During a wave nothing changes.
        float soon = s_campAllAsleepWaveTimerRange.Random();
        if (m_inWaveDelay && soon < m_waveTimer.TimeLeft) m_waveTimer.Set(soon);
    }
}

public sealed partial class LevelData
{
    public WindLoot? WindLootData { get; private set; }

    void ReadWind(ExcelRow row)
    {
        // Without this column the property stays null. A home area takes its pace from the remote
        // settings.
        if (row.HasColumnAndHasValue("Wind Loot")) WindLootData = new(row, IsAHomeArea);
    }
}
