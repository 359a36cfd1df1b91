using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

// At the very first start the pictures arrive in groups, each in a folder that has all of the one before: those of the title, those of the
// story, those of the first minutes, those that may be found soon, and all. What is asked for before it is drawn is known by name, and clear until then.
partial class Assets
{
    const string FirstSounds = "story/sounds/";

    static readonly string[] groups = ["pictures", "soon", "first", "story", "title"];
    static readonly Dictionary<string, Picture> awaited = [];
    static HashSet<string>? coming;
    static string? group;
    static int noted;

    /// <summary>Whose pictures are shown.</summary>
    static string Group => group ??= NewestGroup;

    static string NewestGroup => Array.Find(groups, static group => Directory.Exists(Path.Combine(Folder, group))) ?? groups[0];
    internal static string PictureFolder => Path.Combine(Folder, Group);

    /// <summary>Whether some are still being drawn behind the game.</summary>
    public static bool AwaitsPictures => Group != groups[0];

    /// <summary>Whether there is no land to be seen yet.</summary>
    public static bool AwaitsFirstPictures => Group is "story" or "title";

    /// <summary>Whether whoever draws has given up: the disk or the memory is full.</summary>
    public static bool LacksPictures => AwaitsPictures && !HasNewPictures && !System.IO.File.Exists($"{Folder}.drawing{Environment.ProcessId}");

    /// <summary>The share of the first minutes' pictures that is drawn.</summary>
    public static float ShareOfFirstPictures =>
        Folder + ".drawn" is var progress && System.IO.File.Exists(progress) && float.TryParse(System.IO.File.ReadAllText(progress), CultureInfo.InvariantCulture, out float share) ? share : 0;

    /// <summary>For whoever has measured one that was not drawn yet.</summary>
    public static event Action? PicturesArrived;

    public static bool HasNewPictures => NewestGroup != Group;

    /// <summary>Notes what somebody wants to see, for it is drawn next.</summary>
    public static void NoteAwaitedPictures()
    {
        lock (awaited)
        {
            if (awaited.Count == noted) return;

            noted = awaited.Count;
            try
            {
                System.IO.File.WriteAllLines(Folder + ".awaited", awaited.Keys.Select(static address => address.Split('.')[0]).Distinct());
            }
            catch (Exception problem) when (Disk.IsTrouble(problem)) { }     // then they come with all others
        }
    }

    /// <summary>Once more have arrived. What shows one of the others keeps it.</summary>
    public static void ReadPicturesAgain()
    {
        group = NewestGroup;
        (atlases, atlasesAhead, files, filesAhead, coming) = (null, null, null, null, null);
        Rigs.Forget();
        lock (awaited)
            foreach (var (address, picture) in awaited)
                if (Drawn(address) is { } drawn)
                {
                    picture.Become(drawn);
                    awaited.Remove(address);
                }
        Drawing.RedrawAll();
        PicturesArrived?.Invoke();
    }

    static Picture? Awaited(string address)
    {
        lock (awaited)
        {
            if (awaited.TryGetValue(address, out var known)) return known;

            coming ??= Path.Combine(PictureFolder, "coming.txt") is var list && System.IO.File.Exists(list) ? [.. System.IO.File.ReadLines(list)] : [];
            return coming.Contains(address) ? awaited[address] = new() { Address = address, Size = Vector2.One, Pivot = new(0.5f, 0) } : null;     // stands there, and can be touched
        }
    }
}
