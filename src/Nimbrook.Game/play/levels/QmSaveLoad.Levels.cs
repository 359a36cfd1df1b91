namespace Nimbrook;

// A level has two records: what lies there, and what the player achieved. All but the camp's and the island's travel in two packs.
public static partial class QmSaveLoad
{
    const string Stats = "_stats";

    static readonly SavedRecord
        camp = Add(new(Consts.LEVEL_HOME, GoesWithGame: false)),
        campProgress = Add(new(Consts.LEVEL_HOME + Stats, GoesWithGame: false)),
        levelsProgress = Add(new(Level_StatsList.CollectionName, GoesWithGame: false) { ForCloud = static () => Level_StatsList.Present().Stats }),
        levels = Add(new(Level_StatsList.Level_CollectionName, GoesWithGame: false) { ForCloud = static () => Level_StatsList.Present().Levels });

    public static string GetLevelFileName(string levelId) => UGameFileNames.Instance.GetOldName(levelId);
    public static string GetLevelStatsFileName(string levelId) => GetLevelFileName(levelId) + Stats;

    public static SaveData_Level? LoadLevelData(string levelId) => Load<SaveData_Level>(GetLevelFileName(levelId));
    public static bool HasGameData(string levelId) => LocalSaveManager.HasKey(GetLevelFileName(levelId));

    /// <summary>What the player achieved there stays.</summary>
    public static void ClearLevelData(string levelId) => LocalSaveManager.DeleteKey(GetLevelFileName(levelId));

    public static void SaveLevelStats(SaveData_LevelStats data, string levelId) => Save(GetLevelStatsFileName(levelId), data);
    public static SaveData_LevelStats? LoadLevelStats(string levelId) => Load<SaveData_LevelStats>(GetLevelStatsFileName(levelId));

    public static SaveData_LevelVersion LoadLevelVersion(string levelId)
    {
        var level = LoadLevelData(levelId);
        if (level == null) Log.Warn("Tried to load level version for empty file: " + levelId);
        return new SaveData_LevelVersion { version = level?.m_mapVersion ?? 0 };
    }
}
