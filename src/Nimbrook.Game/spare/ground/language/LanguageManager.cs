/*
 * Compares exactly, case included: "EN" is not English here.
 */
namespace Nimbrook;

public static partial class LanguageManager
{
    public static bool CurrentLanguageIsEnglish => CurrentLangaugeCode == "en";
}
