namespace Nimbrook.Engine;

/// <summary>How a picture covers its rectangle. The last three show the share named by the amount: from the left, from below, clockwise from the top.</summary>
public enum Fill { Simple, Sliced, Tiled, Horizontal, Vertical, Radial }

/// <summary>A picture on a panel.</summary>
public sealed class Image : Widget
{
    public Picture? Picture { get; set; }
    public string PictureName { get; set; } = "";
    public Fill Fill { get; set; }
    public float Amount { get; set; } = 1;
    public void FitPicture() { }
}
