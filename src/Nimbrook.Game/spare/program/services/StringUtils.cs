using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Nimbrook;

public static partial class StringUtils
{
    public static bool IsAlpha(string text) => Letters.IsMatch(text);
    public static bool IsAlphaNumeric(string text) => LettersAndDigits.IsMatch(text);
    public static bool IsAlphaNumericWithUnderscore(string text) => Identifier.IsMatch(text);

    /// <summary>Deflated and written as Base64.</summary>
    public static string CompressString(string? text)
    {
        if (string.IsNullOrEmpty(text)) return "";

        using var compressed = new MemoryStream();
        using (var deflate = new DeflateStream(compressed, CompressionLevel.Optimal)) deflate.Write(Encoding.UTF8.GetBytes(text));
        return Convert.ToBase64String(compressed.ToArray());
    }

    public static string DecompressString(string? text)
    {
        if (string.IsNullOrEmpty(text)) return "";

        using var inflate = new DeflateStream(new MemoryStream(Convert.FromBase64String(text)), CompressionMode.Decompress);
        using var reader = new StreamReader(inflate, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}

/// <summary>Short digests for ids. They protect nothing.</summary>
public static class MD5Tool
{
    public static string CalculateMD5Hash(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}
