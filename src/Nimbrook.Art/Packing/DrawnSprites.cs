using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>
/// Sprites that were drawn before, as the game reads them, each drawing in a file named after its <see cref="Fingerprint"/>. Several programs may use the folder at once.
/// </summary>
public sealed class DrawnSprites(string folder)
{
    const long MostBytes = 1 << 30;
    const string Ending = ".sprites";

    public bool Has(string key) => File.Exists(PathOf(key));

    string PathOf(string key) => Path.Combine(folder, key + Ending);

    public PackedSprite[] Read(string key)
    {
        File.SetLastWriteTimeUtc(PathOf(key), DateTime.UtcNow); // what is in use is not forgotten
        using var reader = new BinaryReader(File.OpenRead(PathOf(key)));
        var sprites = new PackedSprite[reader.ReadInt32()];
        for (int i = 0; i < sprites.Length; i++)
            sprites[i] = new(reader.ReadString(), reader.ReadInt32(), reader.ReadInt32(), new(reader.ReadSingle(), reader.ReadSingle()),
                new(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32()), reader.ReadBytes(reader.ReadInt32()));
        return sprites;
    }

    public void Write(string key, IReadOnlyCollection<PackedSprite> sprites)
    {
        Directory.CreateDirectory(folder);
        string draft = $"{PathOf(key)}.{Environment.ProcessId}";
        using (var writer = new BinaryWriter(File.Create(draft)))
        {
            writer.Write(sprites.Count);
            foreach (var (name, width, height, pivot, slice, bytes) in sprites)
            {
                writer.Write(name);
                writer.Write(width);
                writer.Write(height);
                writer.Write(pivot.X);
                writer.Write(pivot.Y);
                foreach (int side in (ReadOnlySpan<int>)[slice.Left, slice.Top, slice.Right, slice.Bottom, bytes.Length]) writer.Write(side);
                writer.Write(bytes);
            }
        }
        File.Move(draft, PathOf(key), overwrite: true); // who looks for it meanwhile finds all of it or nothing
    }

    /// <summary>Forgets what nobody has used for longest.</summary>
    public void Tidy()
    {
        long bytes = 0;
        foreach (var file in new DirectoryInfo(folder).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc))
            if ((bytes += file.Length) > MostBytes) file.Delete();
    }
}
