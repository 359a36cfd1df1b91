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

    /// <summary>The disk says no; later it may say yes.</summary>
    public static bool IsTrouble(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>Linux and macOS say 28, and for one user's share 122 and 69; Windows says 39 and 112.</summary>
    public static bool IsFull(Exception error) => error is IOException && (error.HResult & 0xFFFF) is 28 or 39 or 69 or 112 or 122;
}
