using System.Runtime.Intrinsics;
using static Nimbrook.Art.Lanes;

namespace Nimbrook.Art;

/// <summary>Where a shape is seen, and how far rays can go before they come near it: found with few thick rays, so that the many thin ones need not walk all the way.</summary>
sealed class Foresight
{
    const int MostCells = 96, CellPixels = 6;

    readonly int cells;
    readonly float[] free;
    readonly float step;
    readonly Vector2 low;

    public (Vector2 Low, Vector2 High) Extent { get; }

    public Foresight(View view, Shape shape)
    {
        var (centre, radius) = shape.Bounds;
        cells = (Math.Clamp((int)(radius * 2 * view.PixelsPerUnit / CellPixels), 4, MostCells) + 3) & ~3;
        free = new float[cells * cells];
        step = radius * 2 / cells;
        low = view.Project(centre) - new Vector2(radius);
        Vector2 lowest = new(float.MaxValue), highest = new(float.MinValue);
        float middle = Vector3.Dot(centre, view.Into), thick = step * 0.72f;
        var into = Vec.All(view.Into);
        for (var y = 0; y < cells; y += 2)
            for (var x = 0; x < cells; x += 4)
            {
                var across = (Vector256.Create(0f, 1, 2, 3, 0, 1, 2, 3) + Of(x + 0.5f)) * step + Of(low.X);
                var up = (Vector256.Create(0f, 0, 0, 0, 1, 1, 1, 1) + Of(y + 0.5f)) * step + Of(low.Y);
                var start = Vec.All(view.Right) * across + Vec.All(view.Up) * up;
                Wide depth = Of(middle - radius), end = Of(middle + radius);
                var walking = Less(Zero, One);
                while (walking != Zero)
                {
                    var distance = shape.Measure(start + into * Tracer.Together(depth, walking), null) * 0.92f;
                    walking &= Vector256.GreaterThan(distance, Of(thick * 1.3f)) & Less(depth, end);
                    depth += Pick(walking, distance - Of(thick), Zero);
                }
                for (var lane = 0; lane < 8; lane++)
                {
                    int cx = x + lane % 4, cy = y + lane / 4;
                    var isSeen = depth.GetElement(lane) < middle + radius;
                    free[cy * cells + cx] = isSeen ? depth.GetElement(lane) : float.MaxValue;
                    if (!isSeen) continue;
                    lowest = Vector2.Min(lowest, low + new Vector2(cx, cy) * step);
                    highest = Vector2.Max(highest, low + new Vector2(cx + 1, cy + 1) * step);
                }
            }
        if (lowest.X > highest.X) throw new InvalidOperationException("The shape cannot be seen from this view.");
        Extent = (lowest, highest);
    }

    /// <summary>How deep nothing is in the way of the rays through a part of the picture plane; the largest number where they meet nothing at all.</summary>
    public float FreeUntil(float x, float y, float width, float height)
    {
        int left = Cell(x - low.X), right = Cell(x + width - low.X), bottom = Cell(y - low.Y), top = Cell(y + height - low.Y);
        var depth = float.MaxValue;
        for (var row = bottom; row <= top; row++)
            for (var column = left; column <= right; column++) depth = MathF.Min(depth, free[row * cells + column]);
        return depth;
    }

    int Cell(float place) => Math.Clamp((int)MathF.Floor(place / step), 0, cells - 1);
}
