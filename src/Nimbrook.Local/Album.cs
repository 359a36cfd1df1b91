using Nimbrook.Engine;
using SkiaSharp;

namespace Nimbrook.Local;

/// <summary>Takes a picture of the player's own over into the game's folder: square, small, and nothing of the file but what one sees.</summary>
static class Album
{
    const int Side = 512, Largest = 12_000;             // pixels
    const long MostBytes = 40_000_000;

    /// <summary>Answers the name of the copy, or null for what is no picture.</summary>
    public static string? Take(string file)
    {
        try
        {
            if (new FileInfo(file).Length > MostBytes) return null;

            using var codec = SKCodec.Create(file);
            if (codec == null || codec.Info is not { Width: > 0 and <= Largest, Height: > 0 and <= Largest }) return null;

            using var whole = SKBitmap.Decode(codec);
            if (whole == null) return null;

            int side = Math.Min(whole.Width, whole.Height), left = (whole.Width - side) / 2, top = (whole.Height - side) / 2;
            using var copy = SKSurface.Create(new SKImageInfo(Side, Side));
            using var picture = SKImage.FromBitmap(whole);
            copy.Canvas.DrawImage(picture, new SKRect(left, top, left + side, top + side), new SKRect(0, 0, Side, Side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            string name = $"{Guid.NewGuid():n}.png";
            using var written = File.Create(Path.Combine(Directory.CreateDirectory(Path.Combine(App.DataFolder, "images")).FullName, name));
            using var data = copy.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
            data.SaveTo(written);
            return name;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{file} cannot be taken over: {error.Message}");
            return null;
        }
    }
}
