/*
 * Gathers the records of a place and the essentials in one dictionary by key, and hands them to
 * Save together. Level, camp and island all go through SavePlace and differ only in the extra
 * records they pass. BlockSave(true) is asked before anything is copied.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SaveEssentials()
    {
        if (GoodsShipManager.Instance.HasChangedSinceBoardWasSaved) SavePlace(Game.Instance.CurrentLevel!);   // a ball and its ship are one thing
        else if (!BlockSave(true)) Save(MakeEssentials(), forceUpload: false, fullCondition: true);
    }

    public static void SaveLevel(Level level) => SavePlace(level);
    /// <summary>
    /// The extra records are passed as functions, so they are made only once saving is allowed, and
    /// a failure in them is caught in SavePlace.
    /// </summary>
    public static void SaveCamp(Level camp) => SavePlace(camp, (HOME_STATS, camp.GetHomeStatsSaveDataObject), (BRING_HOME, () => SaveLoad.WithoutLanded(camp.LandedGifts)));
    public static void SaveIsland(Level island) => SavePlace(island, (ISLAND_STATS, island.GetIslandStatsSaveDataObject));

    public static void AutoSaveLevel()
    {
        if (BlockSave(true)) return;

        // One transaction spans the place and the base data written after it.
        using (App.Settings.Transaction())
        {
            SavePlace(Game.Instance.CurrentLevel!);
            TrySaveOrUpload(true, true);
        }
    }

    /// <summary>Copies everything first; when a record cannot be made, the whole earlier save stays.</summary>
    static void SavePlace(Level place, params (string Key, Func<ISyncObject?> Source)[] more)
    {
        if (BlockSave(true)) return;

        string what = place.Data!.LevelID;
        try
        {
            var records = MakeEssentials();
            records[GetLevelFileName(what)] = PlaceRecords.Copy(place.GetSaveDataObject);
            records[GetLevelStatsFileName(what)] = place.Data.GetSaveDataObject();
            foreach (var (key, source) in more)
                if (source() is { } record) records[key] = record;
            Save(records, forceUpload: false, fullCondition: true);
            // Reached only when Save did not throw, so a failed save never reports the board as
            // saved.
            GoodsShipManager.Instance.BoardWasSaved();
        }
        catch (Exception error) { Log.Error(error, $"\"{what}\" could not be saved, the earlier save stays."); }
    }

    /// <summary>What is saved with every place.</summary>
    internal static Dictionary<string, object> MakeEssentials()
    {
        var records = new Dictionary<string, object>();
        foreach (var (key, source) in essentials)
            if (source() is { } record) records[key] = record;
        return records;
    }
}
