namespace Nimbrook;

// While the player moves the view, his finger moves nothing on the board.
public sealed partial class CameraManager
{
    public bool CameraBeingDragged => NotBuilt.Yet("the camera", false);

    /// <summary>A finger is down on open land and may be about to drag the view.</summary>
    public bool CameraInPreDragBuffer => NotBuilt.Yet("the camera", false);
}
