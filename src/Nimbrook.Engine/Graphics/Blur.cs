using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What a camera saw when its blur began: soft, and kept until the blur ends, so that the world behind a panel costs nothing.</summary>
sealed class Blur
{
    const int Shrink = 4;                              // the first copy has a quarter of the picture's width and height
    const int Copies = 3;                              // each has half the size of the one before; more are softer

    static readonly Vector2[] taps = [default, new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)];   // the first covers the edges too

    readonly int[] targets = new int[Copies];
    readonly Vertex[] quads = new Vertex[taps.Length * 4];
    (int Width, int Height) taken;

    /// <summary>It is there, in the size of the picture.</summary>
    public bool IsTaken => taken == (Screen.Width, Screen.Height);

    /// <summary>Draws it over the picture, the more of it the stronger the blur.</summary>
    public void Draw(Camera camera, IBackend backend, DrawRun run)
    {
        if (!IsTaken) Take(camera, backend, run);
        Put(quads, default, camera.Blur);
        backend.Draw(quads.AsSpan(0, 4), [new Batch(targets[0], 0, 1, 0, 0, Screen.Width, Screen.Height)], Matrix3x2.Identity);
    }

    public void Release(IBackend backend)
    {
        if (taken == default) return;
        foreach (int target in targets) backend.Delete(target);
        taken = default;
    }

    void Take(Camera camera, IBackend backend, DrawRun run)
    {
        Release(backend);
        taken = (Screen.Width, Screen.Height);
        for (int i = 0; i < Copies; i++) targets[i] = backend.CreateTarget(Width(i), Height(i));

        backend.DrawInto(targets[0], new Color(0, 0, 0));
        foreach (var below in Camera.Shown)            // with what stands behind it, such as a sky
        {
            run.Paint(below, backend, Width(0), Height(0));
            if (below == camera) break;
        }
        for (int i = 1; i < Copies; i++) Soften(backend, i - 1, i);
        for (int i = Copies - 1; i > 0; i--) Soften(backend, i, i - 1);
        backend.DrawInto(0, null);
    }

    /// <summary>Copies one target into another as the mean of several, moved by half a pixel of the smaller one.</summary>
    void Soften(IBackend backend, int from, int to)
    {
        int smaller = Math.Max(from, to);
        var step = new Vector2(1f / Width(smaller), 1f / Height(smaller));
        for (int i = 0; i < taps.Length; i++) Put(quads.AsSpan(i * 4), taps[i] * step, 1f / (i + 1));
        backend.DrawInto(targets[to], null);
        backend.Draw(quads, [new Batch(targets[from], 0, taps.Length, 0, 0, Width(to), Height(to))], Matrix3x2.Identity);
    }

    /// <summary>A quad over the whole picture. Targets hold their lowest line first.</summary>
    internal static void Put(Span<Vertex> quad, Vector2 moved, float alpha)
    {
        uint color = new Color(1, 1, 1, alpha).Packed, effect = Material.NoEffect;
        for (int i = 0; i < 4; i++)
        {
            var corner = new Vector2(i % 2, i / 2);    // from the upper left one
            quad[i] = new Vertex
            {
                Position = new Vector2(corner.X * 2 - 1, 1 - corner.Y * 2) + moved,
                U = (ushort)(corner.X * 65535), V = (ushort)((1 - corner.Y) * 65535), Color = color, Effect = effect,
            };
        }
    }

    static int Width(int copy) => Math.Max(1, Screen.Width / Shrink >> copy);
    static int Height(int copy) => Math.Max(1, Screen.Height / Shrink >> copy);
}
