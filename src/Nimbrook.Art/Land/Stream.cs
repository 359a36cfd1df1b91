namespace Nimbrook.Art;

/// <summary>
/// Pieces of a brook as wide as a cell, for a row of cells on which nothing can stand. It comes over the far rim of the land and falls
/// from the near one.
/// </summary>
static class Stream
{
    const float Width = 0.25f, Bank = 0.1f, Sway = 0.09f, Rim = 0.3f, Fall = 1.35f;
    const float FadeOut = 90;                           // pixels, in which the fall turns into air

    public static IEnumerable<Picture> Pictures => Enumerable.Range(0, 2).SelectMany(turn => new[]
    {
        Piece($"stream_{turn + 1}", turn, -3, 4, 0, 1), Piece($"stream_spring_{turn + 1}", turn, -3, 1 + Rim, 0, 1 + Rim), Mouth($"stream_fall_{turn + 1}", turn),
    });

    /// <param name="turn">Every second piece sways to the other side.</param>
    static Picture Piece(string name, int turn, float from, float to, float near, float far)
    {
        var course = Course(turn, from, to);
        Shape land = far > 1
            ? new Section(new Island(Plan(course, -2, 0)), new(Ground(0.5f, far / 2, 0), far / 2 + Width))
            : new Island(Plan(course, -2, 2), new(new(0.5f, 0.5f), default, 0));
        return LandPieces.Cut(name, land, new(0.5f, 0.5f), (at, point) => point.Y > -0.1f && at.Y >= near && at.Y < far && IsBrook(course, at));
    }

    static Picture Mouth(string name, int turn)
    {
        var course = Course(turn, -Rim, 4);
        var plan = Plan(course, 0, 2);
        var land = new Section(new Island(plan) + Waterfall.Of(plan, Fall), Bounds.Around([new(Ground(0.5f, 0.4f, 0), 0.9f), new(Ground(0.5f, -Rim, -Fall), 0.3f)]));
        var piece = LandPieces.Cut(name, land, new(0.5f, 0.5f),
            (at, point) => at.Y < 1 && (point.Y > -0.1f ? IsBrook(course, at) : at.Y < -Rim && IsBrook(course, at with { Y = -Rim })));
        return piece with { Finish = (image, view) => FadingOut(piece.Finish!(image, view)) };
    }

    static LandPlan Plan(Vector2[] course, int near, int far) =>
        LandPlan.Of(from x in Enumerable.Range(-2, 5) from y in Enumerable.Range(near, far - near + 1) select (x, y)) with { Brook = course, BrookWidth = Width };

    static Vector3 Ground(float x, float y, float height)
    {
        var at = Grid.ToGround(x, y);
        return new(at.X, height, at.Y);
    }

    /// <summary>From the far end to the near one, as water flows.</summary>
    static Vector2[] Course(int turn, float from, float to)
    {
        int steps = (int)((to - from) / 0.2f);
        return [.. Enumerable.Range(0, steps + 1).Select(i => float.Lerp(to, from, i / (float)steps)).Select(y => new Vector2(0.5f + Sway * MathF.Sin((y + turn) * MathF.PI), y))];
    }

    static Raster FadingOut(Raster image)
    {
        for (var i = 0; i < image.Pixels.Length; i++) image.Pixels[i] *= Math.Clamp((image.Height - 2 - i / image.Width) / FadeOut, 0, 1);
        return image;
    }

    static bool IsBrook(Vector2[] course, Vector2 at)
    {
        var point = Grid.ToGround(at.X, at.Y);
        return course.Zip(course.Skip(1)).Any(part =>
        {
            Vector2 a = Grid.ToGround(part.First.X, part.First.Y), along = Grid.ToGround(part.Second.X, part.Second.Y) - a;
            float share = Math.Clamp(Vector2.Dot(point - a, along) / along.LengthSquared(), 0, 1);
            return Vector2.Distance(point, a + along * share) < Width + Bank;
        });
    }
}
