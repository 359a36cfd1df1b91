namespace Nimbrook.Engine;

/// <summary>The quads of one drawing in the units of its node, y up. The drawing's own colour, alpha and material are applied later, not here.</summary>
sealed class QuadList
{
    Vertex[] corners = new Vertex[4];
    int[] textures = new int[1];

    public int Count { get; private set; }

    /// <summary>Four for each quad: upper left, upper right, lower left, lower right.</summary>
    public ReadOnlySpan<Vertex> Corners => corners.AsSpan(0, Count * 4);
    public ReadOnlySpan<int> Textures => textures.AsSpan(0, Count);

    public void Clear() => Count = 0;


    /// <summary>A piece of a texture in a rectangle. V grows downwards, so v0 belongs to the upper edge.</summary>
    public void Add(int texture, float left, float bottom, float right, float top, ushort u0, ushort v0, ushort u1, ushort v1, Color color)
    {
        uint packed = color.Packed;
        var quad = Add(texture);
        quad[0] = new Vertex { Position = new(left, top), U = u0, V = v0, Color = packed };
        quad[1] = new Vertex { Position = new(right, top), U = u1, V = v0, Color = packed };
        quad[2] = new Vertex { Position = new(left, bottom), U = u0, V = v1, Color = packed };
        quad[3] = new Vertex { Position = new(right, bottom), U = u1, V = v1, Color = packed };
    }

    /// <summary>A plain rectangle.</summary>
    public void Add(float left, float bottom, float right, float top, Color color) => Add(Renderer.Plain, left, bottom, right, top, 32768, 32768, 32768, 32768, color);

    /// <summary>Any four corners, to be filled by the caller: upper left, upper right, lower left, lower right.</summary>
    public Span<Vertex> Add(int texture)
    {
        if (Count == textures.Length)
        {
            Array.Resize(ref textures, Count * 2);
            Array.Resize(ref corners, Count * 8);
        }
        textures[Count++] = texture;
        return corners.AsSpan(Count * 4 - 4, 4);
    }
}
