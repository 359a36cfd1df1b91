/*
 * Saves the place the player is in together with the essentials, the records that have a source.
 * SaveLevel, SaveCamp and SaveIsland go through SavePlace and TrySave, which logs a failure and
 * answers false; SaveAllTogether lets the exception out to its caller. Both ways hand a list of
 * keys and sources to Copy, which makes every record before the first is passed on for writing.
 * GoodsShipManager is told that the board was saved only after that has succeeded, and
 * SaveEssentials relies on this to decide whether the board must be saved as well.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SaveEssentials()
    {
        if (GoodsShipManager.Instance.HasChangedSinceBoardWasSaved) SavePlace(Game.Instance.CurrentLevel!);   // a ball and its ship are one thing
        else TrySave([]);
    }

    public static void SaveLevel(Level level) => SavePlace(level);
    public static void SaveCamp(Level camp) => SavePlace(camp, OfCamp(camp));
    public static void SaveIsland(Level island) => SavePlace(island, OfIsland(island));

    /// <summary>
    /// Only names the source; nothing is made until Copy calls it. The same holds for OfIsland and
    /// OfBoard.
    /// </summary>
    static (string Key, Func<ISyncObject?> Source)[] OfCamp(Level camp) => [(HOME_STATS, camp.GetHomeStatsSaveDataObject)];
    static (string Key, Func<ISyncObject?> Source)[] OfIsland(Level island) => [(ISLAND_STATS, island.GetIslandStatsSaveDataObject)];

    public static void AutoSaveLevel()
    {
        if (BlockSave(true)) return;

        // Puts the place and the save time into one transaction. The second true makes
        // TrySaveOrUpload ask MayUploadNow first, and has the upload build its body in the
        // background instead of at once.
        App.Settings.Transaction(() =>
        {
            SavePlace(Game.Instance.CurrentLevel!);
            TrySaveOrUpload(true, true);
        });
    }

    static void SavePlace(Level place, params (string Key, Func<ISyncObject?> Source)[] more)
    {
        if (BlockSave(true)) return;
        // A deleted place has no board worth keeping, so only the essentials are written and the
        // ship is not told of a saved board.
        if (place.IsDeleted) { TrySave([]); return; }

        if (TrySave([.. more, .. OfBoard(place)])) GoodsShipManager.Instance.BoardWasSaved();
    }

    static (string Key, Func<ISyncObject?> Source)[] OfBoard(Level place)
    {
        // The id is read now, while the records themselves are made later, in Copy.
        string id = place.Data!.LevelID;
        return [(MONSTERS, OwnedMonsterManager.GetSaveData), (GetLevelStatsFileName(id), place.Data.GetSaveDataObject), (GetLevelFileName(id), () => PlaceRecords.Copy(place.GetSaveDataObject))];
    }

    /// <summary>Writes what belongs to the player and, unless it is over, the place he is in. Throws, and has written nothing, when a record cannot be made.</summary>
    internal static void SaveAllTogether()
    {
        // Only the essentials are written when there is no place, when it is deleted, when its
        // Data is missing or does not save, or when a level is complete. A completed place in a
        // home area is still saved whole.
        if (Game.Instance.CurrentLevel is not { IsDeleted: false, Data.Saves: true } place || place.LevelComplete && !Game.InAHomeArea) { SaveTogether(MakeEssentials()); return; }

        SaveTogether(Copy([.. Essentials, .. Game.InAHomeArea ? OfCamp(place) : Game.InDemonIsland ? OfIsland(place) : [], .. OfBoard(place)]));
        GoodsShipManager.Instance.BoardWasSaved();
    }

    /// <summary>Copies everything first, together with the essentials; when a record cannot be made, the whole earlier save stays.</summary>
    static bool TrySave((string Key, Func<ISyncObject?> Source)[] more)
    {
        // False means either that saving is blocked or that a record failed; SavePlace treats both
        // alike.
        if (BlockSave(true)) return false;

        try
        {
            Save(Copy([.. Essentials, .. more]), forceUpload: false, fullCondition: true);
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, "Nothing was saved, the earlier save stays:");
            return false;
        }
    }

    /// <summary>
    /// Evaluated anew each time it is enumerated, so records added later are included. Those
    /// without a source are left out, as their features save them.
    /// </summary>
    static IEnumerable<(string Key, Func<ISyncObject?> Source)> Essentials => Records.Where(static record => record.Source != null).Select(static record => (record.Key, record.Source!));

    /// <summary>What is saved with every place.</summary>
    internal static Dictionary<string, object> MakeEssentials() => Copy([.. Essentials]);

    static Dictionary<string, object> Copy((string Key, Func<ISyncObject?> Source)[] sources)
    {
        // Stays open until the method returns, so the sources and the waiting texts are all made
        // within it.
        using var own = UI_TutorManager.WithPlayersOwn();
        var records = new Dictionary<string, object>();
        // A source that gives null leaves its key out, so nothing is written for it. The first one
        // that throws ends the whole copy, and the new exception names its key.
        foreach (var (key, source) in sources)
            try { if (source() is { } record) records[key] = record; }
            catch (Exception error) { throw new InvalidOperationException($"the record \"{key}\" cannot be made", error); }
        // These come last and so replace a copy made above under the same key. A waiting function
        // is called here, which leaves its finished text in the result.
        foreach (var (key, value) in LocalSaveManager.Waiting) records[key] = value is Func<string> make ? make() : value;
        return records;
    }
}
