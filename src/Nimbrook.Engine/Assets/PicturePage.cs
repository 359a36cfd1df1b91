using SkiaSharp;

namespace Nimbrook.Engine;

/// <summary>
/// One file of pictures. Its texture exists from the first time that anybody asks for it and is clear until a worker has decoded
/// the file, so nothing that was drawn has to be built again.
/// </summary>
sealed class PicturePage(string file)
{
    const int Copies = 2;                               // pictures are never drawn below a quarter of their size, and pages have narrow gaps

    static int wanted;

    readonly object decoding = new();
    byte[]? pixels;
    volatile bool isDecoded;
    int texture;

    public (int Width, int Height) Size { get; } = ReadSize(file);
    public bool IsWanted => texture != 0;
    /// <summary>Its place among those that have been asked for. What lies behind is asked for first.</summary>
    public int Turn { get; private set; } = int.MaxValue;
    /// <summary>A large picture for itself; nobody decodes it ahead of time.</summary>
    public bool IsSeldomSeen { get; init; }
    /// <summary>A worker has it, or had it.</summary>
    public bool IsBegun { get; set; }
    public bool IsReady => isDecoded && !IsThere;
    public bool IsThere { get; private set; }

    public int Texture
    {
        get
        {
            if (texture == 0) (texture, Turn) = (App.Backend.CreateTexture(Size.Width, Size.Height, []), ++wanted);
            return texture;
        }
    }

    /// <summary>On any thread. Whoever comes second waits for the first.</summary>
    public void Decode()
    {
        lock (decoding)
        {
            if (isDecoded) return;

            pixels = ReadPixels();
            if (pixels == null) Log.Error($"{Path.GetFileName(file)} is no picture");
            isDecoded = true;
        }
    }

    /// <summary>Gives the pixels away and forgets them.</summary>
    public void Upload(IBackend backend)
    {
        if (pixels != null) backend.Fill(Texture, Size.Width, Size.Height, Copies, pixels);
        pixels = null;
        IsThere = true;
    }

    /// <summary>With the smaller copies behind it: made here, they keep no frame waiting.</summary>
    unsafe byte[]? ReadPixels()
    {
        var info = new SKImageInfo(Size.Width, Size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        int length = 0;
        for (int i = 0; i <= Copies; i++) length += (info.Width >> i) * (info.Height >> i) * info.BytesPerPixel;
        var all = GC.AllocateUninitializedArray<byte>(length);
        fixed (byte* first = all)
        {
            using var codec = SKCodec.Create(file);
            if (codec?.GetPixels(info, (nint)first) != SKCodecResult.Success) return null;

            var larger = new SKPixmap(info, (nint)first);
            for (int i = 1; i <= Copies; i++)
            {
                var smaller = new SKPixmap(info.WithSize(info.Width >> i, info.Height >> i), larger.GetPixels() + larger.BytesSize);
                larger.ScalePixels(smaller, new SKSamplingOptions(SKFilterMode.Linear));
                larger = smaller;
            }
        }
        return all;
    }

    static (int, int) ReadSize(string file)
    {
        using var codec = SKCodec.Create(file);
        return codec == null ? (1, 1) : (codec.Info.Width, codec.Info.Height);
    }
}
