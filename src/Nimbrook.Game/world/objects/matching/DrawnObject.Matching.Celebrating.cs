namespace Nimbrook;

// What is seen and heard when a merge has given something.
public partial class DrawnObject
{
    const float GrowthPerLevel = 0.2f;                  // of the sparks

    void CelebrateMerge()
    {
        CreateMatchParticlesFor(this);
        PlayMatchCreatedSound();
    }

    /// <summary>More and larger sparks for higher things.</summary>
    public static void CreateMatchParticlesFor(DrawnObject one)
    {
        var sparks = PrefabDB.Find("ParticleRoot_MatchLow").Alive()?.Create(one.m_localPositionAnimTarget);
        if (sparks == null) return;

        int level = one.Definition!.ItemLevel;
        sparks.Position = new(0, 0, -0.5f);
        if (sparks.Below<Particles>() is not { } particles) return;

        particles.Size = 1 + (level - 1) * GrowthPerLevel;
        if (level > 1) particles.Emit(level * level - 1);
    }

    public void PlayMatchCreatedSound()
    {
        string own = Definition!.SFX_UniqueAppearByMatching;
        AudioPlayer.PlaySound(own != "" ? own : "SFX_Bundle_Match3_Object");
    }
}
