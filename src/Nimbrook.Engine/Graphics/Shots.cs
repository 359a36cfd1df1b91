using SkiaSharp;

namespace Nimbrook.Engine;

/// <summary>Pictures of the screen as PNG files.</summary>
public static class Shots
{
    static readonly List<string> wanted = [];

    /// <summary>Whether the coming frame has to be painted for a picture.</summary>
    public static bool Any => wanted.Count > 0;

    /// <summary>Saves the frame that is drawn next.</summary>
    public static void Take(string file) => wanted.Add(file);

    internal static void Save(IBackend backend)
    {
        if (!Any) return;
        using var picture = new SKBitmap(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        backend.Read(0, picture.GetPixelSpan());
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        foreach (string file in wanted)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            using var stream = File.Create(file);
            data.SaveTo(stream);
        }
        wanted.Clear();
    }
}
