using System.Numerics;
using System.Runtime.InteropServices;

namespace Nimbrook;

/// <summary>
/// What the content of a built game looks like, so that its start notices a file that is missing or damaged. Where the game is built, each part of it is
/// a link to a folder that several games may share.
/// </summary>
public static class GameFiles
{
    const string List = "files.tsv", Held = "in-use";

    public static void Note(string folder) =>
        File.WriteAllLines(Path.Combine(folder, List), Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
            .Where(static name => name != List).Order(StringComparer.Ordinal).Select(name => $"{name}\t{SignOf(folder, name)}"));

    /// <summary>The first file that is not as it was, or null. Builds that only developers start have no list.</summary>
    public static string? FindDamaged(string folder)
    {
        string list = Path.Combine(folder, List);
        return File.Exists(list) ? File.ReadLines(list).Select(static line => line.Split('\t')).FirstOrDefault(file => SignOf(folder, file[0]) != file[^1])?[0] : null;
    }

    /// <summary>Has the next start make the part anew that holds the file. False where none is made: in a game that was copied here.</summary>
    public static bool Discard(string folder, string file)
    {
        var content = new DirectoryInfo(folder).ResolveLinkTarget(returnFinalTarget: true) ?? new DirectoryInfo(folder);
        var part = new DirectoryInfo(Path.Combine(content.FullName, file.Split('/')[0]));
        if (part.LinkTarget == null) return false;

        if (part.ResolveLinkTarget(returnFinalTarget: true) is DirectoryInfo { Exists: true } made) made.Delete(recursive: true);
        Directory.Delete(content.FullName, recursive: true);
        return true;
    }

    /// <summary>Lets games hold the folder.</summary>
    public static void AllowHolding(string folder) => File.Create(Path.Combine(folder, Held)).Dispose();

    /// <summary>As long as the answer lives nobody clears the folder away. Null where nobody would.</summary>
    public static IDisposable? Hold(string folder) => Path.Combine(folder, Held) is var held && File.Exists(held) ? new FileStream(held, FileMode.Open, FileAccess.Read, FileShare.Read) : null;

    public static bool IsHeld(string folder)
    {
        string held = Path.Combine(folder, Held);
        if (!File.Exists(held)) return false;
        try
        {
            using var alone = new FileStream(held, FileMode.Open, FileAccess.Read, FileShare.None);
            return false;
        }
        catch (IOException) { return true; }
    }

    /// <summary>Pictures, sounds and fonts are long. That they are as long as they were has to be enough.</summary>
    static string SignOf(string folder, string name)
    {
        var file = new FileInfo(Path.Combine(folder, name));
        if (!file.Exists) return "";

        return file.Extension is ".png" or ".jpg" or ".ogg" or ".wav" or ".ttf" or ".otf" ? $"{file.Length}" : $"{file.Length}-{Checksum(File.ReadAllBytes(file.FullName)):x8}";
    }

    /// <summary>Finds damage, not forgery: the player waits for it at each start.</summary>
    static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        uint sum = 0;
        foreach (ulong eight in MemoryMarshal.Cast<byte, ulong>(bytes)) sum = BitOperations.Crc32C(sum, eight);
        foreach (byte one in bytes[(bytes.Length & ~7)..]) sum = BitOperations.Crc32C(sum, one);
        return sum;
    }
}
