namespace Nimbrook;

public static partial class LanguageExtensions
{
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
