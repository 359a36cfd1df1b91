using System.Text;

namespace Brevin.Utils;

/// <summary>Named texts, kept as enciphered files, and small values in their index. What is written is there at once, and in its file soon after.</summary>
public static partial class FileCacheUtil
{
    const string FileSuffix = ".fbs", Damaged = ".damaged";
    static bool _isInit;

    /// <summary>A setting that packing and game share.</summary>
    static byte[] KeyCode => field ??= Encoding.UTF8.GetBytes(ShippedText.Get("Data/key.txt") ?? "");

    /// <summary>Empty for a file that is missing or not whole.</summary>
    public static byte[] ReadFile(string filePath) => File.Exists(filePath) && QmFileHandler.Read(filePath) is { } data ? Xxtea.Decrypt(data, KeyCode) ?? [] : [];
}
