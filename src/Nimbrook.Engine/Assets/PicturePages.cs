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

        foreach (var page in pages)
        {
            if (!page.IsReady) continue;

            page.Upload(backend);
            there++;
            if (!complete) return;
        }
    }

    static void DecodeWanted() => Parallel.ForEach(pages, page => { if (page.IsWanted) page.Decode(); });

    static void BeginNext()
    {
        while (working < Workers && (pages.Find(page => page.IsWanted && !page.IsBegun) ?? pages.Find(page => !page.IsBegun && !page.IsSeldomSeen)) is { } next)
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
}
