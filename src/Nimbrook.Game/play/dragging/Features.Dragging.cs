namespace Nimbrook;

public static partial class Features
{
    static Feature Dragging() => new()
    {
        LeavePlace = MasterObjectMover.SceneChangeCleanup,
    };
}
