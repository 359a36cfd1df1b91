using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Nimbrook.Art;

/// <summary>The same solid, measured quicker: where one petal is looked at, the rest of the bouquet plays no part.</summary>
sealed class Celled : Shape
{
    const float Finest = 4, FinestPaint = 16;     // pixels

    readonly Regions bodies, paint;

    Celled(Bounds bounds, Regions bodies, Regions paint) => (Bounds, this.bodies, this.paint) = (bounds, bodies, paint);

    /// <summary>As it is looked at from there.</summary>
    public static Celled Of(Shape shape, View view)
    {
        if (shape is Celled celled) return celled;

        return new(shape.Bounds, new(shape.Bare(), shape.Bounds, Finest / view.PixelsPerUnit), new(shape, shape.Bounds, FinestPaint / view.PixelsPerUnit));
    }

    /// <summary>The same bodies in the paint of another shape.</summary>
    public Celled Like(Shape painted) => new(Bounds, bodies, new(painted, Bounds, paint.Finest));

    public override Bounds Bounds { get; }

    /// <summary>Most questions are for distances alone. They are answered without the paint.</summary>
    public override Wide Measure(in Vec p, Surface? surface) => (surface is null ? bodies : paint).At(p).Measure(p, surface);
}

/// <summary>
/// Space around a solid, divided into regions, each of these into smaller ones. Each knows which parts can matter inside it, and is made when
/// the first ray comes by.
/// </summary>
sealed class Regions(Shape shape, Bounds around, float finest)
{
    const int Levels = 5, Count = 1 << 2 * Levels;

    /// <summary>How far the regions reach beyond the solid, for rays that leave it; and how far what one knows reaches beyond itself.</summary>
    const float Around = 1.6f, Beyond = 0.35f;

    /// <summary>So few bodies are measured as quickly as some of them.</summary>
    const int Few = 2;

    readonly Vector3 low = around.Centre - new Vector3(around.Radius * Around);
    readonly float size = around.Radius * Around * 2;
    readonly Region whole = new(shape);

    public float Finest => finest;

    sealed class Region(Shape shape)
    {
        public readonly Shape Shape = shape;
        Region?[]? inside;

        /// <summary>Null where smaller ones would know little better.</summary>
        public Region?[]? Inside => Shape.Parts > Few ? inside ??= new Region?[64] : null;
    }

    /// <summary>What can matter in the smallest region that holds all points.</summary>
    public Shape At(in Vec p)
    {
        var first = new Vector3(p.X.ToScalar(), p.Y.ToScalar(), p.Z.ToScalar());
        var place = (first - low) * (Count / size);
        int x = (int)place.X, y = (int)place.Y, z = (int)place.Z;
        if ((uint)x >= Count || (uint)y >= Count || (uint)z >= Count) return whole.Shape;

        var spread = Spread(p, first);
        var region = whole;
        var side = size;
        for (var shift = 2 * Levels - 2; shift >= 0; shift -= 2)
        {
            side /= 4;
            if (side * Beyond < spread || side < finest || region.Inside is not { } inside) break;
            ref var smaller = ref inside[(x >> shift & 3) << 4 | (y >> shift & 3) << 2 | z >> shift & 3];
            region = smaller ??= new(region.Shape.Near(low + new Vector3((x >> shift) + 0.5f, (y >> shift) + 0.5f, (z >> shift) + 0.5f) * side, side * (Beyond + 0.87f)));
        }
        return region.Shape;
    }

    /// <summary>How far the points are from the first one, at most.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Spread(in Vec p, Vector3 first)
    {
        var away = p - Vec.All(first);
        return MathF.Sqrt(Lanes.Highest(Vec.Dot(away, away)));
    }
}
