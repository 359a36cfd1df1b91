using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Where a picture is another than the last one: each field has a sum of all that is drawn in it, so nobody has to say what has changed or gone.</summary>
sealed class Differences
{
    readonly bool[] differs = new bool[Fields.Count];
    uint[] sums = new uint[Fields.Count], before = new uint[Fields.Count];
    Vertex[] quads = new Vertex[256];

    /// <summary>The share of fields that differ.</summary>
    public float Share { get; private set; }

    /// <summary>Begins with an empty picture.</summary>
    public void Begin()
    {
        (sums, before) = (before, sums);
        sums.AsSpan().Clear();
    }

    /// <param name="look">A number for what is drawn there, in the drawing order.</param>
    public void Add((int First, int Width, int End) place, int look)
    {
        for (int row = place.First; row < place.End; row += Fields.Columns)
            foreach (ref uint sum in sums.AsSpan(row, place.Width)) sum = (uint.RotateLeft(sum, 5) ^ (uint)look) * 0x9E3779B1;
    }

    public void End()
    {
        int count = 0;
        for (int i = 0; i < differs.Length; i++)
            if (differs[i] = sums[i] != before[i]) count++;
        Share = (float)count / Fields.Count;
    }

    /// <summary>What differs there differs here, too.</summary>
    public void Join(Differences other)
    {
        for (int i = 0; i < differs.Length; i++) differs[i] |= other.differs[i];
    }

    public void Everywhere()
    {
        differs.AsSpan().Fill(true);
        Share = 1;
    }

    public bool Any((int First, int Width, int End) place) => Fields.Any(differs, place);

    /// <summary>Quads over the fields that differ, from -1 to 1 across the picture. With a target as their texture they show what it has there.</summary>
    public ReadOnlySpan<Vertex> Quads(Color color)
    {
        int corners = 0;
        uint packed = color.Packed;
        for (int row = 0; row < Fields.Rows; row++)
            for (int column = 0; column < Fields.Columns; column++)
            {
                int from = column;
                while (column < Fields.Columns && differs[row * Fields.Columns + column]) column++;
                if (column == from) continue;

                if (corners == quads.Length) Array.Resize(ref quads, corners * 2);
                for (int corner = 0; corner < 4; corner++)
                {
                    var at = new Vector2(corner % 2 == 0 ? from : column, corner / 2 == 0 ? row + 1 : row) / new Vector2(Fields.Columns, Fields.Rows);
                    quads[corners++] = new Vertex { Position = at * 2 - Vector2.One, U = (ushort)(at.X * ushort.MaxValue), V = (ushort)(at.Y * ushort.MaxValue), Color = packed, Effect = Material.NoEffect };
                }
            }
        return quads.AsSpan(0, corners);
    }
}
