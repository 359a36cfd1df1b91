namespace Nimbrook;

/// <summary>Names of files.</summary>
public static class QmFileUtilities
{
    public static string GetFilename(string fullpath) => Path.GetFileNameWithoutExtension(fullpath);
    public static string AddExtension(string path, string extension) => path + "." + extension;

    /// <summary>The extension to look for is given in small letters.</summary>
    public static bool HasExtension(string fullPath, string extension) => Path.GetExtension(fullPath).ToLowerInvariant() == "." + extension;
    public static bool HasSuffix(string fullPath, string suffix) => GetFilename(fullPath).EndsWith(suffix, StringComparison.Ordinal);
}
