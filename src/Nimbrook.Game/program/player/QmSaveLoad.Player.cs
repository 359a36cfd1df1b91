/*
 * Registers the player's records under their file names, most with a function that gathers their
 * data, and brings loaded records back into the game. LoadPlayerData, LoadSettings and LoadMetrics
 * each have a way to go on when no record is found. ReadMarks is the smaller path, which takes
 * only the marks from the player's record.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string PLAYER = "_playerData", SETTINGS = "_Settings", METRICS = "_InnerMetrics", HOME_STATS = "_homeStats", PlayerMetaDataFileName = "PlayerMetaData", PlayerPrefsFileName = "PlayerPrefsData";

    static readonly SavedRecord
        player = Add(new(PLAYER, SaveData_PlayerData.GetSaveDataObject)),
        settings = Add(new(SETTINGS, SaveData_Settings.GetSaveDataObject)),
        metrics = Add(new(METRICS, InnerMetrics.GetSaveDataObject)),
        homeStats = Add(new(HOME_STATS)),
        inShort = Add(new(PlayerMetaDataFileName, GoesWithGame: false) { ForCloud = static () => TextOf(SaveData_PlayerMetaData.GetSaveDataObject()) }),
        smallValues = Add(new(PlayerPrefsFileName, GoesWithGame: false) { ForCloud = static () => TextOf(SaveData_PlayerPrefs.GetSaveDataObject()) });

    /// <summary>
    /// Works in two steps: the record is gathered when ForCloud is called, but turned into text
    /// only when the returned function runs.
    /// </summary>
    static Func<string> TextOf(ISyncObject record) => () => SyncText.Of(record);

    public static void SavePlayerData(SaveData_PlayerData data, bool forceUpload) => Save(PLAYER, data, forceUpload);

    /// <summary>Gives the record back to the game. Without one a new game begins, with nothing of a player before.</summary>
    public static void LoadPlayerData()
    {
        var record = Load<SaveData_PlayerData>(PLAYER);
        // Changes the loaded record itself, so it must come before the game takes the record in
        // below.
        if (record != null) TakeOverOlderRewards(record);
        Currencies.Init();
        (record ?? new()).InitGameWithLoadedPlayerData();
        // A new game first goes through the same path with an empty record, and gets its starting
        // currencies on top of that.
        if (record == null) Currencies.SetNewGameData();
    }

    internal static void ReadMarks()
    {
        // Without a record the marks are simply left alone, and no new game begins as in
        // LoadPlayerData. The counts are replaced in either case.
        Load<SaveData_PlayerData>(PLAYER)?.GiveBackMarks();
        LoadMetrics();
        LoadObjectStates();
    }

    /// <summary>After the player's record.</summary>
    public static void LoadSettings()
    {
        // The merge options are read even when no settings were saved.
        if (Load<SaveData_Settings>(SETTINGS) is { } record) record.InitSettingsFromSaveData();
        else SaveData_Settings.ReadMergeOptions();
    }

    /// <summary>Before anybody has logged in: a player who wants silence has it from the first second.</summary>
    public static (float Music, float Sound) LoadVolumes() => Load<SaveData_Settings>(SETTINGS) is { } record ? (record.m_MusicVolume, record.m_SoundVolume) : (1, 1);

    /// <summary>
    /// A missing record reaches Init as null and starts new counts.
    /// </summary>
    public static void LoadMetrics() => InnerMetrics.Init(Load<SaveData_InnerMetrics>(METRICS));

    public static SaveData_HomeStats? LoadHomeStats() => Load<SaveData_HomeStats>(HOME_STATS);
}
