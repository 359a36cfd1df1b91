namespace Nimbrook;

public static partial class QmFileHandler
{
    /// <summary>Whoever reads it meanwhile, or after the program was stopped, finds all of it or what was there before.</summary>
    public static bool WriteWhole(string path, byte[] data) => Write(path + ".new", data) && Move(path + ".new", path, overwrite: true);
    public static bool DeleteFolder(string folder, bool recursive) => Try(() => Directory.Delete(folder, recursive));
    public static bool ExistsFolder(string folder) => Directory.Exists(folder);
    public static void CreateFolder(string folder) => Directory.CreateDirectory(folder);
    public static string[] GetAllFiles(string folder) => Directory.GetFiles(folder);

    public static bool Exists(string path) => File.Exists(path);
}
