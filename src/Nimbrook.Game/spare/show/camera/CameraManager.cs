namespace Nimbrook;

public partial class CameraManager
{
    /// <summary>Draws what flies over the panels.</summary>
    public static Camera? UIVFX_Camera => GuiManager.UICamera;

    /// <summary>The player moves the view, or it still coasts from that.</summary>
    public bool IsUserInputState => State is CameraStateID.PreDragBuffer or CameraStateID.Drag or CameraStateID.DragResidual;
}
