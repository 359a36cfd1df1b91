namespace Nimbrook;

public enum SupportedLanguage { EN = 10, DE = 15, ES = 34, FR = 14, IT = 21, CH = 40, JP = 22, KR = 23, RU = 30 }

/// <summary>The texts about data and privacy. They follow the computer's language, not that of the game.</summary>
public sealed class Translator
{
    const string Sheet = "PrivacyPhrases", KeyColumn = "Key";

    static Translator? instance;

    readonly Dictionary<string, string> phraseMap;

    Translator(SupportedLanguage language)
    {
        Language = language;
        phraseMap = new ExcelTextDatabase().InitByResources(Sheet).Rows.ToDictionary(static row => row.Cell(KeyColumn).String, row => row.Cell($"{language}").String.Replace("\\n", "\n"));
    }

    public static Translator Instance => instance ??= new(SupportedLanguage.EN);

    public SupportedLanguage Language { get; }
    public IReadOnlyCollection<string> Keys => phraseMap.Keys;

    /// <summary>Some signs are drawn differently in each of these languages. Empty where the game's own fonts have them all.</summary>
    public string CustomFont => Language switch
    {
        SupportedLanguage.CH => "NotoSansSC",
        SupportedLanguage.JP => "NotoSansJP",
        SupportedLanguage.KR => "NotoSansKR",
        _ => "",
    };

    /// <summary>What is unknown is seen in braces.</summary>
    public string GetPhrase(string key, params object[] parameters) =>
        !phraseMap.TryGetValue(key, out string? text) ? $"{{{key}}}" : parameters.Length > 0 ? string.Format(text, parameters) : text;

    public static void SwitchTranslation(SupportedLanguage language)
    {
        if (Instance.Language != language) instance = new(language);
    }

    /// <summary>By a name such as "de" or "zh-TW". Who reads none of ours gets English.</summary>
    public static void SwitchTranslationViaSystemLanguage(string name) => SwitchTranslation(name.Split('-') switch
    {
        ["de", ..] => SupportedLanguage.DE,
        ["es", ..] => SupportedLanguage.ES,
        ["fr", ..] => SupportedLanguage.FR,
        ["it", ..] => SupportedLanguage.IT,
        ["ja", ..] => SupportedLanguage.JP,
        ["ko", ..] => SupportedLanguage.KR,
        ["ru", ..] => SupportedLanguage.RU,
        ["zh"] or ["zh", "CN" or "SG" or "Hans", ..] => SupportedLanguage.CH,
        _ => SupportedLanguage.EN,
    });
}
