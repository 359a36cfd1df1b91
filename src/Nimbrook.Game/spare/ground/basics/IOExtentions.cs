/*
 * Wraps file and folder calls so that callers need not check first what exists.
 */
namespace Brevin;

/// <summary>Folders and files that may be there already, or not yet.</summary>
public static class IOExtentions
{
    public static string CreateDirIfNotExists(this string dirFullPath)
    {
        // Does nothing to a folder that is there; the path comes back for chaining.
        Directory.CreateDirectory(dirFullPath);
        return dirFullPath;
    }

    public static void DeleteDirIfExists(this string dirFullPath)
    {
        // Takes everything inside along.
        if (Directory.Exists(dirFullPath)) Directory.Delete(dirFullPath, recursive: true);
    }

    public static void EmptyDirIfExists(this string dirFullPath)
    {
        dirFullPath.DeleteDirIfExists();
        // The folder exists afterwards even if it was missing before.
        Directory.CreateDirectory(dirFullPath);
    }

    public static bool DeleteFileIfExists(this string fileFullPath)
    {
        if (!File.Exists(fileFullPath)) return false;

        File.Delete(fileFullPath);
        return true;
    }

    /// <summary>
    /// If the second path is rooted, it replaces the first altogether.
    /// </summary>
    public static string CombinePath(this string selfPath, string toCombinePath) => Path.Combine(selfPath, toCombinePath);
}
