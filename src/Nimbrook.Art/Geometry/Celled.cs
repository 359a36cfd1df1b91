using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Nimbrook.Art;

/// <summary>
/// The same solid, measured quicker: space is divided into cells, each of these into smaller ones, and each knows which parts can
/// matter inside it. Where one petal is looked at, the rest of the bouquet plays no part. Cells are made when the first ray comes by.
/// </summary>
sealed class Celled : Shape
{
    const int Levels = 5, Count = 1 << 2 * Levels;

    /// <summary>How far the cells reach beyond the solid, for rays that leave it; and how far what a cell knows reaches beyond the cell.</summary>
    const float Around = 1.6f, Beyond = 0.35f;

    const float SmallestCell = 4; // pixels

    readonly Vector3 low;
    readonly float size;
    readonly Cell whole;
    readonly Shape painted;

    /// <summary>What can matter in a place: for distances without paint, and for the rarer question of colour with it.</summary>
    sealed class Cell(Shape bare, Func<Shape> painted)
    {
        public readonly Shape Shape = bare;
        Shape? colours;

        public Shape Painted => colours ??= painted();
        Cell?[]? inside;

        public Cell?[]? Inside => Shape.Parts > 1 ? inside ??= new Cell?[64] : null;
    }

    readonly float finest;
    public static Shape Of(Shape shape, View view) => shape as Celled ?? new Celled(shape, SmallestCell / view.PixelsPerUnit);

    public Celled(Shape shape, float finest)
    {
        this.finest = finest;
        painted = shape;
        whole = new(shape.Bare(), () => shape);
        var (centre, radius) = shape.Bounds;
        low = centre - new Vector3(radius * Around);
        size = radius * Around * 2;
    }

    public override Bounds Bounds => painted.Bounds;

    public override Wide Measure(in Vec p, Surface? paint) => paint is null ? At(p).Shape.Measure(p, null) : At(p).Painted.Measure(p, paint);

    /// <summary>The smallest cell that holds all points.</summary>
    Cell At(in Vec p)
    {
        var first = new Vector3(p.X.ToScalar(), p.Y.ToScalar(), p.Z.ToScalar());
        var place = (first - low) * (Count / size);
        int x = (int)place.X, y = (int)place.Y, z = (int)place.Z;
        if ((uint)x >= Count || (uint)y >= Count || (uint)z >= Count) return whole;

        var spread = Spread(p, first);
        var cell = whole;
        var side = size;
        for (var shift = 2 * Levels - 2; shift >= 0; shift -= 2)
        {
            side /= 4;
            if (side * Beyond < spread || side < finest || cell.Inside is not { } inside) break;
            ref var smaller = ref inside[(x >> shift & 3) << 4 | (y >> shift & 3) << 2 | z >> shift & 3];
            if (smaller is null)
            {
                var middle = low + new Vector3((x >> shift) + 0.5f, (y >> shift) + 0.5f, (z >> shift) + 0.5f) * side;
                var (larger, reach) = (cell, side * (Beyond + 0.87f));
                smaller = new(larger.Shape.Near(middle, reach), () => larger.Painted.Near(middle, reach));
            }
            cell = smaller;
        }
        return cell;
    }

    /// <summary>How far the points are from the first one, at most.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Spread(in Vec p, Vector3 first)
    {
        var away = p - Vec.All(first);
        var far = Vec.Dot(away, away);
        var four = Vector128.Max(far.GetLower(), far.GetUpper());
        var two = Vector128.Max(four, Vector128.Shuffle(four, Vector128.Create(2, 3, 0, 1)));
        return MathF.Sqrt(MathF.Max(two.GetElement(0), two.GetElement(1)));
    }
}
