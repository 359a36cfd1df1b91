namespace Nimbrook.Engine;

/// <summary>
/// A texture with pictures that were first shown at about the same time. As long as nobody looks closely it has half its width and height:
/// a quarter of the memory.
/// </summary>
sealed class PicturePage
{
    public const int Copies = 2;                        // pictures are never drawn below a quarter of their size
    const int Side = 2048, Step = 1 << Copies;
    const int Large = Side * Side / 4;                  // has a page of its own, which is no larger than it

    const double SecondsUntilWhole = 1.5, SecondsWhole = 8;    // what flies past the eye is not looked at; who came near may do so again

    readonly int[] filled;                              // how far down each column of steps is taken
    double closeSince, lastClose = double.NegativeInfinity;    // half of it has been too little from then until then

    public PicturePage(PicturePixels first, IBackend backend)
    {
        Size = first.IsAlone || first.Size.Width * first.Size.Height > Large ? first.Size : (Side, Side);
        filled = new int[(Size.Width + Step - 1) / Step];
        Texture = backend.CreateTexture(1, 1, new byte[4]);
        LastShown = backend.Now;
    }

    public (int Width, int Height) Size { get; }
    public int Texture { get; }
    public List<PicturePixels> Pictures { get; } = [];
    /// <summary>It has its room, in full or half size.</summary>
    public bool IsThere { get; private set; }
    public bool IsWhole { get; private set; }
    public bool WantsWhole { get; private set; }
    public double LastShown { get; private set; }

    public static int RoundUp(int pixels) => (pixels + Step - 1) / Step * Step;

    /// <summary>As high up as it fits.</summary>
    public bool TryTake(PicturePixels picture)
    {
        if (picture.IsAlone && Pictures.Count > 0) return false;

        int columns = (picture.Size.Width + Step - 1) / Step, best = -1, top = Size.Height - picture.Size.Height + 1;
        for (int column = 0; column + columns <= filled.Length;)
        {
            int lowest = 0, last = columns - 1;
            for (; last >= 0 && filled[column + last] is var taken && taken < top; last--) lowest = Math.Max(lowest, taken);
            if (last < 0) (best, top) = (column, lowest);
            column += Math.Max(last, 0) + 1;            // no place that contains the column in the way is any better
        }
        if (best < 0) return false;

        filled.AsSpan(best, columns).Fill(top + picture.Size.Height);
        picture.Lie(this, best * Step, top);
        Pictures.Add(picture);
        return true;
    }

    /// <summary>Something shows it now.</summary>
    public void See(double now, bool closely)
    {
        LastShown = now;
        if (!closely) return;

        if (now - lastClose > SecondsUntilWhole) closeSince = now;
        lastClose = now;
    }

    /// <summary>After it was seen by all. What isn't there yet comes in the right size at once.</summary>
    public void ChooseSize(double now, bool atOnce) =>
        WantsWhole = now - lastClose <= SecondsWhole && (WantsWhole || atOnce || !IsThere || lastClose - closeSince >= SecondsUntilWhole);

    public void SettleSize()
    {
        if (!IsThere) IsWhole = WantsWhole;
    }

    /// <summary>All that was on it must be written again.</summary>
    public void TakeRoom(IBackend backend, bool isWhole)
    {
        int left = isWhole ? 0 : 1;
        backend.Resize(Texture, Math.Max(1, Size.Width >> left), Math.Max(1, Size.Height >> left), Copies - left);
        (IsThere, IsWhole) = (true, isWhole);
    }

    public void GiveBack(IBackend backend)
    {
        foreach (var picture in Pictures) picture.Leave();
        backend.Delete(Texture);
    }
}
