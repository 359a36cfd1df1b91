using Nimbrook.Engine;
using SkiaSharp;

namespace Nimbrook.Local;

/// <summary>Takes a picture of the player's own over into the game's folder: square, small, and nothing of the file but what one sees.</summary>
static class Album
{
    const int Side = 512;                               // pixels
    const long MostBytes = 40_000_000, MostPixels = 40_000_000;     // four bytes each while it is read

    /// <summary>Answers the name of the copy, or null for what is no picture.</summary>
    public static string? Take(string file)
    {
        try
        {
            if (new FileInfo(file).Length > MostBytes) return null;

            using var codec = SKCodec.Create(file);
            if (codec == null || codec.Info is not { Width: > 0, Height: > 0 }) return null;

            var size = codec.GetScaledDimensions(Math.Min(1, (float)Side / Math.Min(codec.Info.Width, codec.Info.Height)));     // photographs can be read small
            if ((long)size.Width * size.Height > MostPixels) return null;

            using var whole = new SKBitmap(size.Width, size.Height);
            if (codec.GetPixels(whole.Info, whole.GetPixels()) != SKCodecResult.Success) return null;       // the rest of it is missing
            whole.SetImmutable();                       // so that nobody copies it

            int side = Math.Min(whole.Width, whole.Height), left = (whole.Width - side) / 2, top = (whole.Height - side) / 2;
            using var copy = SKSurface.Create(new SKImageInfo(Side, Side));
            using var picture = SKImage.FromBitmap(whole);
            copy.Canvas.DrawImage(picture, new SKRect(left, top, left + side, top + side), new SKRect(0, 0, Side, Side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            string name = $"{Guid.NewGuid():n}.png";
            using var data = copy.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
            Disk.Write(Path.Combine(App.DataFolder, "images", name), data.AsSpan());
            return name;
        }
        catch (Exception error) when (Disk.IsTrouble(error))
        {
            Log.Warn($"{file} cannot be taken over: {error.Message}");
            return null;
        }
    }
}
