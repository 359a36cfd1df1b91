namespace Nimbrook;

public static partial class LanguageManager
{
    /// <summary>"One day left" or "5 days left": the text's form for this number, with the number in it.</summary>
    public static string Count(string key, int number) => GetText(key, number).With($"{number:n0}").Replace("{#}", $"{number:n0}");
}
