namespace Nimbrook;

public static partial class PrefabDB
{
    public static readonly UberDictionary<CurrencyID, string> s_currencyHitUIParticles = new("s_currencyHitUIParticles", "PrefabDB")
    {
        { CurrencyID.Emblems, "ParticleRoot_EmblemHitUI" },
        { CurrencyID.Stone, "ParticleRoot_StoneHitUI" },
        { CurrencyID.Premium, "ParticleRoot_PremiumHitUI" },
        { CurrencyID.Energy, "ParticleRoot_EnergyHitUI" },
        { CurrencyID.IslandEnergy, "ParticleRoot_IslandEnergyHitUI" },
        { CurrencyID.IslandPower, "ParticleRoot_IslandPowerHitUI" },
    };
}
