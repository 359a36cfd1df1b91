namespace Nimbrook;

/// <summary>Text files that ship with the game, by address.</summary>
static class ShippedText
{
    public static string? Get(string address)
    {
        string file = Path.Combine(Assets.Folder, address);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }
}
