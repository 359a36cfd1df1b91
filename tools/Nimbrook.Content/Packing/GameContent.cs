using Nimbrook.Art;

namespace Nimbrook.Content;

/// <summary>What the game reads. Each part is made by itself; a whole content is a folder that only says which of them belong together.</summary>
static class GameContent
{
    public const string Whole = "content";

    static readonly string[] packers = ["content/names", "content/sheets", "src/Nimbrook.Game/ground/packed", "tools/Nimbrook.Content/Packing", "tools/Nimbrook.Content/Checking"];

    static readonly MadeFolder pictures = Drawn("pictures", []);

    // Before all are there: the title, the story that a newcomer hears, what he sees in the first minutes, and what he may find in the first hour.
    // Each has all of the one before.
    static readonly HashSet<string> ofTitle = [.. Seen("title")], ofStory = [.. ofTitle, .. Seen("story")], ofMinutes = [.. ofStory, .. Seen("minutes")], ofHour = [.. ofMinutes, .. Seen("hour")];
    static readonly MadeFolder title = Drawn("title", ofTitle), story = Drawn("story", ofStory), first = Drawn("first", ofMinutes), soon = Drawn("soon", ofHour);

    /// <summary>What takes long.</summary>
    static bool IsMade => pictures.IsMade && SoundFiles.Made.IsMade;

    /// <summary>All of it. Answers its parts.</summary>
    public static MadeFolder[] Make()
    {
        var tables = MakeTables();
        Parallel.Invoke(static () => SoundFiles.Make(), static () => pictures.Make(static folder => Draw(folder, "the pictures", static name => true)));
        return [.. tables, SoundFiles.Made, pictures];
    }

    /// <summary>What the very first start needs before all other pictures. Answers the whole content, in which the others appear when they are drawn.</summary>
    public static string MakeTitle()
    {
        if (IsMade) return Together(Make());

        var tables = MakeTables();
        title.Make(static folder => Draw(folder, "the title", ofTitle.Contains));
        return Together(tables, title, story, first, soon, pictures, SoundFiles.Made);
    }

    /// <summary>What comes after the title. Sounds are there with the story: most of the work on them is music for later.</summary>
    public static void MakeFirst()
    {
        if (IsMade) return;

        story.Make(static folder => Parallel.Invoke(
            () => SoundFiles.WriteFirst(Path.Combine(folder, SoundFiles.Made.Name)),
            () => Draw(folder, ofStory.Contains, static (_, _) => { })));
        first.Make(static folder => Draw(folder, "what is seen first", ofMinutes.Contains));
    }

    /// <summary>Who has brought a camp along sees it whole before all others are drawn.</summary>
    public static void MakeSoon()
    {
        if (!IsMade) soon.Make(static folder =>
        {
            Draw(folder, "what is seen soon", ofHour.Contains);
            if (Environment.GetEnvironmentVariable("AWAITED") is not { } file || !File.Exists(file)) return;

            ofHour.UnionWith(File.ReadAllLines(file));
            Draw(folder, "what somebody waits for", ofHour.Contains);
        });
    }

    /// <summary>The folder in which a game finds these parts, and the later ones as soon as they are made.</summary>
    public static string Together(MadeFolder[] parts, params MadeFolder[] later)
    {
        var whole = new MadeFolder(Whole, string.Join(' ', parts.Concat(later).Select(static part => part.Folder))).Make(folder =>
        {
            Array.ForEach(parts, Link);
            GameFiles.Note(folder);
            Array.ForEach(later, Link);
            GameFiles.AllowHolding(folder);

            void Link(MadeFolder part) => Directory.CreateSymbolicLink(Path.Combine(folder, part.Name), "../" + Path.GetFileName(part.Folder));
        });
        OldFolders.ClearAway();
        return whole.Folder;
    }

    static MadeFolder[] MakeTables() =>
    [
        new MadeFolder("Data", "", ["content/templates", .. packers]).Make(SheetFiles.Write),
        new MadeFolder("Levels", "", ["content/maps", .. packers]).Make(new TileMaps().Write),
        Copy("Texts"), Copy("templates"), Copy("lessons"), Copy("fonts"),
    ];

    /// <summary>Read as it is written. Who goes on writing, or fetches a newer version, changes nothing for a running game.</summary>
    static MadeFolder Copy(string name)
    {
        string written = "content/" + name.ToLowerInvariant();
        return new MadeFolder(name, "", written).Make(folder =>
        {
            foreach (string file in Directory.GetFiles(written, "*", SearchOption.AllDirectories))
            {
                string copy = Path.Combine(folder, Path.GetRelativePath(written, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(file, copy);
            }
        });
    }

    static MadeFolder Drawn(string name, IEnumerable<string> names) => new(name, string.Join(' ', names), "src/Nimbrook.Art", "content/fonts");

    static void Draw(string folder, string what, Func<string, bool> isWanted) => Draw(folder, isWanted, new Progress("Drawing " + what).Show);
    static void Draw(string folder, Func<string, bool> isWanted, Action<int, int> show) => Gallery.Write(folder, samples: 3, isWanted, new(Path.Combine(MadeFolder.Kept, "drawn")), show);

    /// <summary>Played and written down by the tests.</summary>
    static string[] Seen(string when) => File.ReadAllLines($"content/names/first-{when}.txt");
}
