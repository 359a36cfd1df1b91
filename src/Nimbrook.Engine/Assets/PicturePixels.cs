using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Engine;

/// <summary>A piece of a texture, in the numbers of <see cref="Vertex"/>.</summary>
readonly record struct PagePlace(int Texture, ushort U0, ushort V0, ushort U1, ushort V1);

/// <summary>What is to be seen of a picture. It lies in a file, and on a page while something shows it.</summary>
/// <param name="from">Where it begins there; others may lie beside it.</param>
/// <param name="margin">Clear pixels around it. What is shown up to its edges has none, and a page to itself.</param>
sealed unsafe class PicturePixels(string file, long from, int length, int width, int height, int margin)
{
    SKBitmap[] decoded = [];                            // between the worker and the upload only: the picture, and its smaller copies
    BitArray? shape;                                    // whether anything is to be seen in each pixel of its smallest copy; known once it was decoded
    PagePlace place;
    bool isUploaded;

    /// <summary>With the margin, in the full size. On a page with others all copies begin at a whole pixel.</summary>
    public (int Width, int Height) Size { get; } = margin == 0 ? (width, height) : (PicturePage.RoundUp(width + margin * 2), PicturePage.RoundUp(height + margin * 2));
    public bool IsAlone => margin == 0;
    public PicturePage? Page { get; private set; }
    public (int X, int Y) Corner { get; private set; }

    /// <summary>Whoever asks is about to show it.</summary>
    public PagePlace Place
    {
        get
        {
            if (!IsThere) PicturePages.IsAnyMissing = true;
            return place;
        }
    }

    /// <summary>Whether it can be seen at once. If not, it will come.</summary>
    public bool IsThere
    {
        get
        {
            if (Page == null) PicturePages.Take(this);
            return isUploaded;
        }
    }

    public void Lie(PicturePage page, int x, int y)
    {
        (Page, Corner) = (page, (x, y));
        place = new(page.Texture, Share(x + margin, page.Size.Width), Share(y + margin, page.Size.Height), Share(x + margin + width, page.Size.Width), Share(y + margin + height, page.Size.Height));

        static ushort Share(int pixel, int whole) => (ushort)MathF.Round((float)pixel / whole * ushort.MaxValue);
    }

    public void Leave() => (Page, isUploaded) = (null, false);

    /// <summary>On any thread.</summary>
    public void Decode(bool isWhole)
    {
        var info = new SKImageInfo(Size.Width, Size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        var copies = new SKBitmap[PicturePage.Copies + 1];
        copies[0] = new SKBitmap(info, SKBitmapAllocFlags.ZeroPixels);
        if (!Read(copies[0])) Log.Error($"{Path.GetFileName(file)} is damaged");
        for (int i = 1; i < copies.Length; i++)
        {
            copies[i] = new SKBitmap(info.WithSize(Math.Max(1, info.Width >> i), Math.Max(1, info.Height >> i)));
            copies[i - 1].ScalePixels(copies[i], new SKSamplingOptions(SKFilterMode.Linear));
        }
        shape ??= ShapeOf(copies[^1]);
        if (!isWhole) copies[0].Dispose();
        decoded = isWhole ? copies : copies[1..];
    }

    public void Upload(IBackend backend)
    {
        int left = PicturePage.Copies + 1 - decoded.Length;
        for (int i = 0; i < decoded.Length; i++)
            using (var copy = decoded[i]) backend.Write(place.Texture, i, Corner.X >> left + i, Corner.Y >> left + i, copy.Width, copy.Height, copy.GetPixelSpan());
        (decoded, isUploaded) = ([], true);
    }

    /// <summary>
    /// Whether something is to be seen at a point, in shares of width and height from the upper left corner, or on all four sides of it: the
    /// inside of a bubble belongs to the bubble. Before anybody has seen the picture, it is full.
    /// </summary>
    public bool ShowsAt(Vector2 share)
    {
        if (shape is not { } seen) return true;

        int columns = Size.Width >> PicturePage.Copies, rows = Size.Height >> PicturePage.Copies;
        int x = (int)(margin + share.X * width) >> PicturePage.Copies, y = (int)(margin + share.Y * height) >> PicturePage.Copies;
        return Shows(x, y)
            || Range(0, x).Any(left => Shows(left, y)) && Range(x + 1, columns).Any(right => Shows(right, y))
            && Range(0, y).Any(above => Shows(x, above)) && Range(y + 1, rows).Any(below => Shows(x, below));

        bool Shows(int column, int row) => column >= 0 && column < columns && row >= 0 && row < rows && seen[row * columns + column];
        static IEnumerable<int> Range(int begin, int end) => Enumerable.Range(begin, Math.Max(0, end - begin));
    }

    bool Read(SKBitmap whole)
    {
        try
        {
            using var handle = File.OpenHandle(file);
            using var data = SKData.Create(length);
            if (RandomAccess.Read(handle, new Span<byte>((void*)data.Data, length), from) != length) return false;

            using var codec = SKCodec.Create(data);
            return codec?.GetPixels(whole.Info.WithSize(width, height), whole.GetAddress(margin, margin), whole.RowBytes, SKCodecOptions.Default) == SKCodecResult.Success;
        }
        catch (Exception error) when (Disk.IsTrouble(error)) { return false; }
    }

    static BitArray ShapeOf(SKBitmap copy)
    {
        const byte air = 64;                            // shadows, and the rim of a glow

        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(copy.GetPixelSpan());
        var shape = new BitArray(pixels.Length);
        for (int i = 0; i < pixels.Length; i++) shape[i] = pixels[i] >> 24 > air;
        return shape;
    }
}
