using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Has workers decode the pages that something shows, hands them over one a frame, and takes back what nothing shows any more.</summary>
static class PicturePages
{
    const int Workers = 3;
    const double SecondsBetweenLooks = 0.5, SecondsKept = 20;   // panels are opened again, and places returned to
    const float Closely = 0.7f;                         // pixels of the screen for one of the page: up to here nobody sees whether it is there in full size

    static readonly Dictionary<int, PicturePage> pages = [];     // that were ever wanted, by their texture
    static int working, known;
    static double nextLook;

    public static void Know(PicturePage page) => pages[page.Texture] = page;

    /// <summary>What was built before may come back without asking for its pages.</summary>
    public static void Want(ReadOnlySpan<int> textures)
    {
        int last = 0;
        foreach (int texture in textures)
            if (texture != last && pages.TryGetValue(last = texture, out var page)) page.Want();
    }

    /// <summary>Right before a frame is painted. A frame that nobody sees needs no pages; one that is kept waits for all of its own.</summary>
    public static void Update(IBackend backend, bool complete)
    {
        if (complete || known != pages.Count || backend.Now >= nextLook) Look(backend, complete);
        if (complete) Parallel.ForEach(pages.Values, static page => { if (page.IsMissing) page.Decode(); });
        else BeginNext();

        while (First(static page => page.MayAppear) is { } page)
        {
            Show(page, backend);
            foreach (var other in page.Together)
                if (other.IsReady) Show(other, backend);
            if (!complete) break;
        }
    }

    static void Show(PicturePage page, IBackend backend)
    {
        page.Upload(backend);
        foreach (var drawing in DrawList.Order)
            if (drawing != null && drawing.Textures.Contains(page.Texture)) drawing.LastChange = DrawList.Frame;
    }

    static void BeginNext()
    {
        while (working < Workers && First(static page => page is { IsMissing: true, IsBegun: false, IsReady: false }) is { } next)
        {
            next.IsBegun = true;
            Interlocked.Increment(ref working);
            ThreadPool.UnsafeQueueUserWorkItem(static page =>
            {
                page.Decode();
                page.IsBegun = false;
                Interlocked.Decrement(ref working);
            }, next, preferLocal: false);
        }
    }

    static PicturePage? First(Func<PicturePage, bool> isMeant)
    {
        PicturePage? first = null;
        foreach (var page in pages.Values)
            if (isMeant(page) && (first == null || page.Turn < first.Turn)) first = page;
        return first;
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
            if (page.IsThere && backend.Now - page.LastShown > SecondsKept) page.GiveBack(backend);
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
