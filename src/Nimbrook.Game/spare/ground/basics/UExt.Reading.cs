using System.Globalization;
using System.Text;

namespace Nimbrook;

public static partial class UExt
{
    public static uint UInt32(this object? obj) => uint.TryParse(obj?.ToString(), CultureInfo.InvariantCulture, out uint number) ? number : 0;
    public static long ToInt64(this string? str) => long.TryParse(str, CultureInfo.InvariantCulture, out long number) ? number : 0;
    public static bool IsNumeric(this string str) => str != "" && str.All(char.IsAsciiDigit);
    public static string CutStringByLength(this string originString, int maxLength) => originString.Length > maxLength ? originString[..maxLength] : originString;
    public static string StringDelChar(this string source, params ReadOnlySpan<char> delChars)
    {
        var kept = new StringBuilder();
        foreach (char sign in source)
            if (!delChars.Contains(sign)) kept.Append(sign);
        return kept.ToString();
    }

    /// <summary>Which of the texts stands in the source, but not only at its start; -1 when none does.</summary>
    public static int StringIndexOf(this string source, params string[] inStrs) => Array.FindIndex(inStrs, text => source.IndexOf(text, StringComparison.Ordinal) > 0);

    /// <summary>The extension of a file.</summary>
    public static string FileFixName(this FileInfo file) => file.FullName[(file.FullName.LastIndexOf('.') + 1)..];

    /// <summary>A short mark of a text, not a protection.</summary>
    public static string CalculateMD5Hash(this string input) => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(Encoding.ASCII.GetBytes(input)));
    public static string GetSecondString() => TimeC.Cn.Now.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);
}
