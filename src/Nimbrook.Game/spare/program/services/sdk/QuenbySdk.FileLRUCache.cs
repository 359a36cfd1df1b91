using System.Text;

namespace Nimbrook;

public static partial class QuenbySdk
{
    /// <summary>
    /// Files from the network, kept in a folder under the digest of their address. When there are too many, the one goes that was not asked
    /// for the longest. An index beside them keeps their order for the next start.
    /// </summary>
    public sealed class FileLRUCache(int maxCapacity)
    {
        const string CACHE_FILE = "filedirmeta", SPLIT_FLAG = "@^@", KEY_VALUE_SPLIT_FLAG = "^_^";
        const int LongestError = 1000;                  // bytes; what somebody wants is longer

        static readonly string defFilePath = Path.Combine(App.DataFolder, "filecache");

        readonly List<string> names = ReadIndex();      // the last used first

        public static bool FileDownloaded(string url) => File.Exists(PathOf(CalculateMD5Hash(url)));

        static string PathOf(string name) => Path.Combine(defFilePath, name);

        /// <summary>Calls back with the path and what is in the file, or with null when it is not to be had.</summary>
        public async Task DownloadFile(string url, Action<string, byte[]?>? resultEvent)
        {
            if (url == "") { resultEvent?.Invoke("", null); return; }

            string name = CalculateMD5Hash(url), path = PathOf(name);
            byte[]? kept = Read(path), data = kept ?? await Fetch(url);
            if (data != null && (kept != null || QmFileHandler.WriteWhole(path, data))) MoveToFront(name);
            resultEvent?.Invoke(path, data);
        }

        /// <summary>The same for any file of this device.</summary>
        public static void LoadLocalFile(string filePath, Action<string, byte[]?>? resultEvent) => resultEvent?.Invoke(filePath, Read(filePath));

        static byte[]? Read(string path) => File.Exists(path) && QmFileHandler.Read(path) is { Length: > LongestError } data ? data : null;

        static async Task<byte[]?> Fetch(string url)
        {
            if (await Web.Get(url) is { Length: > LongestError } data) return data;

            Log.Warn("Download File error, url: " + url);
            return null;
        }

        void MoveToFront(string name)
        {
            names.Remove(name);
            names.Insert(0, name);
            for (; names.Count > maxCapacity; names.RemoveAt(names.Count - 1)) QmFileHandler.Delete(PathOf(names[^1]));
            QmFileHandler.WriteWhole(PathOf(CACHE_FILE), Encoding.UTF8.GetBytes(string.Join(SPLIT_FLAG, names.Select(static name => name + KEY_VALUE_SPLIT_FLAG + PathOf(name)))));
        }

        /// <summary>Only names that this cache gives are taken: another one could lead to any file, which would be deleted one day.</summary>
        static List<string> ReadIndex()
        {
            try
            {
                Directory.CreateDirectory(defFilePath);
                return File.Exists(PathOf(CACHE_FILE))
                    ? [.. File.ReadAllText(PathOf(CACHE_FILE)).Split(SPLIT_FLAG).Select(static entry => entry.Split(KEY_VALUE_SPLIT_FLAG)[0]).Where(IsName).Distinct()] : [];
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Error(error, "FileLRUCache init error");
                return [];
            }
        }

        static bool IsName(string name) => name.Length == 32 && name.All(char.IsAsciiHexDigitLower) && File.Exists(PathOf(name));
    }
}
