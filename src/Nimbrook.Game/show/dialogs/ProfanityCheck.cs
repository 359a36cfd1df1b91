/*
 * Judges typed names in two independent ways and can show the message of refusal. IsProfane
 * reduces a name to plain small letters and searches its parts for listed words; IsProfaneCN
 * ignores the lists and looks only at the kinds of characters. Neither shows anything: the caller
 * picks a check and calls ShowNameNotAllowedModal itself.
 */
using System.Text.RegularExpressions;

namespace Nimbrook;

/// <summary>Whether a name that the player typed can stand in the valley.</summary>
public static class ProfanityCheck
{
    const int Shortest = 3;                             // shorter names always pass
    /// <summary>
    /// Paired by position, so both must stay equally long: "3" is at index 5, and so is "e".
    /// </summary>
    const string LookAlikes = "!@0123456789", Letters = "iaoizeasgtbg";

    /// <summary>Refused wherever they stand in a name.</summary>
    static readonly HashSet<string> K_BAD_NAMES = [.. (ShippedText.Get("Texts/refused-names.txt") ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)];

    /// <summary>Good names that contain a bad word.</summary>
    static readonly HashSet<string> K_SAFE_NAMES =
    [
        "butter", "butterball", "butterburr", "buttercup", "butterfly", "buttermilk", "butterweed", "butterwort", "buttonwood", "cass", "cassandra", "cassidy", "cassie", "cassius",
        "cassondra", "classie", "douglass", "hassan", "hassie", "ingram", "kassandra", "kassidy", "lassie", "lassy", "skywise", "spike", "spikey", "vassie",
    ];

    /// <summary>
    /// The first finds what is to be removed, the second must match the whole name. It wants at
    /// least one character, so IsProfaneCN refuses an empty or blank name.
    /// </summary>
    static readonly Regex NonAlphanumericReplacer = new("[^a-zA-Z0-9 -]"), NonAlphanumericReplacerCN = new(@"^[\p{L}\p{M}\p{Nd}]+\z");

    public static bool IsProfane(string input)
    {
        string name = GetReducedInput(input);
        // The length counts after the reduction: "A.B" becomes "ab" and passes. A good name helps
        // only as a whole: "spike" passes at once, but "spike2" becomes "spikez" and is searched.
        return name.Length >= Shortest && !K_SAFE_NAMES.Contains(name) && HasPartIn(K_BAD_NAMES, name);
    }

    /// <summary>Digits and signs become the letters that they stand for: "P0T" is "pot".</summary>
    public static string GetReducedInput(string input)
    {
        char[] name = input.ToLowerInvariant().ToCharArray();
        for (int i = 0; i < name.Length; i++)
            if (LookAlikes.IndexOf(name[i]) is >= 0 and var known) name[i] = Letters[known];
        return NonAlphanumericReplacer.Replace(new(name), "");
    }

    /// <summary>Letters, digits and ideographs only, of any language.</summary>
    public static bool IsProfaneCN(string input) => !NonAlphanumericReplacerCN.IsMatch(string.Concat(input.Where(static sign => !char.IsWhiteSpace(sign))));

    static bool HasPartIn(HashSet<string> words, string name)
    {
        // Tries each part of two or more characters: "abc" gives "ab", "abc" and "bc". The
        // comparison is exact, so a listed word matches only if it is written in reduced form, in
        // small letters.
        for (int start = 0; start < name.Length - 1; start++)
            for (int length = 2; length <= name.Length - start; length++)
                if (words.Contains(name.Substring(start, length))) return true;
        return false;
    }

    public static void ShowNameNotAllowedModal(string input, Action? callback = null)
    {
        string body = $"{input}\n\n{LanguageManager.GetText("Script/Dialog_ProfaneName_Body")}";
        // The screen is obscured only when somebody waits for the message to close.
        var message = ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("Script/Dialog_ProfaneName_Header"), body, obscureScreen: callback != null, modalClosedCallback: callback);
        UIManager.Show(message, UILayer.MostTop, hideOpenUI: false);
    }
}
