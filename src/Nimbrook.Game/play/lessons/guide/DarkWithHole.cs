namespace Nimbrook;

/// <summary>Rings around a hole, from its clear edge through a soft rim to far beyond the screen.</summary>
static class DarkWithHole
{
    const int PointsOfCorner = 7;                       // of each ring
    const float Rim = 0.6f, Far = 100;                  // in the world; half a cell, and more than any view

    static readonly (float Distance, float Dark)[] rings = [(0, 0), (Rim * 0.3f, 0.2f), (Rim * 0.6f, 0.6f), (Rim, 0.9f), (Rim * 1.5f, 1), (Far, 1)];

    /// <summary>Without corners there is no hole.</summary>
    public static Mesh Make(ReadOnlySpan<Vector2> hole)
    {
        var mesh = new Mesh();
        if (hole.IsEmpty)
        {
            mesh.Set([new(-Far, Far, 0), new(Far, Far, 0), new(-Far, -Far, 0), new(Far, -Far, 0)], default, default, [0, 1, 2, 1, 2, 3]);
            return mesh;
        }

        var ways = new Vector2[hole.Length * PointsOfCorner];      // outwards from a corner, turning from one edge to the next
        for (int corner = 0; corner < hole.Length; corner++)
        {
            float from = Outwards(hole, corner + hole.Length - 1), turn = MathF.IEEERemainder(Outwards(hole, corner) - from, MathF.Tau);
            for (int i = 0; i < PointsOfCorner; i++)
                ways[corner * PointsOfCorner + i] = Direction(from + turn * i / (PointsOfCorner - 1));
        }

        var points = new List<Vector3>();
        var colors = new List<Color>();
        var triangles = new List<ushort>();
        foreach (var (distance, dark) in rings)
            for (int i = 0; i < ways.Length; i++)
            {
                points.Add(new(hole[i / PointsOfCorner] + ways[i] * distance, 0));
                colors.Add(Color.White with { A = dark });
            }
        for (int ring = 0; ring < rings.Length - 1; ring++)
            for (int i = 0; i < ways.Length; i++)
            {
                int inner = ring * ways.Length + i, next = ring * ways.Length + (i + 1) % ways.Length;
                triangles.AddRange([(ushort)inner, (ushort)next, (ushort)(inner + ways.Length), (ushort)next, (ushort)(inner + ways.Length), (ushort)(next + ways.Length)]);
            }
        mesh.Set(points.ToArray(), default, colors.ToArray(), triangles.ToArray());
        return mesh;
    }

    static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    /// <summary>From the edge that begins at a corner. The corners follow each other clockwise.</summary>
    static float Outwards(ReadOnlySpan<Vector2> hole, int corner)
    {
        var edge = hole[(corner + 1) % hole.Length] - hole[corner % hole.Length];
        return MathF.Atan2(edge.X, -edge.Y);
    }
}
