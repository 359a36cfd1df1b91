namespace Nimbrook;

public enum Language { NONE, DE, EN, ES, FR, IT, PT_BR, RU, TR }

public static class LanguageExtensions
{
    /// <summary>As its speakers write it.</summary>
    public static string GetName(this Language language) => language switch
    {
        Language.DE => "Deutsch",
        Language.ES => "Español",
        Language.FR => "Français",
        Language.IT => "Italiano",
        Language.PT_BR => "Português (BR)",
        Language.RU => "русский язык",
        Language.TR => "Türkçe",
        _ => "English",
    };

    /// <summary>From the two letters that the device gives; English for all others.</summary>
    public static Language ToLanguage(string code) => code switch
    {
        "de" => Language.DE,
        "es" => Language.ES,
        "fr" => Language.FR,
        "it" => Language.IT,
        "pt" => Language.PT_BR,
        "ru" => Language.RU,
        "tr" => Language.TR,
        _ => Language.EN,
    };
}
