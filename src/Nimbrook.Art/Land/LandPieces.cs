using System.Runtime.Intrinsics;

namespace Nimbrook.Art;

/// <summary>
/// The pieces from which land is laid: turf for each cell, and for each of a cell's corners the shore that lies before it, with the earth
/// below it as a picture of its own. All are cut from islands, so that together they look like one.
/// </summary>
public static class LandPieces
{
    const int Variants = 3;
    const float Hidden = 0.03f, Contour = 2;

    /// <summary>What lies around a cell's corner: nothing, a neighbour along x or y, or one of them and the cell across.</summary>
    static readonly (string Name, bool AlongX, bool AlongY, bool Across)[] surroundings =
        [("cape", false, false, false), ("row", true, false, false), ("column", false, true, false), ("bay_row", true, false, true), ("bay_column", false, true, true)];

    static readonly (string Name, int X, int Y)[] corners = [("up_right", 1, 1), ("down_right", 1, -1), ("down_left", -1, -1), ("up_left", -1, 1)];

    /// <summary>The pieces of shore that a cell needs, the earth below each where it can be seen, and the grid point on which they stand.</summary>
    public static IEnumerable<(string Grass, string? Earth, int X, int Y)> ShoreOf(int x, int y, Func<int, int, bool> hasLand)
    {
        foreach (var corner in corners)
        {
            bool alongX = hasLand(x + corner.X, y), alongY = hasLand(x, y + corner.Y), across = (alongX || alongY) && hasLand(x + corner.X, y + corner.Y);
            int cornerX = x + (corner.X + 1) / 2, cornerY = y + (corner.Y + 1) / 2;
            var around = surroundings.FirstOrDefault(s => (s.AlongX, s.AlongY, s.Across) == (alongX, alongY, across));
            if (around.Name is null) continue;

            var kind = $"{corner.Name}_{around.Name}_{(cornerX + 2 * cornerY) % Variants + 1}";
            yield return ("shore_" + kind, ShowsEarth(corner, around) ? "earth_" + kind : null, cornerX, cornerY);
        }
    }

    internal static IEnumerable<Picture> Pictures =>
    [
        Turf("cell_turf_light", 0), Turf("cell_turf_dark", 1),
        .. from corner in corners from around in surroundings from variant in Enumerable.Range(1, Variants)
            from isEarth in (bool[])[false, true] where !isEarth || ShowsEarth(corner, around) select Shore(corner, around, variant, isEarth),
    ];

    /// <summary>The viewer sees only faces that look down or left.</summary>
    static bool ShowsEarth((string Name, int X, int Y) corner, (string Name, bool AlongX, bool AlongY, bool Across) around) =>
        (corner.Y < 0 && !around.AlongY) || (corner.X < 0 && !around.AlongX);

    static Picture Turf(string name, int x)
    {
        var middle = new Vector2(x + 0.5f, 0.5f);
        var cells = from dx in Enumerable.Range(-1, 3) from dy in Enumerable.Range(-1, 3) select (x + dx, dy);
        return Cut(name, new Island(LandPlan.Of(cells), new(middle, default, 0)), middle,
            (at, _) => MathF.Floor(at.X) == x && MathF.Floor(at.Y) == 0);
    }

    /// <summary>Stands on the corner, which is the grid's origin here.</summary>
    static Picture Shore((string Name, int X, int Y) corner, (string Name, bool AlongX, bool AlongY, bool Across) around, int variant, bool isEarth)
    {
        int x = -corner.X, y = -corner.Y;               // the side on which the cell itself lies
        var land = new HashSet<(int X, int Y)> { (x, y) };
        if (around.AlongX) land.Add((-x, y));
        if (around.AlongY) land.Add((x, -y));
        if (around.Across) land.Add((-x, -y));

        // Two cells deep: what is far away does not reach the middle.
        var cells = from side in land from dx in Enumerable.Range(0, 2) from dy in Enumerable.Range(0, 2)
            select (side.X > 0 ? dx : -1 - dx, side.Y > 0 ? dy : -1 - dy);
        var seed = new Vector2(MathF.Sin(variant * 2.4f + land.Count), MathF.Cos(variant * 2.4f + land.Count)) * 0.8f;
        var island = new Island(LandPlan.Of(cells), new(default, seed, LandJoint.Thickness));
        return Cut($"{(isEarth ? "earth" : "shore")}_{corner.Name}_{around.Name}_{variant}", island, default,
            (at, point) => MathF.Abs(at.X) <= 0.5f && MathF.Abs(at.Y) <= 0.5f && Owner(land, at) == (x, y)
                && island.IsEarth(point) == isEarth && !(point.Y > -0.01f && IsUnderTurf(land, at)));
    }

    static (int, int) Owner(HashSet<(int, int)> land, Vector2 at)
    {
        int x = at.X < 0 ? -1 : 1, y = at.Y < 0 ? -1 : 1;
        if (land.Contains((x, y))) return (x, y);

        bool beside = land.Contains((-x, y)), before = land.Contains((x, -y));
        if (beside && before) beside = MathF.Abs(at.X) < MathF.Abs(at.Y);
        return beside ? (-x, y) : before ? (x, -y) : (-x, -y);
    }

    static bool IsUnderTurf(HashSet<(int, int)> land, Vector2 at) =>
        land.Contains((at.X < 0 ? -1 : 1, at.Y < 0 ? -1 : 1)) && MathF.Min(MathF.Abs(at.X), MathF.Abs(at.Y)) > Hidden;

    /// <param name="middle">The grid point that becomes the picture's pivot.</param>
    /// <param name="isPart">For a grid point, and the point of the surface that lies there.</param>
    internal static Picture Cut(string name, Shape island, Vector2 middle, Func<Vector2, Vector3, bool> isPart)
    {
        var origin = Grid.ToGround(middle.X, middle.Y);
        var shape = island.At(-origin.X, 0, -origin.Y);
        return new(name, () => shape)
        {
            View = View.Ground,
            Outline = new(Contour, 0.15f),
            CastsShadow = false,
            IsLand = true,
            Finish = (whole, view) =>
            {
                var quick = Celled.Of(shape, view);
                return Cut(whole, new Tracer(view).PointsBehind(whole, quick), middle, (at, point) => isPart(at, point) && !IsCutOpen(quick, point));
            },
        };
    }

    /// <summary>Where the piece's bounds leave out land that is nearer, its inside shows. There the neighbours lie over it.</summary>
    static bool IsCutOpen(Shape shape, Vector3 point) => shape.Measure(Vec.All(point), null).ToScalar() < -0.02f;

    static Raster Cut(Raster whole, Vector3?[] points, Vector2 middle, Func<Vector2, Vector3, bool> isPart)
    {
        const int overlap = 2;
        var part = new bool[whole.Pixels.Length];
        for (var y = 0; y < whole.Height; y++)
            for (var x = 0; x < whole.Width; x++)
                part[y * whole.Width + x] = whole[x, y].W > 0 && Behind(x, y) is { } point
                    && isPart(middle + Grid.FromGround(new Vector2(point.X, point.Z)), point);

        var result = new Raster(whole.Width, whole.Height, whole.Pivot);
        for (var y = 0; y < whole.Height; y++)
            for (var x = 0; x < whole.Width; x++)
                result[x, y] = whole[x, y] * Share(x, y);
        return result.Trimmed();

        // The contour lies beside the surface and belongs to what is next to it.
        Vector3? Behind(int x, int y)
        {
            var found = points[y * whole.Width + x];
            for (var reach = 1; reach <= Contour + 1 && found is null; reach++)
                foreach (var (dx, dy) in (ReadOnlySpan<(int, int)>)[(0, -1), (-1, 0), (1, 0), (0, 1), (-1, -1), (1, -1), (-1, 1), (1, 1)])
                {
                    int column = x + dx * reach, row = y + dy * reach;
                    if (found is null && column >= 0 && row >= 0 && column < whole.Width && row < whole.Height) found = points[row * whole.Width + column];
                }
            return found;
        }

        // Neighbours overlap, where both show the same, so that no gap shines through.
        float Share(int x, int y)
        {
            var nearest = overlap * overlap + 1;
            for (var dy = -overlap; dy <= overlap; dy++)
                for (var dx = -overlap; dx <= overlap; dx++)
                {
                    int column = x + dx, row = y + dy;
                    if (column >= 0 && row >= 0 && column < whole.Width && row < whole.Height && part[row * whole.Width + column])
                        nearest = Math.Min(nearest, dx * dx + dy * dy);
                }
            return nearest <= 1 ? 1 : nearest <= 2 ? 0.7f : nearest <= 4 ? 0.4f : 0;
        }
    }
}
