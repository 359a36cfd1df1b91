namespace Nimbrook;

/// <summary>Texts in the player's language, by key. An unknown key shows itself.</summary>
public static class Texts
{
    public static string Get(string key) => Label.Translate?.Invoke(key) ?? key;
    public static string Get(string key, params ReadOnlySpan<object?> values) => string.Format(Get(key), values);
}
