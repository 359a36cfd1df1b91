namespace Nimbrook;

/// <summary>Texts in the player's language.</summary>
public static partial class LanguageManager
{
    const string English = "English", FirstChoice = "Chinese (Simplified)";
    const string RememberedLanguage = "LK_Language";            // stays on this device
    const string k_defaultLanguageShownInDropdown = "...";

    /// <summary>Languages by their own name, in the order in which they are offered.</summary>
    public static readonly Dictionary<string, string> LocalizedLanguageNameToCode = new()
    {
        ["English"] = "en", ["Español"] = "es", ["Deutsch"] = "de", ["Dutch"] = "nl", ["Français"] = "fr", ["Italiano"] = "it", ["Português"] = "pt-BR",
        ["Русский"] = "ru", ["Türkçe"] = "tr", ["中文"] = "zh-CN", ["繁體中文"] = "zh-TW", ["日本語"] = "ja", ["한국어"] = "ko",
    };

    static LanguageSource source = new();
    static int current = -1, english = -1;

    public static string CurrentLangaugeCode
    {
        get => current < 0 ? "" : source.Languages[current].Code;
        set
        {
            int chosen = source.Languages.FindIndex(language => language.Code == value);
            if (chosen >= 0) Choose(chosen, remember: true);
        }
    }

    /// <summary>Its place among all languages.</summary>
    public static int CurrentLanguage => current;

    /// <summary>Those that there are texts in, by their own name.</summary>
    public static IEnumerable<string> OfferedLanguages =>
        LocalizedLanguageNameToCode.Where(static language => source.Languages.Exists(known => known.Code == language.Value)).Select(static language => language.Key);

    public static void Initialize() => Initialize(LanguageSource.Read(ShippedText.Get("Texts/Languages") ?? ""));

    internal static void Initialize(LanguageSource texts)
    {
        source = texts;
        english = GetLanguageIndex(English);
        Label.Translate = Translate;
        SelectStartupLanguage();
    }

    /// <summary>The one that the player chose; the game's first choice; English.</summary>
    static void SelectStartupLanguage()
    {
        int remembered = GetLanguageIndex(App.Settings.GetText(RememberedLanguage, "")), first = GetLanguageIndex(FirstChoice);
        if (remembered >= 0) Choose(remembered, remember: false);
        else if (first >= 0) Choose(first, remember: false);
        else if (english >= 0) Choose(english, remember: true);
    }

    static void Choose(int language, bool remember)
    {
        current = language;
        if (remember) App.Settings.Set(RememberedLanguage, source.Languages[language].Name);
        Label.LanguageChanged();
    }

    /// <summary>-1 when there are no texts in it.</summary>
    public static int GetLanguageIndex(string language) => source.Languages.FindIndex(known => known.Name == language);

    /// <summary>The key itself when there is no such text; English where a translation is missing.</summary>
    public static string GetText(string key) => Label.Translate?.Invoke(key) ?? key;

    /// <summary>A text about a number can have two forms, "Merge once | Merge {#} times": the first is for one.</summary>
    public static string GetText(string key, int number) => GetText(key).Split(" | ") is [var one, var more] ? number == 1 ? one : more : GetText(key);

    static string Translate(string key)
    {
        if (current < 0 || !source.Terms.TryGetValue(key, out string[]? words)) return key;
        return words[current] != "" || english < 0 ? words[current] : words[english];
    }

    /// <summary>Whatever the player reads: names for the program.</summary>
    public static string GetEnglish(string key)
    {
        if (!source.Terms.TryGetValue(key, out string[]? words)) return key;
        return english < 0 ? "" : words[english];
    }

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
