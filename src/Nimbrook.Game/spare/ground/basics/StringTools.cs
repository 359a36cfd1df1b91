namespace Brevin;

public static partial class StringTools
{
    /// <summary>ASCII letters, digits and underscores, at least one.</summary>
    public static bool IsStringOnlyContainEnglishNumber(this string content) => content != "" && content.All(sign => sign == '_' || char.IsAsciiLetterOrDigit(sign));

    /// <summary>The name of the file without folder and extension; empty unless it has both.</summary>
    public static string GetFileNamePath(this string path)
    {
        path = path.Replace('\\', '/');
        string name = path[(path.LastIndexOf('/') + 1)..];
        return path.Contains('/') && name.Contains('.') ? name[..name.LastIndexOf('.')] : "";
    }

    public static string Combine(params ReadOnlySpan<string?> contents) => string.Concat(contents);
}
