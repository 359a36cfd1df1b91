using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// Something drawn. Sizes are in the units of where it belongs: pictures of the board in world units, those of the interface in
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

    /// <summary>Null as long as it is being drawn behind the game. Then it is clear.</summary>
    internal PicturePixels? Pixels { get; set; }
    /// <summary>Before, its size says nothing.</summary>
    public bool IsDrawn => Pixels != null;
    /// <summary>Whether it can be seen at once. If not, it comes by and by.</summary>
    internal bool IsThere => Pixels?.IsThere == true;
    internal int Texture => Pixels?.Place.Texture ?? 0;
    internal ushort U0 => Pixels?.Place.U0 ?? 0;
    internal ushort V0 => Pixels?.Place.V0 ?? 0;
    internal ushort U1 => Pixels?.Place.U1 ?? 0;
    internal ushort V1 => Pixels?.Place.V1 ?? 0;

    /// <summary>Whether there is more than air at a point, from the lower left corner.</summary>
    internal bool ShowsAt(Vector2 point) => Pixels?.ShowsAt(new(point.X / Size.X, 1 - point.Y / Size.Y)) != false;

    /// <summary>Takes over the looks of another one.</summary>
    internal void Become(Picture other) => (Size, Pivot, Slice, IsSoft, Pixels) = (other.Size, other.Pivot, other.Slice, other.IsSoft, other.Pixels);
}
