using System.Text.Json;

namespace Nimbrook;

/// <summary>For developers: whole camps beside the saves, to put aside and to go on with.</summary>
static class StoredCamps
{
    const string Ending = ".json";

    static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    static string Folder => Path.Combine(App.DataFolder, "camps");

    static IEnumerable<string> Names => Directory.Exists(Folder) ? Directory.GetFiles(Folder, "*" + Ending).Select(Path.GetFileNameWithoutExtension).OfType<string>().Order(StringComparer.Ordinal) : [];

    public static void Open() => DeveloperPage.List("Camps", [new("keep this one", static () => Keep()), .. Names.Select(static name => new DeveloperTool(name, () => GoOnWith(name)))]);

    /// <summary>Answers the name under which it is found; null while nothing can be saved.</summary>
    internal static string? Keep()
    {
        if (QmSaveLoad.TakeWhole() is not { } save) return null;

        string name = $"{TimeC.Cn.Now:yyyy-MM-dd HH.mm.ss}, glow {LocalDB.TryGetHomeDragonPower()}, {LevelDataManager.TotalHomeStarsEarned} stars";
        Directory.CreateDirectory(Folder);
        File.WriteAllText(PathOf(name), JsonSerializer.Serialize(save(), withFields));
        return name;
    }

    /// <summary>The present one stays as a backup of the saves.</summary>
    internal static void GoOnWith(string name)
    {
        QmSaveLoad.ReplaceWhole(JsonSerializer.Deserialize<WholeSave>(File.ReadAllText(PathOf(name)), withFields)!);
        Game.Instance.BeginAnew();
    }

    static string PathOf(string name) => Path.Combine(Folder, name + Ending);
}
