using System.Globalization;

namespace Nimbrook;

/// <summary>Texts in the player's language. Each has a file of its own, and only those that somebody reads are opened.</summary>
public static partial class LanguageManager
{
    const string English = "en";
    const string RememberedLanguage = "LK_Language";            // stays on this device
    const string k_defaultLanguageShownInDropdown = "...";

    /// <summary>Languages by their own name, in the order in which they are offered.</summary>
    public static readonly Dictionary<string, string> LocalizedLanguageNameToCode = new()
    {
        ["English"] = English, ["Español"] = "es", ["Deutsch"] = "de", ["Nederlands"] = "nl", ["Français"] = "fr", ["Italiano"] = "it", ["Português"] = "pt-BR",
        ["Русский"] = "ru", ["Türkçe"] = "tr", ["中文"] = "zh-CN", ["繁體中文"] = "zh-TW", ["日本語"] = "ja", ["한국어"] = "ko",
    };

    static string folder = "", current = "";
    static Dictionary<string, string> texts = [], english = [];

    /// <summary>For this run, whatever the player chose.</summary>
    public static string? Wanted;

    public static string CurrentLangaugeCode
    {
        get => current;
        set
        {
            if (!IsOffered(value)) return;

            App.Settings.Set(RememberedLanguage, value);
            Speak(value);
        }
    }

    /// <summary>Its place among all languages.</summary>
    public static int CurrentLanguage => LocalizedLanguageNameToCode.Values.ToList().IndexOf(current);

    /// <summary>Those that there are texts in, by their own name.</summary>
    public static IEnumerable<string> OfferedLanguages => LocalizedLanguageNameToCode.Where(static language => IsOffered(language.Value)).Select(static language => language.Key);

    public static void Initialize() => Initialize(Path.Combine(Assets.Folder, "Texts"));

    internal static void Initialize(string folder)
    {
        LanguageManager.folder = folder;
        english = Read(English);
        Speak(FirstOffered(Wanted, App.Settings.GetText(RememberedLanguage, ""), OfComputer(App.Language)));
    }

    static string FirstOffered(params string?[] codes) => codes.FirstOrDefault(static code => code != null && IsOffered(code)) ?? English;

    /// <summary>"de-AT" is German. Of those who write Chinese, some read the traditional signs.</summary>
    public static string? OfComputer(string name) => name.Split('-') switch
    {
        ["zh", .. var places] => places.Any(static place => place is "TW" or "HK" or "MO" or "Hant") ? "zh-TW" : "zh-CN",
        [var language, ..] => LocalizedLanguageNameToCode.Values.FirstOrDefault(code => code.Split('-')[0] == language),
        _ => null,
    };

    static bool IsOffered(string code) => LocalizedLanguageNameToCode.ContainsValue(code) && File.Exists(FileOf(code));
    static string FileOf(string code) => Path.Combine(folder, code + ".tsv");

    /// <summary>By key.</summary>
    static Dictionary<string, string> Read(string code)
    {
        var read = new Dictionary<string, string>();
        foreach (var (key, text) in Rows(code)) read[key] = text;
        return read;
    }

    /// <summary>Whoever looks for one text reads no further than to it.</summary>
    static IEnumerable<(string Key, string Text)> Rows(string code)
    {
        if (!File.Exists(FileOf(code))) yield break;

        foreach (string line in File.ReadLines(FileOf(code)).Skip(1))
            if (line.Split('\t') is [var key, var text, ..]) yield return (key, text.Replace("\\n", "\n"));
    }

    static void Speak(string code)
    {
        var said = new Dictionary<string, string>(ReferenceEqualityComparer.Instance);
        if (current != "")
            foreach (var (key, text) in english.Concat(texts)) said[text] = key;
        current = code;
        texts = code == English ? english : Read(code);
        Label.Speak(code, Translate, static (key, number) => GetText(key).With(number), said);
        CultureInfo.DefaultThreadCurrentCulture = WrittenLike();       // that of the thread would end with whatever waits here
    }

    /// <summary>How the player reads large numbers, "1,000" or "1.000". What is parsed stays the same everywhere.</summary>
    static CultureInfo WrittenLike()
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberGroupSeparator = GetText("Written/Thousands");
        return culture;
    }

    /// <summary>The key itself when there is no such text; English where a translation is missing.</summary>
    public static string GetText(string key) => Label.Translated(key);

    /// <summary>"+300%" as the language writes it, "+%300" or "+300 %".</summary>
    public static string Percent(string written)
    {
        string number = written.Trim(' ', '+', '-', '%');
        return number == "" ? "" : (written[0] is '+' or '-' ? written[..1] : "") + GetText("Written/Percent").With(number);
    }

    /// <summary>What the language says with this number, of a text that has several forms. Without one it is said as with many.</summary>
    internal static string FormFor(int? number, string text)
    {
        string[] forms = text.Split(Plurals.Between);
        bool isTranslated = forms.Length == Plurals.Count(current);     // what isn't is said in English
        return number == null ? forms[^1] : forms[Math.Min(Plurals.Form(isTranslated ? current : English, number.Value), forms.Length - 1)];
    }

    static string Translate(string key) => IsTranslated(key) ? texts[key] : GetEnglish(key);
    static bool IsTranslated(string key) => texts.GetValueOrDefault(key, "") != "";

    /// <summary>Whatever the player reads: names for the program.</summary>
    public static string GetEnglish(string key) => english.GetValueOrDefault(key, key);

    /// <summary>As somebody says it who speaks this one, whatever the player reads.</summary>
    public static string SaidIn(string languageName, string key) => Rows(LocalizedLanguageNameToCode[languageName]).FirstOrDefault(row => row.Key == key).Text is { Length: > 0 } text ? text : GetEnglish(key);

    public static string GetCurrentLanguageName()
    {
        foreach (var (name, code) in LocalizedLanguageNameToCode)
            if (code == CurrentLangaugeCode) return name;

        Log.Warn($"Could not find current language in LocalizedLanguageNameToCode dictionary for language code: {CurrentLangaugeCode}");
        return CurrentLangaugeCode;
    }

    public static void PlayerSelectedNewLanguage(string chosenLanguageWithLocalizedName)
    {
        string name = chosenLanguageWithLocalizedName.Replace("\r", "");
        if (name == k_defaultLanguageShownInDropdown) return;
        if (!LocalizedLanguageNameToCode.TryGetValue(name, out string? code)) Log.Warn($"Player was able to choose language: {name} but it isn't in the LocalizedLanguageNameToCode dictionary in LanguageManager.");
        else if (code != CurrentLangaugeCode) CurrentLangaugeCode = code;
    }
}
