namespace Nimbrook.Art;

/// <summary>
/// Pieces of a brook that runs between two rows of cells, each as long as a cell. Where the land ends it falls; where it begins it springs
/// up. They lie on the turf, so that the land can heal and grow around them.
/// </summary>
static class Brook
{
    const float Width = 0.13f, Bank = 0.085f, Sway = 0.09f, Edge = -0.28f, Fall = 1.1f;
    const float FadeOut = 90;                           // pixels, in which the fall turns into air

    public static IEnumerable<Picture> Pictures =>
    [
        Piece("brook_1", 0, -3, 4), Piece("brook_2", 1, -3, 4), Piece("brook_spring_1", 0, -3, 0.4f), Piece("brook_spring_2", 1, -3, 0.4f),
        Mouth("brook_fall_1", 0), Mouth("brook_fall_2", 1),
    ];

    /// <param name="turn">Every second piece sways to the other side.</param>
    static Picture Piece(string name, int turn, float from, float to)
    {
        var course = Course(turn, from, to);
        var middle = new Vector2(0, 0.5f);
        var cells = from x in Enumerable.Range(-2, 4) from y in Enumerable.Range(-2, 5) select (x, y);
        var land = new Island(LandPlan.Of(cells) with { Brook = course, BrookWidth = Width }, new(middle, default, 0));
        return LandPieces.Cut(name, land, middle, (at, _) => at.Y is >= 0 and < 1 && IsBrook(course, at));
    }

    static Picture Mouth(string name, int turn)
    {
        var course = Course(turn, Edge, 4);
        var cells = from x in Enumerable.Range(-2, 4) from y in Enumerable.Range(0, 3) select (x, y);
        var plan = LandPlan.Of(cells) with { Brook = course, BrookWidth = Width };
        var piece = LandPieces.Cut(name, new Island(plan) + Waterfall.Of(plan, Fall), new(0, 0.5f),
            (at, point) => at.Y < 1 && (point.Y > -0.1f ? IsBrook(course, at) : at.Y < Edge && IsBrook(course, at with { Y = Edge })));
        return piece with { Finish = (image, view) => FadingOut(piece.Finish!(image, view)) };
    }

    internal static Raster FadingOut(Raster image)
    {
        for (var i = 0; i < image.Pixels.Length; i++) image.Pixels[i] *= Math.Clamp((image.Height - 2 - i / image.Width) / FadeOut, 0, 1);
        return image;
    }

    /// <summary>From the far end to the near one, as water flows.</summary>
    static Vector2[] Course(int turn, float from, float to)
    {
        int steps = (int)((to - from) / 0.25f);
        return [.. Enumerable.Range(0, steps + 1).Select(i => float.Lerp(to, from, i / (float)steps)).Select(y => new Vector2(Sway * MathF.Sin((y + turn) * MathF.PI), y))];
    }

    static bool IsBrook(Vector2[] course, Vector2 at) => IsNear(course, at, Width + Bank);

    internal static bool IsNear(Vector2[] course, Vector2 at, float reach)
    {
        var point = Grid.ToGround(at.X, at.Y);
        return course.Zip(course.Skip(1)).Any(part =>
        {
            Vector2 a = Grid.ToGround(part.First.X, part.First.Y), along = Grid.ToGround(part.Second.X, part.Second.Y) - a;
            float share = Math.Clamp(Vector2.Dot(point - a, along) / along.LengthSquared(), 0, 1);
            return Vector2.Distance(point, a + along * share) < reach;
        });
    }
}
