/*
 * Registers the hidden things' step and the mover's cleanup as callbacks.
 */
namespace Nimbrook;

public static partial class Features
{
    static Feature Dragging() => new()
    {
        EverySecond = HiddenThings.ComeOut,
        LeavePlace = MasterObjectMover.SceneChangeCleanup,
    };
}
