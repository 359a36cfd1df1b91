namespace Nimbrook;

// What is left of it: taps, harvests, time and strength.
public partial class DrawnObject
{
    public Timer? m_tapRechargeTimer;
    public int m_harvestChargesLeft, m_startingHarvestCharges;
    public Timer? m_deathTimer;
    public int m_spawnChargesLeft;
    public float HP, m_dynamicStrength;

    public float Strength => Definition is { UsesDynamicStrength: true } ? m_dynamicStrength : Definition?.Strength ?? 0;

    /// <summary>Other things can still come out of it.</summary>
    public bool MayGiveMore => HasCustomLoot || m_harvestChargesLeft > 0 || m_spawnChargesLeft > 0 || Definition is { TapBehavior.CreateOnTap: not null } && HasTapsAvailable();

    /// <summary>A new object has all that its kind allows.</summary>
    void FillUp(MatchObjectDefinition def)
    {
        m_tapsLeft = m_startingTaps = def.NumTaps.Random();
        if (def.TapBehavior is { RechargesTaps: true } tap && !RechargesByClock) m_tapRechargeTimer = new(tap.RechargeTapEveryNSeconds);
        if (def.TapBehavior is { Has_AutoTap: true } self) m_autoTapTimer = new(self.AutoTap_Seconds);
        m_harvestChargesLeft = m_startingHarvestCharges = def.HarvestCharges;
        if (def.LifetimeRange is { } lifetime) m_deathTimer = new(lifetime);
        if (def.SpawnDefinition is { } spawn) m_spawnChargesLeft = spawn.SpawnCycleCharges;
        HP = def.StartingHP;
    }
}
