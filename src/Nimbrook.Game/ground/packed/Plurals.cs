namespace Nimbrook;

/// <summary>A text about a number has as many forms as its language needs, "Merge once | Merge {#} times": which one is said with which number.</summary>
static class Plurals
{
    public const string Between = " | ";

    /// <summary>Forms of a language, by its code.</summary>
    public static int Count(string language) => language switch { "ru" => 3, "zh-CN" or "zh-TW" or "ja" or "ko" => 1, _ => 2 };

    /// <summary>Whether a form is said with a single number, which it need not name then.</summary>
    public static bool IsForOneNumber(string language, int form) => form == 0 && Count(language) == 2;

    public static int Form(string language, int number)
    {
        int last = number % 10, lastTwo = number % 100;
        return language switch
        {
            _ when Count(language) == 1 => 0,
            "ru" => last == 1 && lastTwo != 11 ? 0 : last is 2 or 3 or 4 && lastTwo is not (12 or 13 or 14) ? 1 : 2,
            "fr" or "pt-BR" => number is 0 or 1 ? 0 : 1,
            _ => number == 1 ? 0 : 1,
        };
    }
}
