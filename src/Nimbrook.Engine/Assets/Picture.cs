using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// A piece of a page. Sizes are in the units of where it belongs: pictures of the board in world units, those of the interface in
/// units of the virtual screen.
/// </summary>
public sealed class Picture : Asset
{
    public Vector2 Size { get; internal set; }
    /// <summary>The point that lies on the node, from the lower left corner.</summary>
    public Vector2 Pivot { get; internal set; }
    /// <summary>Borders that keep their size when it is stretched: left, top, right, bottom.</summary>
    public Vector4 Slice { get; internal set; }

    /// <summary>Cloud, light or shadow: nobody sees whether it is there in full size.</summary>
    internal bool IsSoft { get; set; }

    internal PicturePage Page { get; set; } = null!;
    internal int Texture => Page.Want();
    internal ushort U0 { get; set; }
    internal ushort V0 { get; set; }
    internal ushort U1 { get; set; }
    internal ushort V1 { get; set; }

    /// <summary>Whether there is more than air at a point, from the lower left corner.</summary>
    internal bool ShowsAt(Vector2 point)
    {
        Vector2 from = new Vector2(U0, V0) / ushort.MaxValue, to = new Vector2(U1, V1) / ushort.MaxValue;
        return Page.ShowsAt(from + (to - from) * new Vector2(point.X / Size.X, 1 - point.Y / Size.Y), from, to);
    }

    /// <summary>Takes over the looks of another one.</summary>
    internal void Become(Picture other) =>
        (Size, Pivot, Slice, IsSoft, Page, U0, V0, U1, V1) = (other.Size, other.Pivot, other.Slice, other.IsSoft, other.Page, other.U0, other.V0, other.U1, other.V1);
}
