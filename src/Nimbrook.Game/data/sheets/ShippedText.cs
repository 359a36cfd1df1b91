namespace Nimbrook;

/// <summary>Text files that ship with the game, by address.</summary>
static class ShippedText
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "content");

    public static string? Get(string address)
    {
        string file = Path.Combine(folder, address);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }
}
