using System.Runtime.Intrinsics;

namespace Nimbrook.Art;

/// <summary>Up to eight rays that are followed together.</summary>
sealed class Rays
{
    readonly float[] x = new float[8], y = new float[8];

    public int Count { get; private set; }
    public bool IsFull => Count == 8;

    /// <summary>The pixel that each goes through, and which of its samples it is.</summary>
    public readonly int[] Pixels = new int[8], Samples = new int[8];

    public readonly Surface Surface = new();

    /// <summary>Where they begin, in the plane of the picture.</summary>
    public Wide X => Vector256.Create(x);
    public Wide Y => Vector256.Create(y);

    public void Add(Vector2 start, int pixel, int sample)
    {
        // Those that are still missing go where the first one goes, which costs nothing.
        x.AsSpan(Count, Count == 0 ? 8 : 1).Fill(start.X);
        y.AsSpan(Count, Count == 0 ? 8 : 1).Fill(start.Y);
        (Pixels[Count], Samples[Count]) = (pixel, sample);
        Count++;
    }

    public void Clear() => Count = 0;
}
