/*
 * Pairs each kind of record with its key and its class, so that callers need to know neither. The
 * Save methods pass a finished record on to Save; the Load methods either return what Load finds,
 * with null for no record, or hand it straight to the part of the game it belongs to. Where there
 * is no record, the loaders that feed the game choose the fallback themselves: new-game values, an
 * empty record, or null passed on. Some of them depend on others having run before, as noted at
 * each.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SavePlayerData(SaveData_PlayerData data, bool forceUpload) => Save(PLAYER, data, forceUpload);

    /// <summary>Gives the record back to the game. Without one a new game begins, with nothing of a player before.</summary>
    public static void LoadPlayerData()
    {
        // Runs on both ways, before a record or the values of a new game are put in.
        Currencies.Init();
        if (Load<SaveData_PlayerData>(PLAYER) is { } record) { record.InitGameWithLoadedPlayerData(); return; }

        // Reached only without a record. The state set from here on is static or held by single
        // instances and outlives a player, so each part is reset explicitly; a new part that
        // LoadPlayerData restores needs its reset here too.
        Currencies.SetNewGameData();
        PermaCostIncManager.InitFromSaveData(new());
        GoodsShipManager.Instance.InitFromSavedData(null);
        Level.UnlockedAnyCamps = false;
    }

    public static void SaveSettings(SaveData_Settings data) => Save(SETTINGS, data);

    /// <summary>After the player's record.</summary>
    public static void LoadSettings()
    {
        // Without a record the other settings stay as they are, and only the merge options are
        // read.
        if (Load<SaveData_Settings>(SETTINGS) is { } record) record.InitSettingsFromSaveData();
        else SaveData_Settings.ReadMergeOptions();
    }

    /// <summary>Before anybody has logged in: a player who wants silence has it from the first second.</summary>
    public static (float Music, float Sound) LoadVolumes() => Load<SaveData_Settings>(SETTINGS) is { } record ? (record.m_MusicVolume, record.m_SoundVolume) : (1, 1);

    public static void SaveObjectStates(SaveData_ObjectDefState data) => Save(OBJECT_STATES, data);

    /// <summary>After the kinds of things were read.</summary>
    public static void LoadObjectStates() => (Load<SaveData_ObjectDefState>(OBJECT_STATES) ?? new()).InitObjectDefStateFromSaveData();

    public static void SaveMetrics(SaveData_InnerMetrics data) => Save(METRICS, data);
    /// <summary>
    /// Init is called even without a record and then gets null, so it must accept that.
    /// </summary>
    public static void LoadMetrics() => InnerMetrics.Init(Load<SaveData_InnerMetrics>(METRICS));
    public static void SaveTutorial(SaveData_Tutorial data) => Save(TUTORIAL, data);

    /// <summary>After the tips were read.</summary>
    public static void LoadTutorial() => TomeTip.InitFromSaveData(Load<SaveData_Tutorial>(TUTORIAL));

    public static void SaveHomeStats(SaveData_HomeStats data) => Save(HOME_STATS, data);
    public static SaveData_HomeStats? LoadHomeStats() => Load<SaveData_HomeStats>(HOME_STATS);
    /// <summary>
    /// The same class as for the camp but under a key of its own, so neither overwrites the other.
    /// </summary>
    public static void SaveIslandStats(SaveData_HomeStats data) => Save(ISLAND_STATS, data);
    public static SaveData_HomeStats? LoadIslandStats() => Load<SaveData_HomeStats>(ISLAND_STATS);

    public static void SaveMonsters(SaveData_OwnedMonsters data) => Save(MONSTERS, data);
    public static SaveData_OwnedMonsters? LoadMonsters() => Load<SaveData_OwnedMonsters>(MONSTERS);

    public static void SaveBringHomeData(SaveData_BringHome data) => Save(BRING_HOME, data);
    public static SaveData_BringHome? LoadBringHomeData() => Load<SaveData_BringHome>(BRING_HOME);

    /// <summary>
    /// The level itself and its stats are two records under two keys, so saving one leaves the
    /// other as it was.
    /// </summary>
    public static void SaveLevelData(SaveData_Level data, string levelId, bool fullCondition) => Save(GetLevelFileName(levelId), data, fullCondition: fullCondition);
    public static SaveData_Level? LoadLevelData(string levelId) => Load<SaveData_Level>(GetLevelFileName(levelId));
    /// <summary>
    /// Looks only for the key of the level, not for its stats, and reads nothing: true does not
    /// promise that the record can be read. DownloadSaveDataSuccess uses it to recognise a save
    /// that may be the player's own.
    /// </summary>
    public static bool HasGameData(string levelId) => LocalSaveManager.HasKey(GetLevelFileName(levelId));

    public static void SaveLevelStats(SaveData_LevelStats data, string levelId) => Save(GetLevelStatsFileName(levelId), data);
    public static SaveData_LevelStats? LoadLevelStats(string levelId) => Load<SaveData_LevelStats>(GetLevelStatsFileName(levelId));

    /// <summary>
    /// Reads the whole level record just to take its map version. The result is never null: without
    /// a record it carries version 0 and a warning is logged, so a caller cannot tell that 0 from a
    /// stored one.
    /// </summary>
    public static SaveData_LevelVersion LoadLevelVersion(string levelId)
    {
        var level = LoadLevelData(levelId);
        if (level == null) Log.Warn("Tried to load level version for empty file: " + levelId);
        return new SaveData_LevelVersion { version = level?.m_mapVersion ?? 0 };
    }
}
