namespace Nimbrook;

/// <summary>Lets things grow around it, again and again, as long as it has charges.</summary>
public sealed class Component_Spawner : Component
{
    DrawnObject m_drawnObject = null!;
    SpawnBehaviorDefinition m_spawnDef = null!;
    float m_timeToNextSpawn, m_initialTimeToNextSpawn;  // seconds
    Component_ProgressMeter? m_progressMeter;
    bool isSpawning;

    protected override void OnStarted()
    {
        m_drawnObject = Node.Get<DrawnObject>()!;
        m_spawnDef = m_drawnObject.Definition!.SpawnDefinition!;
        ResetSpawnTimer();
        if (!m_spawnDef.ShowProgressBar || m_drawnObject.HasProgressMeter) return;

        m_progressMeter = m_drawnObject.AttachProgressBar(Consts.WorldUI_Slider_Emit);
        m_progressMeter.Alive()?.SetRelativeTop(m_drawnObject);     // it may still be growing itself
    }

    void ResetSpawnTimer() => m_timeToNextSpawn = m_initialTimeToNextSpawn = m_spawnDef.SpawnPulseSecondsRange.Random();

    protected override void OnFrame()
    {
        if (isSpawning || Game.GameState != GameStateID.InLevel || Game.IsSimulationPaused() || Game.InAnEventArea_Type2_ScorePuzzle || !m_drawnObject.AvailableForGeneralUse) return;
        if (!m_spawnDef.HasInfiniteSpawns && m_drawnObject.m_spawnChargesLeft < 1)
        {
            IsOn = false;
            return;
        }

        m_timeToNextSpawn -= Time.Delta;
        m_progressMeter.Alive()?.ProgressBarSlider.Alive()?.Value = 1 - m_timeToNextSpawn / m_initialTimeToNextSpawn;
        if (m_timeToNextSpawn <= 0) TrySpawn().Forget();
    }

    /// <summary>A pulse for which there is not room enough costs no charge.</summary>
    async Task TrySpawn()
    {
        isSpawning = true;
        try
        {
            for (int left = m_spawnDef.SpawnCountPerPulse.Random(); left > 0; left--)
            {
                if (m_spawnDef.SpawnNearby_LootTable is not { } table || await table.TryDropWithinRadius(m_drawnObject, m_spawnDef.SpawnRadius, !m_spawnDef.SuppressSpawnSwoop) == null) return;

                AudioPlayer.PlaySound(m_spawnDef.SFX_SpawnItem != "" ? m_spawnDef.SFX_SpawnItem : "SFX_ObjectGrowsOrMiscAppears");
            }
            ObjectAnim.PlaySpawnedSomething(m_drawnObject);
            if (!m_spawnDef.HasInfiniteSpawns) m_drawnObject.m_spawnChargesLeft--;
        }
        finally
        {
            ResetSpawnTimer();
            isSpawning = false;
        }
    }
}
