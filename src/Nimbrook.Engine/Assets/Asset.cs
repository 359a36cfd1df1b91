namespace Nimbrook.Engine;

/// <summary>Something that ships with the game and is found by its address.</summary>
public abstract class Asset : Thing
{
    public string Address { get; internal init; } = "";
}

/// <summary>A family of pictures: "land", "board", "interface" or "rigs".</summary>
public sealed class Atlas : Asset
{
    readonly Dictionary<string, Picture> pictures = [];

    public Picture? Get(string name) => pictures.GetValueOrDefault(name);
    internal IReadOnlyDictionary<string, Picture> Pictures => pictures;
    internal void Add(Picture picture) => pictures[picture.Address] = picture;
}

/// <summary>A recording; whoever plays it reads its file.</summary>
public sealed class Sound : Asset
{
    float seconds = -1;

    internal string File { get; init; } = "";
    public float Seconds => seconds >= 0 ? seconds : seconds = SoundLength.Of(File);
}

/// <summary>Any other file: a sheet, a map, a list of texts.</summary>
public sealed class TextFile : Asset
{
    byte[]? bytes;
    string? text;

    internal string File { get; init; } = "";
    public ReadOnlyMemory<byte> Bytes => bytes ??= System.IO.File.ReadAllBytes(File);
    public string Text => text ??= Disk.ReadText(File);

    internal void Forget() => (bytes, text) = (null, null);
}
