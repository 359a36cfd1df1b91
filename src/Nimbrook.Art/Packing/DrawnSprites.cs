using System.IO.Compression;
using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>
/// Sprites that were drawn before, each drawing in a file named after its <see cref="Fingerprint"/>. Several programs may use the folder at once.
/// </summary>
public sealed class DrawnSprites(string folder)
{
    const long MostBytes = 1 << 30;

    public bool Has(string key) => File.Exists(Path.Combine(folder, key));

    public Sprite[] Read(string key)
    {
        string path = Path.Combine(folder, key);
        File.SetLastWriteTimeUtc(path, DateTime.UtcNow); // what is in use is not forgotten
        using var reader = new BinaryReader(new DeflateStream(File.OpenRead(path), CompressionMode.Decompress));
        var sprites = new Sprite[reader.ReadInt32()];
        for (int i = 0; i < sprites.Length; i++)
        {
            string name = reader.ReadString();
            var pivot = new Vector2(reader.ReadSingle(), reader.ReadSingle());
            var slice = new Slice(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
            var image = new SKBitmap(new SKImageInfo(reader.ReadInt32(), reader.ReadInt32(), SKColorType.Rgba8888, SKAlphaType.Premul));
            reader.BaseStream.ReadExactly(image.GetPixelSpan());
            sprites[i] = new(name, image, pivot, slice);
        }
        return sprites;
    }

    public void Write(string key, IReadOnlyCollection<Sprite> sprites)
    {
        Directory.CreateDirectory(folder);
        string draft = Path.Combine(folder, $"{key}.{Environment.ProcessId}");
        using (var writer = new BinaryWriter(new DeflateStream(File.Create(draft), CompressionLevel.Fastest)))
        {
            writer.Write(sprites.Count);
            foreach (var (name, image, pivot, slice) in sprites)
            {
                writer.Write(name);
                writer.Write(pivot.X);
                writer.Write(pivot.Y);
                foreach (int side in (ReadOnlySpan<int>)[slice.Left, slice.Top, slice.Right, slice.Bottom, image.Width, image.Height]) writer.Write(side);
                writer.Write(image.GetPixelSpan());
            }
        }
        File.Move(draft, Path.Combine(folder, key), overwrite: true); // who looks for it meanwhile finds all of it or nothing
    }

    /// <summary>Forgets what nobody has used for longest.</summary>
    public void Tidy()
    {
        long bytes = 0;
        foreach (var file in new DirectoryInfo(folder).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc))
            if ((bytes += file.Length) > MostBytes) file.Delete();
    }
}
