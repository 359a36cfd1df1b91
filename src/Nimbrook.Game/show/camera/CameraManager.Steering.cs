namespace Nimbrook;

// The arrows and the other mouse buttons move the view wherever the pointer is: on a full board the left one finds no free place.
public sealed partial class CameraManager
{
    const float ArrowSpeed = 0.8f;                      // heights of the screen a second

    void Steer()
    {
        if (isLocked || IsHeldByGuide || UIManager.HasUI() || UI_TutorManager.Exist && UI_TutorManager.Instance.IsTutoring()) return;
        if (State is CameraStateID.GlideToPosition or CameraStateID.JumpToObject or CameraStateID.JumpToPosition) return;

        var arrows = new Vector2(Held(Key.Right) - Held(Key.Left), Held(Key.Up) - Held(Key.Down));
        var way = arrows * (ArrowSpeed * ScreenSizeInWorldCoords.Y * Time.Delta) - Input.Pan * ScreenLengthToWorldLength(1);
        if (way == default) return;

        ClearFollowTarget();
        DisplaceCamera(way);

        static int Held(Key key) => Input.IsDown(key) ? 1 : 0;
    }
}
