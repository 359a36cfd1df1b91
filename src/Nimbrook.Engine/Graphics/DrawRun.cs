using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// What one camera sees, as one run of quads. Each change of texture or clip costs the driver far more than some quads, so what
/// overlaps nothing in between joins an earlier batch of its kind.
/// </summary>
sealed class DrawRun
{
    readonly record struct Cut(int X, int Y, int Width, int Height);

    /// <summary>Quads of one drawing with one texture.</summary>
    record struct Piece(Drawing Drawing, int First, int Quads, int Next);

    record struct Heap(int Texture, Cut Cut, int Quads, int FirstPiece, int LastPiece);

    readonly int[] top = new int[Fields.Count];        // the last heap that has something in a field
    (Drawing Drawing, Cover Cover)[] seen = new (Drawing, Cover)[256];
    Piece[] pieces = new Piece[1024];
    Heap[] heaps = new Heap[64];
    Vertex[] corners = new Vertex[4096];
    Batch[] batches = new Batch[64];
    (Camera Camera, int Width, int Height, int Frame) looked;
    int seenCount, quads, pieceCount, heapCount;
    Cut whole;                                         // in pixels
    Vector2 lower, toPixels;
    Fields fields;

    public ReadOnlySpan<Vertex> Corners => corners.AsSpan(0, quads * 4);
    public ReadOnlySpan<Batch> Batches => batches.AsSpan(0, heapCount);

    /// <summary>What the camera sees, in the drawing order.</summary>
    public ReadOnlySpan<(Drawing Drawing, Cover Cover)> Seen => seen.AsSpan(0, seenCount);

    /// <summary>All that lies in the camera's rectangle, for a picture of some pixels.</summary>
    public void Paint(Camera camera, IBackend backend, int width, int height, Differences? parts = null)
    {
        Look(camera, width, height);
        Fill(parts: parts);
        backend.Draw(Corners, Batches, camera.View);
    }

    /// <summary>Only finds out what it sees.</summary>
    public void Look(Camera camera, int width, int height)
    {
        if (looked == (camera, width, height, DrawList.Frame)) return;

        looked = (camera, width, height, DrawList.Frame);
        whole = new Cut(0, 0, width, height);
        lower = camera.Lower;
        var upper = camera.Upper;
        toPixels = new Vector2(width, height) / (upper - lower);
        fields = new Fields(camera);

        seenCount = 0;
        var covers = DrawList.Covers;
        var order = DrawList.Order;
        for (int i = 0; i < covers.Length; i++)
        {
            if (!covers[i].Meets(lower, upper) || (camera.Groups >> order[i]!.Node.Group & 1) == 0) continue;

            if (seenCount == seen.Length) Array.Resize(ref seen, seenCount * 2);
            seen[seenCount++] = (order[i]!, covers[i]);
        }
    }

    /// <summary>Takes all that was seen, or only what a still picture holds, or only what it doesn't; and of that only what reaches into some parts of the picture.</summary>
    public void Fill(StillPicture? still = null, bool holds = false, Differences? parts = null)
    {
        (quads, pieceCount, heapCount) = (0, 0, 0);
        top.AsSpan().Clear();
        foreach (ref readonly var one in Seen)
            if ((still == null || still.Holds(one.Drawing) == holds) && parts?.Any(fields.Of(one.Cover)) != false) Add(one.Drawing, one.Cover);
        LayOut();
    }

    void Add(Drawing drawing, in Cover cover)
    {
        var cut = whole;
        bool isWhole = true;                           // what lies inside its clip needs none, but may lie beside those that do
        if (drawing.TryGetClip(out var from, out var to))
        {
            if (!cover.Meets(from, to)) return;
            cut = Pixels(from, to);
            isWhole = cover.IsWithin(from, to);
        }

        var textures = drawing.Textures;
        for (int first = 0; first < textures.Length;)
        {
            int end = first + 1;
            while (end < textures.Length && textures[end] == textures[first]) end++;
            if (textures[first] != 0) Put(new(drawing, first, end - first, -1), textures[first], cover, cut, isWhole);
            first = end;
        }
    }

    /// <summary>On the first heap of its kind that is drawn after all that lies below.</summary>
    void Put(Piece piece, int texture, in Cover cover, Cut cut, bool isWhole)
    {
        var area = fields.Of(cover);
        int number = 0;
        for (int row = area.First; row < area.End; row += Fields.Columns)
            foreach (int below in top.AsSpan(row, area.Width)) number = Math.Max(number, below);
        while (number < heapCount && !(heaps[number].Texture == texture && (heaps[number].Cut == cut || isWhole && heaps[number].Cut == whole))) number++;
        for (int row = area.First; row < area.End; row += Fields.Columns) top.AsSpan(row, area.Width).Fill(number);

        if (pieceCount == pieces.Length) Array.Resize(ref pieces, pieceCount * 2);
        if (number == heapCount)
        {
            if (heapCount == heaps.Length) Array.Resize(ref heaps, heapCount * 2);
            heaps[heapCount++] = new(texture, isWhole ? whole : cut, 0, pieceCount, pieceCount);
        }
        ref var heap = ref heaps[number];
        pieces[heap.LastPiece].Next = pieceCount;
        pieces[pieceCount] = piece;
        heap.LastPiece = pieceCount++;
        heap.Quads += piece.Quads;
        quads += piece.Quads;
    }

    void LayOut()
    {
        if (corners.Length < quads * 4) corners = new Vertex[Math.Max(corners.Length * 2, quads * 4)];
        if (batches.Length < heapCount) batches = new Batch[heaps.Length];
        int first = 0;
        for (int i = 0; i < heapCount; i++)
        {
            ref readonly var heap = ref heaps[i];
            batches[i] = new Batch(heap.Texture, first, heap.Quads, heap.Cut.X, heap.Cut.Y, heap.Cut.Width, heap.Cut.Height);
            for (int next = heap.FirstPiece; next >= 0; next = pieces[next].Next)
            {
                ref readonly var piece = ref pieces[next];
                piece.Drawing.Corners.Slice(piece.First * 4, piece.Quads * 4).CopyTo(corners.AsSpan(first * 4));
                first += piece.Quads;
            }
        }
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
