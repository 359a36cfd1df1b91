using System.IO.Compression;
using System.Text;

namespace Nimbrook;

public static partial class QmSaveLoad
{
    /// <summary>Old files by their keys, in the present form. What cannot be read is named in the log and left out.</summary>
    public static Dictionary<string, QmSyncObject> DeserializeSaveDataIntoSyncObjects(IReadOnlyDictionary<string, byte[]> saveData)
    {
        var present = new Dictionary<string, QmSyncObject>(saveData.Count);
        foreach (var (key, bytes) in saveData)
            if (key == "Level_Home_homeStats") continue;   // a copy
            else if (Deserialize(bytes, GetDataType(key)) is ISyncObject record) present[key] = record.Export();
            else Log.Error($"[MIGRATE] Failed to deserialize: {key}");
        return present;
    }

    public static string Compress(string str)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionMode.Compress)) gzip.Write(Encoding.UTF8.GetBytes(str));
        return Convert.ToBase64String(packed.ToArray());
    }

    public static bool IsGZipped(byte[] data) => data is [0x1F, 0x8B, ..];

    public static byte[]? TryConvertFromBase64(string base64Str)
    {
        byte[] bytes = new byte[base64Str.Length];
        return Convert.TryFromBase64String(base64Str, bytes, out int length) ? bytes[..length] : null;
    }
}
