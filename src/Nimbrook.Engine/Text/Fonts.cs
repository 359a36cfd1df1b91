namespace Nimbrook.Engine;

/// <summary>The fonts of the game, and who helps out when one lacks a character: that of the player's language first.</summary>
static class Fonts
{
    /// <summary>Titles, buttons and numbers, then running text.</summary>
    static readonly string[] own = ["Fredoka-SemiBold", "Nunito-ExtraBold"];

    static readonly string folder = Path.Combine(Assets.Folder, "fonts"), besideTemplates = Path.Combine(Assets.Folder, "templates");
    static readonly string ofLanguages = Path.Combine(Assets.Folder, "Texts", "fonts");    // each called like its language
    static readonly Dictionary<string, FontFace?> named = [], opened = [];
    static readonly Dictionary<int, FontFace?> helpers = [];

    /// <summary>Such as "ja". Only who needs its signs opens its font.</summary>
    public static string Language
    {
        get;
        set
        {
            field = value;
            helpers.Clear();
        }
    } = "";

    /// <summary>By the file's name or how it begins: "Nunito" is running text. Without a name the font of titles and buttons.</summary>
    public static FontFace? Named(string name)
    {
        if (named.TryGetValue(name, out var face)) return face;
        string? file = own.FirstOrDefault(o => o.StartsWith(name, StringComparison.OrdinalIgnoreCase)) is { } known
            ? Path.Combine(folder, known + ".ttf")
            : new[] { folder, besideTemplates }.Where(Directory.Exists).SelectMany(place => Directory.GetFiles(place, name + "*.ttf", SearchOption.AllDirectories)).Order(StringComparer.Ordinal).FirstOrDefault();
        if (file != null && File.Exists(file)) face = FontFace.Open(file);
        else Log.Warn($"there is no font {name}");
        return named[name] = face ?? (name == "" ? null : Named(""));
    }

    /// <summary>The wanted font, or the first other one that has the character.</summary>
    public static FontFace For(FontFace wanted, int character)
    {
        if (wanted.Has(character)) return wanted;
        if (!helpers.TryGetValue(character, out var helper)) helpers[character] = helper = FindHelper(character);
        return helper ?? wanted;
    }

    public static bool Draw(int character) => Named("") is { } face && For(face, character).Draws(character);

    static FontFace? FindHelper(int character)
    {
        foreach (string name in own)
            if (Named(name) is { } face && face.Has(character)) return face;
        foreach (string file in FilesOfLanguages().Concat(NotoFiles()))
        {
            if (!opened.TryGetValue(file, out var face)) opened[file] = face = FontFace.Open(file);
            if (face?.Has(character) == true) return face;
        }
        return FontFace.OfSystem(character);
    }

    static IEnumerable<string> FilesOfLanguages() =>
        Directory.Exists(ofLanguages) ? Directory.GetFiles(ofLanguages, "*.?tf").OrderBy(static file => Path.GetFileNameWithoutExtension(file) != Language).ThenBy(static file => file, StringComparer.Ordinal) : [];

    /// <summary>The system's; bold ones, and the large families first.</summary>
    static IEnumerable<string> NotoFiles()
    {
        foreach (string place in new[] { "/usr/share/fonts", Environment.GetFolderPath(Environment.SpecialFolder.Fonts) })
        {
            if (place == "" || !Directory.Exists(place)) continue;
            var files = Directory.GetFiles(place, "NotoSans*-Bold.*", SearchOption.AllDirectories);
            foreach (string file in files.OrderBy(f => Path.GetFileName(f) is var n && n.StartsWith("NotoSans-") ? 0 : n.StartsWith("NotoSansCJK") ? 1 : 2).ThenBy(f => f, StringComparer.Ordinal))
                yield return file;
        }
    }
}
