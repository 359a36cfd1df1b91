using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Triangles with a colour and a place in the picture for each corner.</summary>
public sealed class Mesh : Asset
{
    Vertex[] corners = [];                             // U and V from 0 to 65535 across the picture, from its lower left corner
    ushort[] triangles = [];

    /// <summary>The shown shapes that draw it.</summary>
    internal List<Shape> Users { get; } = [];

    /// <summary>Uvs count from 0 to 1, from the lower left corner of the picture. Without uvs or colours all are 0 or white.</summary>
    public void Set(ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector2> uvs, ReadOnlySpan<Color> colors, ReadOnlySpan<ushort> triangles)
    {
        if (this.corners.Length != corners.Length) this.corners = new Vertex[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            var uv = uvs.IsEmpty ? default : Vector2.Clamp(uvs[i], Vector2.Zero, Vector2.One) * 65535;
            this.corners[i] = new Vertex { Position = new(corners[i].X, corners[i].Y), U = (ushort)uv.X, V = (ushort)uv.Y, Color = (colors.IsEmpty ? Color.White : colors[i]).Packed };
        }
        this.triangles = triangles.ToArray();
        foreach (var shape in Users) shape.Redraw();
    }

    /// <summary>Puts it into the list, covered with a piece of a texture.</summary>
    internal void Build(QuadList quads, int texture, int left, int top, int right, int bottom)
    {
        for (int i = 0; i + 2 < triangles.Length;)
        {
            var quad = quads.Add(texture);
            i += Take(triangles.AsSpan(i), quad);
            foreach (ref var corner in quad)
            {
                corner.U = (ushort)(left + (right - left) * corner.U / 65535);
                corner.V = (ushort)(bottom + (top - bottom) * corner.V / 65535);
            }
        }
    }

    /// <summary>Fills a quad with the next two triangles when they share an edge, else with the next one. Answers how many corners it took.</summary>
    int Take(ReadOnlySpan<ushort> next, Span<Vertex> quad)
    {
        if (next.Length >= 6)
            for (int alone = 0; alone < 3; alone++)    // the corner of the second triangle that the first has not
            {
                ushort a = next[3 + (alone + 1) % 3], b = next[3 + (alone + 2) % 3];
                int opposite = Other(next, a, b);
                if (opposite < 0) continue;
                (quad[0], quad[1], quad[2], quad[3]) = (corners[next[opposite]], corners[a], corners[b], corners[next[3 + alone]]);
                return 6;
            }
        (quad[0], quad[1], quad[2], quad[3]) = (corners[next[0]], corners[next[1]], corners[next[2]], corners[next[2]]);
        return 3;
    }

    /// <summary>The place in the first triangle of the corner beside a and b; -1 when it has not both.</summary>
    static int Other(ReadOnlySpan<ushort> triangle, ushort a, ushort b)
    {
        for (int i = 0; i < 3; i++)
        {
            ushort c = triangle[(i + 1) % 3], d = triangle[(i + 2) % 3];
            if (c == a && d == b || c == b && d == a) return i;
        }
        return -1;
    }
}
