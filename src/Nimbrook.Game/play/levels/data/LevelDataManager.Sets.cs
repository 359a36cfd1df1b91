namespace Nimbrook;

// There may be two sets of levels. A player who changes from one to the other goes on where he was.
public static partial class LevelDataManager
{
    /// <summary>The level of the set that is played.</summary>
    static LevelData? Find(string level, string other) => (LevelManager.Level_BTest ? Find(other) : null) ?? Find(level);

    static LevelData? Find(string id) => LevelData.TryGetValue(id, out var level) ? level : null;

    // Levels with which something begins.
    public static LevelData? GetLevel1Data() => Find(Consts.LEVEL_START_1, Consts.LEVEL_START_1B);
    public static LevelData? GetLevel2Data() => Find(Consts.LEVEL_START_2, Consts.LEVEL_START_2B);
    public static LevelData? GetLevel3Data() => Find(Consts.LEVEL_START_3, Consts.LEVEL_START_3B);
    public static LevelData? GetLevel4Data() => Find(Consts.LEVEL_START_4, Consts.LEVEL_START_4B);
    public static LevelData? GetLevel5Data() => Find(Consts.LEVEL_START_4_CHALLENGE);
    public static LevelData? GetLevel6Data() => Find(Consts.LEVEL_Grasslands_2, Consts.LEVEL_Grasslands_2B);
    public static bool Level1EverCompleted => GetLevel1Data() is { EverCompleted: true };

    /// <summary>At the start, and with each win.</summary>
    internal static void AlignSets()
    {
        foreach (string[] ids in LevelIndexInfoDict.Values)
        {
            Align(Find(ids[1]), Find(ids[3]));
            Align(Find(ids[0]), Find(ids[2]));
            if (ids[0] != Consts.LEVEL_Grasslands_2 || Find(ids[2]) is not { EverCompleted: false } level) continue;

            // What is a level there now was a challenge once.
            if (QmSaveLoad.LoadLevelStats(Consts.LEVEL_START_4_CHALLENGE_OLD) is { m_timesWon: > 0 } old) TakeOver(level, old);
        }
    }

    static void Align(LevelData? one, LevelData? other)
    {
        if (one == null || other == null || one.TimesWon == other.TimesWon) return;

        var (behind, ahead) = one.TimesWon < other.TimesWon ? (one, other) : (other, one);
        TakeOver(behind, ahead.GetSaveDataObject());
    }

    /// <summary>Stars only where both ask for the same.</summary>
    static void TakeOver(LevelData behind, SaveData_LevelStats ahead)
    {
        if (!behind.IsChallenge && behind.GoalRewardPrefab == "") ahead.m_maxStarsAchieved = behind.MaxStarsAchieved;
        behind.InitWithSaveFileData(ahead);
        QmSaveLoad.SaveLevelStats(behind.GetSaveDataObject(), behind.LevelID);
    }
}
