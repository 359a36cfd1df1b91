/*
 * Gives the particle templates constants of their own, in the same class as the other template
 * names. Nothing here loads or plays them; a caller hands the text to a lookup, and only there
 * does a wrong name show.
 */
namespace Nimbrook;

// Names of the particle templates that the game itself uses.
public static partial class PrefabDB
{
    /// <summary>
    /// Each text begins with ParticleRoot_, written out in full because nothing here adds it. The
    /// rest often follows the constant's name, but not always: NeighborHealBurst stands for
    /// NeighborHealPulse, and KeyholdPendingUnlock for KeyholePendingMatch. So don't build a text
    /// from the constant's name. As constants, the texts are copied into the code that uses them,
    /// so another assembly sees a change only after it is built again.
    /// </summary>
    public const string kPrefabName_Particles_HitByLifeParticle = "ParticleRoot_LifeParticleHit", kPrefabName_Particles_TileRestored = "ParticleRoot_TileRestored",
        kPrefabName_Particles_MatchLow = "ParticleRoot_MatchLow", kPrefabName_Particles_GoalCompleteUI = "ParticleRoot_GoalCompleteUI",
        kPrefabName_Particles_GoalProgressUI = "ParticleRoot_GoalProgressUI", kPrefabName_Particles_HarvestActivity = "ParticleRoot_HarvestActivity",
        kPrefabName_ParticlesUnSummon = "ParticleRoot_UnSummon", kPrefabName_ParticlesTileDeadeningInProgress = "ParticleRoot_TileDeadeningInProgress",
        kPrefabName_ParticlesTileDeadened = "ParticleRoot_TileDeadened", kPrefabName_ParticlesLevelDying = "ParticleRoot_LevelIsDying",
        kPrefabName_Particles_HitEnemyWithLifeParticle = "ParticleRoot_LifeParticleHitEnemy", kPrefabName_Particles_FogCleared = "ParticleRoot_FogCleared",
        kPrefabName_Particles_FogCleared_CloudDungeon = "ParticleRoot_FogCleared_CloudDungeon",
        kPrefabName_Particles_PremiumFogCleared = "ParticleRoot_PremiumFogCleared", kPrefabName_Particles_SpeedUp = "ParticleRoot_SpeedUp",
        kPrefabName_Particles_SellOrTrash = "ParticleRoot_SellOrTrash", kPrefabName_Particles_EarthImpact = "ParticleRoot_EarthImpact",
        kPrefabName_Particles_Zzz = "ParticleRoot_Zzz", kPrefabName_Particles_ChimneySmoke = "ParticleRoot_ChimneySmoke",
        kPrefabName_Particles_OpenChest1 = "ParticleRoot_OpenChest1", kPrefabName_Particles_ChestUnlock = "ParticleRoot_ChestUnlock",
        kPrefabName_Particles_NeighborHealBurst = "ParticleRoot_NeighborHealPulse",
        kPrefabName_Particles_WinObjectParticles = "ParticleRoot_WinObject", kPrefabName_Particles_LevelLootOrb = "ParticleRoot_LevelLootOrb",
        kPrefabName_Particles_BuildActivity = "ParticleRoot_BuildActivity", kPrefabName_Particles_SpawnLife = "ParticleRoot_SpawnLife",
        kPrefabName_Particles_ShopBuyImpact = "ParticleRoot_ShopBuyImpact", kPrefabName_Particles_KeyholeUnlock = "ParticleRoot_KeyholeUnlock_CloudDungeon",
        kPrefabName_Particles_KeyholdPendingUnlock = "ParticleRoot_KeyholePendingMatch";
}
