/*
 * Lists languages and gives their display names; NONE, EN and undefined values come out as
 * "English".
 */
namespace Nimbrook;

/// <summary>
/// Values count up from NONE = 0, so a member put in between shifts the later ones.
/// </summary>
public enum Language { NONE, DE, EN, ES, FR, IT, PT_BR, RU, TR }

public static partial class LanguageExtensions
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
}
