/*
 * Compares the table of each language with the English one. CheckTranslations goes through the
 * files, asks MistakeIn about the plural forms, places and tags of each translated row, then looks
 * for signs that the language writes otherwise. SignsWithoutFont takes all texts of a language
 * together and names the characters that no font can draw.
 */
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Nimbrook.Content;

partial class ContentCheck
{
    /// <summary>
    /// Places are in braces without further braces inside. Tags are [-], b, i, u, s and url with
    /// their closing forms, and colours of six or eight hex digits; other words in brackets are
    /// plain text.
    /// </summary>
    static readonly Regex place = new(@"\{[^{}]*\}"), tag = new(@"\[(?:-|/?[bius]|/?url[^\]]*|[0-9A-Fa-f]{6}|[0-9A-Fa-f]{8})\]");

    /// <summary>Signs that the tables of a language write otherwise: its own quotes and apostrophes, and in French a space that doesn't break before some.</summary>
    static readonly Dictionary<string, Regex> foreignSigns = new()
    {
        ["en"] = new("[\"’‘]| …"), ["de"] = new("[\"’]"), ["es"] = new("[\"“”]"), ["fr"] = new("[\"'“”]| [!?:;»]|« "), ["it"] = new("[\"’“”]"), ["nl"] = new("[\"“”]| …"),
        ["pt-BR"] = new("[\"’«»]"), ["ru"] = new("[\"“”]"), ["tr"] = new("[\"’«»]"), ["ko"] = new("[\"‘’]"), ["ja"] = new("[\"“”～]"), ["zh-CN"] = new("[\"「」]"), ["zh-TW"] = new("[\"“”]"),
    };

    /// <summary>Each translation has the places and tags of the English text and as many forms as its language needs. What is not translated yet is only counted.</summary>
    void CheckTranslations()
    {
        var english = Tables.Read(English).ToDictionary(static row => row.First, static row => row["English"]);
        foreach (string file in Directory.GetFiles(Texts, "*.tsv").Order(StringComparer.Ordinal))
        {
            // The file name is the code by which plural rules, signs and fonts are found; the
            // second heading names the column with the translations.
            string language = Path.GetFileNameWithoutExtension(file), column = File.ReadLines(file).First().Split('\t')[1];
            var texts = new Dictionary<string, Row>();
            // Rows with an empty translation are dropped here, which is why they count as missing
            // below.
            Fill(texts, Tables.Read(file).Where(row => row[column] != ""));
            // A row gets one report at most: the signs are looked at only when key, forms, places
            // and tags are right.
            foreach (var row in texts.Values)
                if (!english.TryGetValue(row.First, out string? original)) Report(row.Place(), $"there is no English text {row.First}");
                else if (MistakeIn(row[column], original, language) is { } mistake) Report(row.Place(column), $"{row.First}: {mistake}");
                else if (foreignSigns.GetValueOrDefault(language)?.Match(row[column]) is { Success: true } sign) Report(row.Place(column), $"{row.First}: this language writes \"{sign}\" otherwise");
            if (SignsWithoutFont(language, texts.Values.Select(row => row[column])) is { Length: > 0 } signs) Report(file, $"no font has {signs}; tools/fonts adds them");
            int missing = english.Keys.Count(key => !texts.ContainsKey(key));
            if (missing > 0) Console.WriteLine($"{column} lacks {missing} texts, the first is {english.Keys.First(key => !texts.ContainsKey(key))}");
        }
    }

    static string SignsWithoutFont(string language, IEnumerable<string> texts)
    {
        // The shared fonts serve every language; a font named after the language, .ttf or .otf, is
        // added to them.
        var fonts = Directory.GetFiles("content/fonts", "*.ttf").Concat(Directory.GetFiles(Fonts, language + ".?tf")).Select(static file => new SKFont(SKTypeface.FromFile(file))).ToList();
        // Goes by runes, so that a character made of two UTF-16 units is looked up as one.
        return string.Concat(texts.SelectMany(static text => text.EnumerateRunes()).Distinct().Where(sign => !Rune.IsWhiteSpace(sign) && !fonts.Exists(font => font.ContainsGlyph(sign.Value))));
    }

    /// <summary>
    /// Answers the first mistake, or null when there is none.
    /// </summary>
    static string? MistakeIn(string text, string original, string language)
    {
        string[] forms = text.Split(Plurals.Between), originals = original.Split(Plurals.Between);
        // A text with one English form needs one in every language. If English has several, the
        // language's own count applies.
        int needed = originals.Length > 1 ? Plurals.Count(language) : 1;
        if (forms.Length != needed) return $"needs {needed} forms with \"{Plurals.Between}\" between them, and has {forms.Length}";

        // The last English form is the measure, since the first may do without the number: "a
        // coin" beside "{COUNT} coins".
        var (places, tags) = (Found(place, originals[^1]), Found(tag, originals[^1]));
        foreach (var (index, form) in forms.Index())
        {
            if (Found(tag, form) is var ownTags && ownTags != tags) return $"has the tags \"{ownTags}\" in place of \"{tags}\"";
            // A form used for one number only may instead have the places of the first English
            // form, so "a coin" may be translated without {COUNT}. Tags get no such exception.
            if (Found(place, form) is var own && own != places && !(Plurals.IsForOneNumber(language, index) && needed > 1 && own == Found(place, originals[0])))
                return $"has the places \"{own}\" in place of \"{places}\"";
        }
        return null;
    }

    /// <summary>What stands in a text, in any order and any number. A name may stand for several where a language makes no difference.</summary>
    static string Found(Regex part, string text) => string.Join(' ', part.Matches(text).Select(static match => match.Value.Replace("{PLURAL}", "{NAME}")).Distinct().Order(StringComparer.Ordinal));
}
