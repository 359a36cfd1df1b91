using System.Numerics;
using System.Runtime.InteropServices;

namespace Nimbrook;

/// <summary>What the content of a built game looks like, so that its start notices a file that is missing or damaged.</summary>
public static class GameFiles
{
    const string List = "files.tsv";

    public static void Note(string folder) =>
        File.WriteAllLines(Path.Combine(folder, List), Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
            .Where(static name => name != List).Order(StringComparer.Ordinal).Select(name => $"{name}\t{SignOf(folder, name)}"));

    /// <summary>The first file that is not as it was, or null. Builds that only developers start have no list.</summary>
    public static string? FindDamaged(string folder)
    {
        string list = Path.Combine(folder, List);
        return File.Exists(list) ? File.ReadLines(list).Select(static line => line.Split('\t')).FirstOrDefault(file => SignOf(folder, file[0]) != file[^1])?[0] : null;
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
