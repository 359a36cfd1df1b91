using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Covers rectangles with a picture in several ways.</summary>
readonly ref struct PicturePen(QuadList quads, Picture picture)
{
    /// <summary>A part of the picture, in shares from its lower left corner, at the same part of the rectangle.</summary>
    public void Part(Rect area, Rect part)
    {
        var (min, max) = (area.At(new(part.Left, part.Bottom)), area.At(new(part.Right, part.Top)));
        Put(new(min.X, min.Y, max.X, max.Y), part);
    }

    /// <summary>Corners keep their shape, edges stretch along themselves. A plate without a border above and below scales its ends with its height.</summary>
    public void Slice(Rect area)
    {
        var (border, size) = (picture.Slice, picture.Size);
        if (border == default || size.X <= 0 || size.Y <= 0) { Part(area, new(0, 0, 1, 1)); return; }

        float scale = ScaleOfBorder(area, picture);
        Span<float> x = [area.Left, area.Left + border.X * scale, area.Right - border.Z * scale, area.Right];
        Span<float> y = [area.Bottom, area.Bottom + border.W * scale, area.Top - border.Y * scale, area.Top];
        Span<float> u = [0, border.X / size.X, 1 - border.Z / size.X, 1];
        Span<float> v = [0, border.W / size.Y, 1 - border.Y / size.Y, 1];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row + 1] > y[row])
                    Put(new(x[column], y[row], x[column + 1], y[row + 1]), new(u[column], v[row], u[column + 1], v[row + 1]));
    }

    public static float ScaleOfBorder(Rect area, Picture picture)
    {
        var (border, size) = (picture.Slice, picture.Size);
        float scale = border.Y + border.W == 0 ? area.Height / size.Y : border.X + border.Z == 0 ? area.Width / size.X : 1;
        return MathF.Min(scale, MathF.Min(area.Width / MathF.Max(border.X + border.Z, 0.01f), area.Height / MathF.Max(border.Y + border.W, 0.01f)));
    }

    /// <summary>A bar with round ends, which are whole even when there is little to show.</summary>
    public void Bar(Rect area, float share)
    {
        float ends = (picture.Slice.X + picture.Slice.Z) * area.Height / picture.Size.Y;
        Slice(area with { Right = area.Left + MathF.Max(area.Width * share, MathF.Min(ends, area.Width)) });
    }

    public void Tile(Rect area)
    {
        var size = picture.Size;
        if (size.X <= 0 || size.Y <= 0) return;
        for (float bottom = area.Bottom; bottom < area.Top; bottom += size.Y)
            for (float left = area.Left; left < area.Right; left += size.X)
            {
                float width = MathF.Min(size.X, area.Right - left), height = MathF.Min(size.Y, area.Top - bottom);
                Put(new(left, bottom, left + width, bottom + height), new(0, 0, width / size.X, height / size.Y));
            }
    }

    /// <summary>The part that a clock's hand has passed.</summary>
    public void Clock(Rect area, float share)
    {
        ReadOnlySpan<float> corners = [0.125f, 0.375f, 0.625f, 0.875f, 1];
        float from = 0;
        foreach (float corner in corners)
        {
            float to = MathF.Min(corner, share);
            if (to <= from) return;
            var quad = quads.Add(picture.Texture);
            quad[0] = quad[1] = Corner(area, new(0.5f, 0.5f));
            quad[2] = Corner(area, Hand(from));
            quad[3] = Corner(area, Hand(to));
            from = to;
        }
    }

    /// <summary>Where the hand meets the edge of a square.</summary>
    static Vector2 Hand(float share)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)) * 0.5f + new Vector2(0.5f);
    }

    void Put(Rect area, Rect part)
    {
        var (from, to) = (Corner(area, default, part.Left, part.Top), Corner(area, default, part.Right, part.Bottom));
        quads.Add(picture.Texture, area.Left, area.Bottom, area.Right, area.Top, from.U, from.V, to.U, to.V, Color.White);
    }

    Vertex Corner(Rect area, Vector2 share) => Corner(area, share, share.X, share.Y);

    Vertex Corner(Rect area, Vector2 share, float u, float v) => new()
    {
        Position = area.At(share),
        U = (ushort)(picture.U0 + (picture.U1 - picture.U0) * u),
        V = (ushort)(picture.V1 + (picture.V0 - picture.V1) * v),
        Color = 0xFFFFFFFF,
    };
}
