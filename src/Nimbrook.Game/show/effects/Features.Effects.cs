namespace Nimbrook;

public static partial class Features
{
    static Feature Effects() => new()
    {
        LeavePlace = static () =>
        {
            ParticleManager.SceneChangeCleanup();
            CriticalMassRemoval.SceneChangeCleanup();
        },
    };
}
