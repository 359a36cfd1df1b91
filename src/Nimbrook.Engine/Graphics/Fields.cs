using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A camera's view in small fields, row by row: they tell quickly what may lie over what.</summary>
readonly struct Fields(Camera camera)
{
    public const int Columns = 128, Rows = 72, Count = Columns * Rows;

    readonly Vector2 lower = camera.Lower, scale = new Vector2(Columns, Rows) / (camera.Upper - camera.Lower);

    /// <summary>Those that a cover touches, and some around them: so many from each row's first one on.</summary>
    public (int First, int Width, int End) Of(in Cover cover, int around = 0)
    {
        var from = Vector2.Clamp((cover.Lower - lower) * scale - new Vector2(around), default, new(Columns - 1, Rows - 1));
        var to = Vector2.Clamp((cover.Upper - lower) * scale + new Vector2(around), default, new(Columns - 1, Rows - 1));
        return ((int)from.Y * Columns + (int)from.X, (int)to.X - (int)from.X + 1, ((int)to.Y + 1) * Columns);
    }

    public static bool Any(bool[] marked, (int First, int Width, int End) place)
    {
        for (int row = place.First; row < place.End; row += Columns)
            if (marked.AsSpan(row, place.Width).Contains(true)) return true;
        return false;
    }

    public static void Mark(bool[] marked, (int First, int Width, int End) place)
    {
        for (int row = place.First; row < place.End; row += Columns) marked.AsSpan(row, place.Width).Fill(true);
    }

    public static void FillEmpty(int[] filled, (int First, int Width, int End) place, int value)
    {
        for (int row = place.First; row < place.End; row += Columns) filled.AsSpan(row, place.Width).Replace(0, value);
    }
}
