namespace Nimbrook;

public static partial class Features
{
    static Feature Effects() => new()
    {
        LeavePlace = ParticleManager.SceneChangeCleanup,
    };
}
