namespace Nimbrook;

/// <summary>Text files that ship with the game, by address.</summary>
static class ShippedText
{
    public static bool Has(string address) => Find(address) != null;
    public static string? Get(string address) => Find(address) is { } file ? Disk.ReadText(file) : null;
    public static FileStream? Open(string address) => Find(address) is { } file ? File.OpenRead(file) : null;

    /// <summary>Some addresses come out of a save: none leads out of the folder.</summary>
    static string? Find(string address) =>
        !address.Contains("..", StringComparison.Ordinal) && Path.Combine(Assets.Folder, address) is var file && File.Exists(file) ? file : null;
}
