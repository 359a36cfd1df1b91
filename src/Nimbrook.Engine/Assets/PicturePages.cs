using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// Finds a place for whatever is about to be shown, has workers decode it, and takes back the pages that nothing shows any more. What is seen
/// together so comes to lie together, and only that is in memory.
/// </summary>
static class PicturePages
{
    const int Workers = 3;
    const double SecondsBetweenLooks = 0.5, SecondsKept = 20;   // panels are opened again, and places returned to
    const float Closely = 0.7f;                         // pixels of the screen for one of the page: up to here nobody sees whether it is there in full size

    /// <summary>What appears in one frame, so that no figure is seen in parts.</summary>
    /// <param name="Resized">All of this page, in its other size.</param>
    /// <param name="Newcomers">Who waits for it.</param>
    sealed record Group(PicturePixels[] Pictures, PicturePage? Resized, Task Decoding, List<Newcomers> Newcomers);

    static readonly Dictionary<int, PicturePage> pages = [];     // by their texture
    static readonly List<PicturePixels> wanted = [];    // have a place, and nobody decodes them yet
    static List<Newcomers> waiting = [];               // for these
    static Group? coming;
    static int known;
    static double nextLook;

    /// <summary>Somebody has asked for a picture that isn't there yet, since the last frame that was painted.</summary>
    public static bool IsAnyMissing { get; set; }

    /// <summary>On the first page with room.</summary>
    public static void Take(PicturePixels picture)
    {
        wanted.Add(picture);
        foreach (var page in pages.Values)
            if (page.TryTake(picture)) return;

        var added = new PicturePage(picture, App.Backend);
        pages[added.Texture] = added;
        added.TryTake(picture);
    }

    /// <summary>Right before a frame is painted. A frame that nobody sees needs no pages; one that is kept waits for all of its own. Answers whether they are there.</summary>
    public static bool Update(IBackend backend, bool complete)
    {
        if (complete || known != pages.Count || backend.Now >= nextLook) Look(backend, complete);
        if (Newcomers.Take() is { } newcomers)
        {
            if (IsAnyMissing && wanted.Count > 0) waiting.Add(newcomers);
            else if (IsAnyMissing && coming is { Resized: null }) coming.Newcomers.Add(newcomers);
            else newcomers.Appear();
        }
        IsAnyMissing = false;
        while ((coming ??= Next()) is { } group)
        {
            if (complete) group.Decoding.Wait();
            if (!group.Decoding.IsCompleted) return false;

            coming = null;
            Show(group, backend);
        }
        return true;
    }

    static Group? Next()
    {
        if (wanted.Count > 0)
        {
            PicturePixels[] pictures = [.. wanted];
            wanted.Clear();
            foreach (var picture in pictures) picture.Page!.SettleSize();
            var group = new Group(pictures, null, Decode(pictures, isResized: false), waiting);
            waiting = [];
            return group;
        }
        foreach (var page in pages.Values)
            if (page.IsThere && page.WantsWhole != page.IsWhole) return new([.. page.Pictures], page, Decode([.. page.Pictures], isResized: true), []);
        return null;
    }

    static Task Decode(PicturePixels[] pictures, bool isResized) => Tasks.RunBeside(() =>
        Parallel.ForEach(pictures, new ParallelOptions { MaxDegreeOfParallelism = Workers }, picture => picture.Decode(picture.Page!.IsWhole != isResized)));

    static void Show(Group group, IBackend backend)
    {
        group.Resized?.TakeRoom(backend, !group.Resized.IsWhole);
        foreach (var picture in group.Pictures)
        {
            if (!picture.Page!.IsThere) picture.Page.TakeRoom(backend, picture.Page.IsWhole);
            picture.Upload(backend);
        }
        foreach (var newcomers in group.Newcomers) newcomers.Appear();
        foreach (var drawing in DrawList.Order)
            if (drawing != null && Shows(drawing, group.Pictures)) drawing.LastChange = drawing.LastPaint = DrawList.Frame;
    }

    static bool Shows(Drawing drawing, PicturePixels[] pictures)
    {
        for (int i = 0; i < drawing.Textures.Length; i++)
        {
            var quad = drawing.Corners.Slice(i * 4, 4);
            int u = (quad[0].U + quad[3].U) / 2, v = (quad[0].V + quad[3].V) / 2;
            foreach (var picture in pictures)
                if (picture.Place is var place && place.Texture == drawing.Textures[i] && u >= place.U0 && u <= place.U1 && v >= place.V0 && v <= place.V1) return true;
        }
        return false;
    }

    /// <summary>Finds out which pages are shown, and which of them closely.</summary>
    static void Look(IBackend backend, bool complete)
    {
        (nextLook, known) = (backend.Now + SecondsBetweenLooks, pages.Count);
        bool isPassing = backend.Now < Frame.HurriesUntil;           // who waits for a place is there sooner without all pixels of the title
        foreach (var drawing in DrawList.Order)
        {
            if (drawing == null) continue;

            float scale = -1;                           // pixels for a unit of the world, once somebody asks
            int last = 0;
            for (int i = 0; i < drawing.Textures.Length; i++)
            {
                if (drawing.Textures[i] == last || !pages.TryGetValue(last = drawing.Textures[i], out var page)) continue;

                if (scale < 0) scale = isPassing || drawing.IsSoft ? 0 : Scale(drawing);
                page.See(backend.Now, closely: scale * UnitsForPixel(drawing.Corners.Slice(i * 4, 4), page.Size) > Closely);
            }
        }
        foreach (var page in pages.Values)
        {
            page.ChooseSize(backend.Now, atOnce: complete);
            if (coming != null || wanted.Count > 0 || backend.Now - page.LastShown <= SecondsKept) continue;

            page.GiveBack(backend);
            pages.Remove(page.Texture);                 // which a dictionary allows while it is gone through
            Drawing.RedrawHidden();
        }
    }

    /// <summary>As the camera shows it that looks most closely; 0 when none sees it.</summary>
    static float Scale(Drawing drawing)
    {
        float most = 0;
        for (int i = Renderer.Hidden; i < Camera.Shown.Count; i++)
            if (Camera.Shown[i] is var camera && camera.Sees(drawing)) most = MathF.Max(most, Screen.Height / (camera.HalfHeight * 2));
        return most;
    }

    /// <summary>How large a quad shows one pixel of its page.</summary>
    static float UnitsForPixel(ReadOnlySpan<Vertex> quad, (int Width, int Height) page)
    {
        return MathF.Max(Along(quad[0], quad[1]), Along(quad[0], quad[2]));

        float Along(Vertex from, Vertex to)
        {
            float pixels = new Vector2((to.U - from.U) * page.Width, (to.V - from.V) * page.Height).Length() / ushort.MaxValue;
            return pixels < 1 ? 0 : Vector2.Distance(from.Position, to.Position) / pixels;
        }
    }
}
