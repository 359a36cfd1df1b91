namespace Nimbrook;

/// <summary>Files whose loss is no misfortune, such as pictures that were fetched: what fails is logged, and the answer says so.</summary>
public static partial class QmFileHandler
{
    public static bool Write(string path, byte[] data) => Try(() => File.WriteAllBytes(path, data));

    public static bool Delete(string path) => Try(() => File.Delete(path));
    public static bool Move(string fromPath, string toPath, bool overwrite = false) => Try(() => File.Move(fromPath, toPath, overwrite));
    public static bool Copy(string fromPath, string toPath) => Try(() => File.Copy(fromPath, toPath, overwrite: true));

    public static byte[]? Read(string path)
    {
        byte[]? data = null;
        return Try(() => data = File.ReadAllBytes(path)) ? data : null;
    }

    static bool Try(Action work)
    {
        try { work(); }
        catch (Exception error) when (Disk.IsTrouble(error))
        {
            Log.Error(error);
            return false;
        }
        return true;
    }
}
