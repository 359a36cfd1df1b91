/*
 * Keeps texts by name in memory and in encrypted files, with an index that lists the names.
 * LoadCacheFileName fills the memory from the index and the files; after that ReadContent answers
 * from memory alone. WriteContent changes the memory at once and leaves the file to the queue of
 * OperatorDispatcher. WriteLocal and ReadLocal deal with small values that live in the index
 * itself.
 */
using System.Collections.Concurrent;
using System.Text;

namespace Brevin.Utils;

public static partial class FileCacheUtil
{
    static readonly ConcurrentDictionary<string, byte[]> cacheDict = [];
    static FileLister _mFileList = new();

    public static bool IsAllSaved => OperatorDispatcher.I.IsAllSaved;

    /// <summary>
    /// CreateDirectory does nothing if the folder exists, so each path built from here has its
    /// folder.
    /// </summary>
    public static string GetCacheFolder() => Directory.CreateDirectory(Path.Combine(App.DataFolder, "BrevinCacheData")).FullName;
    public static string GETConfigPath() => Path.Combine(GetCacheFolder(), "FileCache.ini");
    public static string GETFilePath(string fileName) => Path.Combine(GetCacheFolder(), fileName + FileSuffix);

    /// <summary>Once a run.</summary>
    public static void LoadCacheFileName()
    {
        if (_isInit) return;

        // Set before the work, so a missing or damaged index is not tried again in this run.
        _isInit = true;
        string index = GETConfigPath();
        if (!File.Exists(index)) return;

        if (FileLister.Read(ReadFileToString(index)) is not { } list)
        {
            Log.Warn("the list of cached files is damaged, and put aside");
            // The damaged index stays under another name, and the run goes on with an empty list,
            // which the next WriteIndex saves.
            QmFileHandler.Move(index, index + Damaged, overwrite: true);
            return;
        }
        _mFileList = list;
        // The names come from a text on disk and are checked before they become paths. Files
        // without content are passed over, so ReadContent reports them as not there.
        foreach (string name in list.FileHash.Where(IsName))
            if (ReadFile(GETFilePath(name)) is { Length: > 0 } content) cacheDict[name] = content;
    }

    public static string ReadFileToString(string filePath) => Encoding.UTF8.GetString(ReadFile(filePath));
    public static bool WriteFile(string filePath, string content) => WriteFile(filePath, Encoding.UTF8.GetBytes(content));

    /// <summary>
    /// Both overloads end here, as does the index, so everything on disk is encrypted with the same
    /// KeyCode.
    /// </summary>
    public static bool WriteFile(string filePath, byte[] content) => QmFileHandler.WriteWhole(filePath, Xxtea.Encrypt(content, KeyCode));

    public static void WriteContent(string fileName, string? content)
    {
        if (content == null) return;
        if (!IsName(fileName)) { Log.Warn($"'{fileName}' is no name for a cached file"); return; }

        byte[] bytes = Encoding.UTF8.GetBytes(content);
        cacheDict[fileName] = bytes;
        // ReadContent already finds the new text while the file still waits; until the queue has
        // run, IsAllSaved tells of it.
        OperatorDispatcher.I.AddActionToQueue(() => WriteLocalCache(fileName, bytes));
    }

    public static void WriteLocalCache(string fileName, byte[] content)
    {
        // The file comes first, so the index never gains a name whose writing failed. Add is false
        // for a known name, which saves writing the index again.
        if (WriteFile(GETFilePath(fileName), content) && _mFileList.FileHash.Add(fileName)) WriteIndex();
    }

    public static void ReadContent(string fileName, out string? message, out bool isExisted)
    {
        isExisted = cacheDict.TryGetValue(fileName, out byte[]? content);
        message = isExisted ? Encoding.UTF8.GetString(content!) : null;
    }

    /// <summary>It can be read a frame later.</summary>
    public static void WriteLocal(string key, string value) => OperatorDispatcher.I.AddActionToQueue(() =>
    {
        _mFileList.LocalDatabase[key] = value;
        WriteIndex();
    });

    public static bool ReadLocal(string key, out string msg)
    {
        // The result tells a missing key from a stored empty text, since msg is "" for both.
        bool isThere = _mFileList.LocalDatabase.TryGetValue(key, out string? value);
        msg = value ?? "";
        return isThere;
    }

    static void WriteIndex() => WriteFile(GETConfigPath(), _mFileList.ToJson());

    /// <summary>It must not lead out of the folder.</summary>
    static bool IsName(string fileName) => fileName != "" && fileName.AsSpan().IndexOfAny("/\\:\0") < 0;
}
