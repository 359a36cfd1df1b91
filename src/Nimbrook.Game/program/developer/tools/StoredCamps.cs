namespace Nimbrook;

/// <summary>For developers: whole camps beside the saves, to put aside and to go on with.</summary>
static class StoredCamps
{
    static string Folder => Path.Combine(App.DataFolder, "camps");

    static IEnumerable<string> Names => Directory.Exists(Folder) ? Directory.GetDirectories(Folder).Select(Path.GetFileName).OfType<string>().Order(StringComparer.Ordinal) : [];

    public static void Open() => DeveloperPage.List("Camps", [new("keep this one", static () => Keep()), .. Names.Select(static name => new DeveloperTool(name, () => GoOnWith(name)))]);

    /// <summary>Answers the name under which it is found.</summary>
    internal static string Keep()
    {
        Game.Instance.SaveCurrentSceneAndPlayerData(uploadCloud: false, newPlayerBlock: false);
        string name = $"{TimeC.Cn.Now:yyyy-MM-dd HH.mm.ss}, glow {LocalDB.TryGetHomeDragonPower()}, {LevelDataManager.TotalHomeStarsEarned} stars";
        using var camp = Stored(name);
        Replace(App.Settings, camp);
        return name;
    }

    static JournalStore Stored(string name) => new(Path.Combine(Folder, name), ownThread: false);

    /// <summary>The present one stays as a backup of the saves. What belongs to this computer stays, too.</summary>
    internal static void GoOnWith(string name)
    {
        using var camp = Stored(name);
        GameLoginC.ReloadScene = true;                  // nothing of the present one is saved any more
        long newest = LocalSaveManager.DataCalibration.NextSaveTime();
        App.Settings.Transaction(() =>
        {
            SaveLoad.ForgetUnsaved();
            Replace(camp, App.Settings);
            LocalSaveManager.DataCalibration.SaveBaseLocal(newest);     // else the next start would bring back the copy of the other one
        }, keepBefore: true);
        Game.Instance.ReloadFromSave(static () => GameLoginC.ReloadScene = false);
    }

    static void Replace(ISettingsStore from, ISettingsStore to)
    {
        foreach (var (key, _) in to.Entries())
            if (!LocalSaveManager.OnlyLocal.Owns(key)) to.Delete(key);
        foreach (var (key, type) in from.Entries())
        {
            if (LocalSaveManager.OnlyLocal.Owns(key)) continue;

            if (type == StoredType.Int) to.Set(key, from.GetInt(key, 0));
            else if (type == StoredType.Float) to.Set(key, from.GetFloat(key, 0));
            else to.Set(key, from.GetText(key, ""));
        }
    }
}
