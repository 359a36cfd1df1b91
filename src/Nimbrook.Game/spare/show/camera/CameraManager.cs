namespace Nimbrook;

public partial class CameraManager
{
    /// <summary>Draws what flies over the panels.</summary>
    public static Camera? UIVFX_Camera => GuiManager.UICamera;

    /// <summary>The player moves the view, or it still coasts from that.</summary>
    public bool IsUserInputState => State is CameraStateID.PreDragBuffer or CameraStateID.Drag or CameraStateID.DragResidual;

    public void CenterOn(DrawnObject target)
    {
        CenterAt(Globals.Vec2(target.DrawnCenter));
        (this.target, State) = (target, CameraStateID.JumpToObject);
    }

    /// <summary>The mean of its width and height.</summary>
    public float ScreenWidthHeightFactorInWorldCoords => (ScreenSizeInWorldCoords.X + ScreenSizeInWorldCoords.Y) / 2;
}
