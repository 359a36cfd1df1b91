namespace Nimbrook;

// Waves that come again and again, each larger than the one before.
public sealed partial class EnemyDirector
{
    const float k_intervalVariationDuringOnslaughtWave = 3;   // seconds from the shortest to the longest
    const int FewestInLast = 2, MostInLast = 12;
    const int MostAtOnce = 12;                          // waves grow without end, and whoever stays long could not do anything against more

    Timer? m_onslaughtTimer, m_onslaughtRapidSpawnTimer;
    RangeF? m_onslaughtTimeRange;                       // seconds between waves

    void SetUpOnslaughts(float secondsOfGoodTime)
    {
        var pause = Scenario!.Onslaught_BetweenWaveTimeRange;
        m_onslaughtTimeRange = new(pause.Min * secondsOfGoodTime, pause.Max * secondsOfGoodTime);
        m_onslaughtTimer = new(m_onslaughtTimeRange);
        m_onslaughtRapidSpawnTimer = new(0);
        SetUpNextWave();
    }

    void UpdateOnslaughts()
    {
        m_onslaughtTimer!.Update(Time.Delta);
        if (saved.m_onslaughtState == OnslaughtStateID.BetweenWaves && !m_onslaughtTimer.Going) saved.m_onslaughtState = OnslaughtStateID.Wave;
        else if (saved.m_onslaughtState == OnslaughtStateID.Wave && m_onslaughtRapidSpawnTimer!.IsUpdateDone(Time.Delta))
        {
            if (saved.m_numToSpawnThisOnslaught > 0 && Enemy.GetNumLivingEnemies() + OnTheirWay < MostAtOnce) TrySpawnAnEnemy();
            saved.m_numSpawned_thisOnslaught++;
            m_onslaughtRapidSpawnTimer.Reset();
            if (saved.m_numSpawned_thisOnslaught >= saved.m_numToSpawnThisOnslaught) SetUpNextWave();
        }
    }

    void SetUpNextWave()
    {
        saved.m_numSpawned_thisOnslaught = 0;
        saved.m_onslaughtWave++;
        saved.m_onslaughtState = OnslaughtStateID.BetweenWaves;
        m_onslaughtTimer!.Reset();
        saved.m_numToSpawnThisOnslaught = SizeOfWave(saved.m_onslaughtWave, Scenario!.Onslaught_NumEnemiesRange.Random(), Scenario.Onslaught_WaveEnemyAdditiveMutliplier);

        float seconds = Scenario.Onslaught_WaveDurationTimeRange.Random() / Math.Max(1, saved.m_numToSpawnThisOnslaught), deviation = k_intervalVariationDuringOnslaughtWave / 2;
        m_onslaughtRapidSpawnTimer!.Set(Globals.Random(Math.Max(0, seconds - deviation), seconds + deviation));
    }

    static int OnTheirWay => DrawnObject.DrawnObjectLists.Where(static kind => kind.Key.PrefabName.StartsWith(k_NexusBaseName)).Sum(static kind => kind.Value.Count(static gap => gap.Node.Get<EnemySpawnNexus>() is { IsOpen: true }));

    internal static int SizeOfWave(int wave, int first, float growth) => first + (int)(growth * (wave - 1) * first);

    /// <summary>The land is lost: they come from everywhere, the more the larger it is.</summary>
    public void SummonLastOnslaught()
    {
        int room = Board.Instance.OutterRingCells.Count - Enemy.GetNumLivingEnemies();
        for (int left = room < 2 * FewestInLast ? FewestInLast : Math.Min(room / 2, MostInLast); left > 0; left--) ForceAnEnemy();
        BrevinTween.ShakeCamera_Defeated();
        AudioPlayer.PlaySound("SFX_Defeated_CameraRumble");
    }
}
