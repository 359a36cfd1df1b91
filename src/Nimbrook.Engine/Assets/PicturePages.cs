namespace Nimbrook.Engine;

/// <summary>Has workers decode the pages that something shows, hands them over one a frame, and takes back what nothing shows any more.</summary>
static class PicturePages
{
    const int Workers = 3;
    const double SecondsBetweenLooks = 1, SecondsKept = 20;     // panels are opened again, and places returned to

    static readonly Dictionary<int, PicturePage> pages = [];     // that were ever wanted, by their texture
    static int working;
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
        if (complete) Parallel.ForEach(pages.Values, static page => { if (page.IsWanted) page.Decode(); });
        else BeginNext();

        while (First(static page => page.IsReady) is { } page)
        {
            page.Upload(backend);
            page.LastShown = backend.Now;
            if (!complete) break;
        }
        if (backend.Now >= nextLook) GiveBackUnseen(backend);
    }

    static void BeginNext()
    {
        while (working < Workers && First(static page => page is { IsWanted: true, IsBegun: false }) is { } next)
        {
            next.IsBegun = true;
            Interlocked.Increment(ref working);
            ThreadPool.UnsafeQueueUserWorkItem(static page =>
            {
                page.Decode();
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

    static void GiveBackUnseen(IBackend backend)
    {
        nextLook = backend.Now + SecondsBetweenLooks;
        foreach (var drawing in DrawList.Order)
        {
            if (drawing == null) continue;
            int last = 0;
            foreach (int texture in drawing.Textures)
                if (texture != last && pages.TryGetValue(last = texture, out var page)) page.LastShown = backend.Now;
        }
        foreach (var page in pages.Values)
            if (page.IsThere && backend.Now - page.LastShown > SecondsKept) page.GiveBack(backend);
    }
}
