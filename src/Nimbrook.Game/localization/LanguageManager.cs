namespace Nimbrook;

/// <summary>Texts in the player's language.</summary>
public static partial class LanguageManager
{
    public static void Initialize() => NotBuilt.Yet("texts");

    /// <summary>The key itself when there is no such text.</summary>
    public static string GetText(string key) => Label.Translate?.Invoke(key) ?? key;

    /// <summary>In English, whatever the player reads: names for the program.</summary>
    public static string GetEnglish(string key) => NotBuilt.Yet<string>("texts", key);
}
