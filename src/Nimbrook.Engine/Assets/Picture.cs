using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// A piece of a page. Sizes are in the units of where it belongs: pictures of the board in world units, those of the interface in
/// units of the virtual screen.
/// </summary>
public sealed class Picture : Asset
{
    public Vector2 Size { get; internal init; }
    /// <summary>The point that lies on the node, from the lower left corner.</summary>
    public Vector2 Pivot { get; internal init; }
    /// <summary>Borders that keep their size when it is stretched: left, top, right, bottom.</summary>
    public Vector4 Slice { get; internal init; }

    /// <summary>Cloud, light or shadow: nobody sees whether it is there in full size.</summary>
    internal bool IsSoft { get; init; }

    internal PicturePage Page { get; init; } = null!;
    internal int Texture => Page.Want();
    internal ushort U0 { get; init; }
    internal ushort V0 { get; init; }
    internal ushort U1 { get; init; }
    internal ushort V1 { get; init; }
}
