namespace Nimbrook;

// Numbers and texts.
public sealed partial class Globals
{
    /// <summary>A name of the enum, exactly; a number; or names with commas between them. The first value for any other text, which is logged.</summary>
    public static T GetEnumValue<T>(string enumValue) where T : struct, Enum
    {
        if (Enum.TryParse(enumValue, out T value)) return value;

        Log.Error($"Error when trying to parse enum value from string [{enumValue}] with enum type [{typeof(T).FullName}]");
        return default;
    }

    public static string FormatWithCommas(int number) => number.ToThousandthString();

    public static string StripPathToFilename(string filepath) => filepath.EndsWith('/') ? filepath : filepath[(filepath.LastIndexOf('/') + 1)..];
    public static string StripExtensionFromFilename(string filename) => filename.Contains('.') ? filename[..filename.LastIndexOf('.')] : filename;
    public static string StripPathAndFileExtension(string filepath) => StripExtensionFromFilename(StripPathToFilename(filepath));
}
