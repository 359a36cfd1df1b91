using System.Collections;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Nimbrook.Engine;

/// <summary>
/// One file of pictures. It belongs to whatever shows one of them: its texture is clear until a worker has decoded the file, and again
/// once nothing has shown it for a while. The texture itself stays, so nothing that was drawn has to be built again.
/// As long as nobody looks closely it holds half the width and height: a quarter of the memory.
/// </summary>
sealed unsafe class PicturePage(string file)
{
    const int Copies = 2;                               // pictures are never drawn below a quarter of their size, and pages have narrow gaps

    const double SecondsUntilWhole = 1.5, SecondsWhole = 8;    // what flies past the eye is not looked at; who came near may do so again

    static int wanted;

    readonly object decoding = new();
    byte* pixels;                                       // between the worker and the upload only
    volatile bool isDecoded;
    bool isWhole;                                       // in full size, of what is there or was decoded
    BitArray? shape;                                    // whether anything is to be seen in each pixel of its smallest copy; known once it was decoded
    double closeSince, lastClose = double.NegativeInfinity;    // half of it has been too little from then until then

    public (int Width, int Height) Size { get; } = ReadSize(file);
    /// <summary>0 until anybody asks for it.</summary>
    public int Texture { get; private set; }
    public bool IsWanted { get; private set; }
    /// <summary>Its place among those that are wanted. What lies behind is asked for first.</summary>
    public int Turn { get; private set; }
    /// <summary>Somebody waits for it, or for the other size.</summary>
    public bool IsMissing => IsWanted && !(IsThere && isWhole == WantsWhole);
    /// <summary>A worker has it.</summary>
    public bool IsBegun { get; set; }
    public bool IsReady => isDecoded;
    /// <summary>Others hold parts of the same figures, and a figure appears only whole.</summary>
    public PicturePage[] Together { get; set; } = [];
    public bool MayAppear => isDecoded && Array.TrueForAll(Together, static other => other.IsReady || !other.IsMissing);
    public bool IsThere { get; private set; }
    public bool WantsWhole { get; private set; }
    public double LastShown { get; private set; }

    /// <summary>Something is about to show it.</summary>
    public int Want()
    {
        if (Texture == 0)
        {
            Texture = App.Backend.CreateTexture(Size.Width, Size.Height, []);
            PicturePages.Know(this);
        }
        if (!IsWanted) (IsWanted, Turn) = (true, ++wanted);
        return Texture;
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

    /// <summary>
    /// Whether something is to be seen at a point of a picture that lies on it, or on all four sides of the point: the inside of a bubble belongs
    /// to the bubble. All as shares of its width and height. Before anybody has seen the page, it is full.
    /// </summary>
    public bool ShowsAt(Vector2 point, Vector2 from, Vector2 to)
    {
        if (shape is not { } seen) return true;

        var size = new Vector2(Size.Width >> Copies, Size.Height >> Copies);
        var (at, first, last) = (point * size, from * size, to * size);
        var (x, y) = ((int)at.X, (int)at.Y);
        return Shows(x, y)
            || Range((int)first.X + 1, x).Any(left => Shows(left, y)) && Range(x, (int)last.X).Any(right => Shows(right, y))
            && Range((int)first.Y + 1, y).Any(above => Shows(x, above)) && Range(y, (int)last.Y).Any(below => Shows(x, below));

        bool Shows(int column, int row) => row * (int)size.X + column is var i && i >= 0 && i < seen.Length && seen[i];
        static IEnumerable<int> Range(int begin, int end) => Enumerable.Range(begin, Math.Max(0, end - begin));
    }

    /// <summary>On any thread. Whoever comes second waits for the first.</summary>
    public void Decode()
    {
        lock (decoding)
        {
            if (isDecoded || !IsMissing) return;

            isWhole = WantsWhole;
            pixels = ReadPixels();
            if (pixels == null) Log.Error($"{Path.GetFileName(file)} is no picture");
            isDecoded = true;
        }
    }

    /// <summary>Gives the pixels away and forgets them.</summary>
    public void Upload(IBackend backend)
    {
        LastShown = backend.Now;
        if (IsThere) backend.Clear(Texture, Copies);       // it had the other size
        int left = isWhole ? 0 : 1;
        if (pixels != null) backend.Fill(Texture, Size.Width >> left, Size.Height >> left, Copies - left, new ReadOnlySpan<byte>(pixels, Length(Copies + 1))[Length(left)..]);
        NativeMemory.Free(pixels);
        pixels = null;
        IsThere = true;
        isDecoded = false;
    }

    /// <summary>Until somebody wants it again.</summary>
    public void GiveBack(IBackend backend)
    {
        backend.Clear(Texture, Copies);
        IsThere = IsWanted = false;
    }

    /// <summary>Of so many sizes, from the full one on.</summary>
    int Length(int sizes)
    {
        int pixels = 0;
        for (int i = 0; i < sizes; i++) pixels += (Size.Width >> i) * (Size.Height >> i);
        return pixels * 4;
    }

    /// <summary>With the smaller copies behind it: made here, they keep no frame waiting.</summary>
    byte* ReadPixels()
    {
        var info = new SKImageInfo(Size.Width, Size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        byte* all = (byte*)NativeMemory.Alloc((nuint)Length(Copies + 1));
        using var codec = SKCodec.Create(file);
        if (codec?.GetPixels(info, (nint)all) != SKCodecResult.Success)
        {
            NativeMemory.Free(all);
            return null;
        }

        var larger = new SKPixmap(info, (nint)all);
        for (int i = 1; i <= Copies; i++)
        {
            var smaller = new SKPixmap(info.WithSize(info.Width >> i, info.Height >> i), larger.GetPixels() + larger.BytesSize);
            larger.ScalePixels(smaller, new SKSamplingOptions(SKFilterMode.Linear));
            larger = smaller;
        }
        shape ??= ShapeOf(larger);
        return all;
    }

    static BitArray ShapeOf(SKPixmap copy)
    {
        const byte air = 64;                            // shadows, and the rim of a glow

        var pixels = copy.GetPixelSpan<uint>();
        var shape = new BitArray(pixels.Length);
        for (int i = 0; i < pixels.Length; i++) shape[i] = pixels[i] >> 24 > air;
        return shape;
    }

    static (int, int) ReadSize(string file)
    {
        using var codec = SKCodec.Create(file);
        return codec == null ? (1, 1) : (codec.Info.Width, codec.Info.Height);
    }
}
