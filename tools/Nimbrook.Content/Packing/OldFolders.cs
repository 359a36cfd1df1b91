namespace Nimbrook.Content;

/// <summary>Clears away what was made for games that nobody starts any more.</summary>
static class OldFolders
{
    const int MostKept = 12; // a few more than there are work trees

    static readonly string[] started = [GameContent.Whole, "game", "early-game", "pack"];
    static readonly TimeSpan atLeast = TimeSpan.FromHours(2), // somebody may be making the rest, or come back to it
        atMost = TimeSpan.FromDays(14);

    public static void ClearAway()
    {
        var all = new DirectoryInfo(MadeFolder.Kept).GetDirectories("*-*").OrderByDescending(static made => made.LastWriteTimeUtc).ToLookup(static made => made.Name[..made.Name.LastIndexOf('-')]);
        foreach (string kind in started)
            foreach (var old in all[kind].Where(static (made, newer) => IsOlder(made, newer < MostKept ? atMost : atLeast)).Where(static made => !GameFiles.IsHeld(made.FullName))) Delete(old);

        HashSet<string> parts = [.. all[GameContent.Whole].Where(static content => Directory.Exists(content.FullName))
            .SelectMany(static content => content.GetFileSystemInfos()).Select(static part => Path.GetFileName(part.LinkTarget ?? ""))];
        foreach (var part in all.Where(static kind => !started.Contains(kind.Key)).SelectMany(static kind => kind))
            if (!parts.Contains(part.Name) && IsOlder(part, atLeast)) Delete(part);
    }

    static bool IsOlder(DirectoryInfo made, TimeSpan age) => DateTime.UtcNow - made.LastWriteTimeUtc > age;

    /// <summary>At once gone for whoever looks for it.</summary>
    static void Delete(DirectoryInfo made)
    {
        string name = made.FullName;
        try
        {
            made.MoveTo(name + ".old");
            made.Delete(recursive: true);
            foreach (string noted in Directory.GetFiles(MadeFolder.Kept, Path.GetFileName(name) + ".*")) File.Delete(noted); // who had his turn, how far the drawing was
        }
        catch (IOException) { } // another work tree clears away as well
    }
}
