namespace Nimbrook;

/// <summary>Looped particles on things of the world.</summary>
public static partial class ParticleManager
{
    public static void SceneChangeCleanup() => NotBuilt.Yet("looped particles");
}
