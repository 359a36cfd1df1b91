namespace Nimbrook.Engine;

/// <summary>Decodes pages on workers ahead of time, first those that somebody draws, and hands them over one a frame.</summary>
static class PicturePages
{
    const int Workers = 3;

    static readonly List<PicturePage> pages = [];
    static int working, there;

    public static void Add(PicturePage page) => pages.Add(page);

    /// <summary>Right before a frame is painted. A frame that nobody sees needs no pages; one that is kept waits for all of its own.</summary>
    public static void Update(IBackend backend, bool complete)
    {
        if (there == pages.Count) return;

        if (complete) DecodeWanted();
        else BeginNext();

        while (First(static page => page.IsReady) is { } page)
        {
            page.Upload(backend);
            there++;
            if (!complete) return;
        }
    }

    static void DecodeWanted() => Parallel.ForEach(pages, page => { if (page.IsWanted) page.Decode(); });

    static void BeginNext()
    {
        while (working < Workers && First(static page => !page.IsBegun && (page.IsWanted || !page.IsSeldomSeen)) is { } next)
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

    /// <summary>The one that was asked for first, else any that nobody has asked for.</summary>
    static PicturePage? First(Func<PicturePage, bool> isMeant)
    {
        PicturePage? first = null;
        foreach (var page in pages)
            if (isMeant(page) && (first == null || page.Turn < first.Turn)) first = page;
        return first;
    }
}
