namespace Nimbrook;

public partial class CameraManager
{
    /// <summary>The mean of its width and height.</summary>
    public float ScreenWidthHeightFactorInWorldCoords => (ScreenSizeInWorldCoords.X + ScreenSizeInWorldCoords.Y) / 2;

    /// <summary>Makes things as large on the screen as they were at first.</summary>
    public float ZoomCounteractionScale => Zoom / StartingZoom;
}
