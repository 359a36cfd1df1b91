using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What one camera sees, as one run of quads with a batch for each change of texture or clip.</summary>
sealed class DrawRun
{
    readonly record struct Cut(int X, int Y, int Width, int Height);

    Vertex[] corners = new Vertex[4096];
    Batch[] batches = new Batch[64];
    int quads, calls;
    Cut whole, cut;                                    // in pixels, and that of the last batch
    Vector2 lower, toPixels;

    public ReadOnlySpan<Vertex> Corners => corners.AsSpan(0, quads * 4);
    public ReadOnlySpan<Batch> Batches => batches.AsSpan(0, calls);

    /// <summary>Collects what lies in the camera's rectangle, for a picture of some pixels.</summary>
    public void Fill(Camera camera, int width, int height)
    {
        (quads, calls) = (0, 0);
        cut = whole = new Cut(0, 0, width, height);
        lower = camera.Lower;
        var upper = camera.Upper;
        toPixels = new Vector2(width, height) / (upper - lower);

        var covers = DrawList.Covers;
        var order = DrawList.Order;
        for (int i = 0; i < covers.Length; i++)
            if (covers[i].Meets(lower, upper) && (camera.Groups >> order[i]!.Node.Group & 1) != 0) Add(order[i]!, covers[i]);
    }

    void Add(Drawing drawing, in Cover cover)
    {
        var wanted = whole;
        if (drawing.TryGetClip(out var from, out var to))
        {
            if (!cover.Meets(from, to)) return;
            var own = Pixels(from, to);
            if (own == cut || !cover.IsWithin(from, to)) wanted = own;   // what lies inside needs no cut, nor a new batch when it is there already
        }
        cut = wanted;

        var source = drawing.Corners;
        var textures = drawing.Textures;
        if (corners.Length < quads * 4 + source.Length) Array.Resize(ref corners, Math.Max(corners.Length * 2, quads * 4 + source.Length));
        for (int first = 0; first < textures.Length;)
        {
            int end = first + 1;
            while (end < textures.Length && textures[end] == textures[first]) end++;
            if (textures[first] != 0)
            {
                source[(first * 4)..(end * 4)].CopyTo(corners.AsSpan(quads * 4));
                Extend(textures[first], end - first);
            }
            first = end;
        }
    }

    void Extend(int texture, int more)
    {
        ref var last = ref batches[Math.Max(calls - 1, 0)];
        if (calls > 0 && last.Texture == texture && new Cut(last.ClipX, last.ClipY, last.ClipWidth, last.ClipHeight) == cut)
            last = last with { Quads = last.Quads + more };
        else
        {
            if (calls == batches.Length) Array.Resize(ref batches, calls * 2);
            batches[calls++] = new Batch(texture, quads, more, cut.X, cut.Y, cut.Width, cut.Height);
        }
        quads += more;
    }

    Cut Pixels(Vector2 from, Vector2 to)
    {
        from = (from - lower) * toPixels;
        to = (to - lower) * toPixels;
        int left = Math.Clamp((int)MathF.Round(from.X), 0, whole.Width), bottom = Math.Clamp((int)MathF.Round(from.Y), 0, whole.Height);
        int right = Math.Clamp((int)MathF.Round(to.X), left, whole.Width), top = Math.Clamp((int)MathF.Round(to.Y), bottom, whole.Height);
        return new(left, bottom, right - left, top - bottom);
    }
}
