using System.Globalization;

namespace Nimbrook;

public static partial class LocalSaveManager
{
    static readonly string[] perObject = ["CAR", "born", "DNC"];

    /// <summary>
    /// Deletes what is stored for the objects of one template. Such a key is a prefix, the template's name and the object's number;
    /// one that fits a longer template name as well belongs to that.
    /// </summary>
    public static void DelMatchErrorKey(string? param)
    {
        if (string.IsNullOrEmpty(param)) return;

        string template = param[(Array.Find(perObject, param.StartsWith)?.Length ?? 0)..];
        App.Settings.Transaction(() =>
        {
            foreach (var (key, _) in App.Settings.Entries())
                if (key.StartsWith(param, StringComparison.Ordinal) && IsNumberOf(template, key[param.Length..])) DeleteKey(key);
        });
    }

    static bool IsNumberOf(string template, string number)
    {
        if (!ulong.TryParse(number, NumberStyles.None, plain, out _)) return false;

        for (int digits = 1; digits < number.Length; digits++)
            if (MatchObjectDefinition.TryGetValue(template + number[..digits], out _)) return false;
        return true;
    }
}
