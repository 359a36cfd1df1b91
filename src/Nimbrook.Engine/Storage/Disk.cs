using System.Buffers;
using System.Text;

namespace Nimbrook.Engine;

/// <summary>Files that are there whole or not at all, and what the disk says when it refuses.</summary>
public static class Disk
{
    /// <summary>It is on the disk when this returns. A refusal leaves what was there before.</summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        string unfinished = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            using (var file = File.Create(unfinished))
            {
                file.Write(bytes);
                file.Flush(StoreFolder.SurvivesPowerCuts);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished);                        // others may need its room
            throw;
        }
    }

    /// <summary>A whole text in UTF-8. In one go: File.ReadAllText asks for each 4 KB.</summary>
    public static string ReadText(string path)
    {
        using var file = File.OpenRead(path);
        byte[] room = ArrayPool<byte>.Shared.Rent((int)file.Length);
        try
        {
            ReadOnlySpan<byte> bytes = room.AsSpan(0, file.ReadAtLeast(room, (int)file.Length, throwOnEndOfStream: false)), mark = Encoding.UTF8.Preamble;
            return Encoding.UTF8.GetString(bytes.StartsWith(mark) ? bytes[mark.Length..] : bytes);
        }
        finally { ArrayPool<byte>.Shared.Return(room); }
    }

    /// <summary>The disk says no; later it may say yes.</summary>
    public static bool IsTrouble(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>Linux and macOS say 28, and for one user's share 122 and 69; Windows says 39 and 112.</summary>
    public static bool IsFull(Exception error) => error is IOException && (error.HResult & 0xFFFF) is 28 or 39 or 69 or 112 or 122;
}
