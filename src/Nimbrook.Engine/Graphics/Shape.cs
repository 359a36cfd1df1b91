using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A mesh, covered with a picture or plain.</summary>
public sealed class Shape : Drawing
{
    public Mesh? Mesh { get; set; }
    public Picture? Picture { get; set; }
}

/// <summary>Triangles with a colour and a place in the picture for each corner.</summary>
public sealed class Mesh : Asset
{
    public void Set(ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector2> uvs, ReadOnlySpan<Color> colors, ReadOnlySpan<ushort> triangles) { }
}
