namespace Nimbrook;

/// <summary>Which places of the chooser are open, and which is the next to play.</summary>
public sealed class CreateLevelData
{
    public int minUnlockLevelIndex = 1, maxUnlockLevelIndex = 1;
    public int maxCanPlayLevelIndex = int.MaxValue;     // the first open place that was not won; none when all were, or the next one still sleeps
    public int minLevelPageIndex = 1, maxLevelPageIndex = 1;
    public LevelData? maxLevelData;                     // of the last open place
    public readonly SortedDictionary<int, List<LevelData>> unlockLevelDataDict_ByPageIndex = [];
}

// What the chooser shows at each place.
public sealed partial class LevelManager
{
    const string LastPlace = "LastEnterLevel_LevelIndex", LastNextPlace = "LastEnterLevel_maxCanPlayLevelIndex", Brightest = "BrightestGlow";

    /// <summary>As it was when the player last came home.</summary>
    public static CreateLevelData? unlockLevelData { get; private set; }

    public void OnEnterCamp()
    {
        unlockLevelData = GetUnlockLevelData();
        TellWayBack();
    }

    public static int TryGetUnLockMaxLevel() => (unlockLevelData ??= Instance.GetUnlockLevelData()).maxUnlockLevelIndex;

    public int GetLastEnterLevelData_LevelIndex() => LocalSaveManager.GetInt(LastPlace, 1);
    public int GetLastEnterLevelData_MaxcanPlayIndex() => LocalSaveManager.GetInt(LastNextPlace, 1);
    public void SetLastEnterLevelData_MaxCanPlayIndex(int place) => LocalSaveManager.SetInt(LastNextPlace, place);

    /// <summary>Of the camp, whatever has become of it since: an islet that has woken stays awake.</summary>
    public static int BrightestGlow => Math.Max(LocalSaveManager.GetInt(Brightest, 0), Game.InHomeCampArea && !Game.Visiting ? DrawnObject.TotalDragonPower : 0);

    /// <summary>At home; 0 when none waits for it.</summary>
    public static int GlowOfNextIslet => Game.InHomeCampArea && !Game.Visiting ? LevelDataManager.LevelData.Values.Where(static islet => islet.WaitsForGlow).Select(static islet => islet.GlowToOpen).DefaultIfEmpty().Min() : 0;

    /// <summary>Once a second.</summary>
    internal static void NoteGlow()
    {
        if (BrightestGlow is var glow && glow > LocalSaveManager.GetInt(Brightest, 0)) LocalSaveManager.SetInt(Brightest, glow);
    }

    /// <summary>The player had won all that were open, and has not seen yet that the camp's Glow has woken another.</summary>
    public bool HasIsletWoken
    {
        get
        {
            if (GetLastEnterLevelData_MaxcanPlayIndex() != int.MaxValue) return false;

            for (int place = 1; place <= LevelDataManager.MaxLevelIndex; place++)
                if (At(place).Level is { EverCompleted: false } level && level.IsUnLock()) return true;
            return false;
        }
    }

    /// <summary>Of all islets on the map none is left.</summary>
    public static bool AreAllWon => LevelDataManager.LevelIndexInfoDict.Keys.All(static place => At(place).Level is not { EverCompleted: false });

    /// <summary>One that is open was never won, or has a star left.</summary>
    public static bool HasIsletToWin => LevelDataManager.LevelIndexInfoDict.Keys.Any(static place =>
        Instance.GetActiveLevelData(place) is { } islet && islet.IsUnLock() && (!islet.EverCompleted || islet.HasEmptyStar));

    /// <summary>The level that is played at a place: its challenge until that is won three times, then the level itself.</summary>
    public LevelData? GetActiveLevelData(int place)
    {
        var (level, challenge) = At(place);
        return challenge is { TimesWon: < 3 } ? challenge : level;
    }

    internal static (LevelData? Level, LevelData? Challenge) At(int place)
    {
        if (!LevelDataManager.LevelIndexInfoDict.TryGetValue(place, out string[]? ids)) return default;

        int set = Level_BTest && ids[2] != "" ? 2 : 0;
        return (Find(ids[set]), Find(ids[set + 1]));

        static LevelData? Find(string id) => LevelDataManager.LevelData.TryGetValue(id, out var level) ? level : null;
    }

    public CreateLevelData GetUnlockLevelData()
    {
        var open = new CreateLevelData();
        foreach (int place in LevelDataManager.LevelIndexInfoDict.Keys)
        {
            if (GetActiveLevelData(place) is not { } active) continue;

            if (!open.unlockLevelDataDict_ByPageIndex.TryGetValue(active.LevelPageIndex, out var page)) open.unlockLevelDataDict_ByPageIndex[active.LevelPageIndex] = page = [];
            page.Add(active);
            open.maxLevelPageIndex = active.LevelPageIndex;
            if (!active.IsUnLock()) continue;

            open.minUnlockLevelIndex = Math.Min(open.minUnlockLevelIndex, place);
            open.maxUnlockLevelIndex = Math.Max(open.maxUnlockLevelIndex, place);
            open.maxLevelData = active;
            var (level, challenge) = At(place);
            if (place < open.maxCanPlayLevelIndex && level is { EverCompleted: false } && challenge is not { EverCompleted: true }) open.maxCanPlayLevelIndex = place;
        }
        return open;
    }

    /// <summary>0: none are shown.</summary>
    public static int GetDisplayStarsNum(LevelData? level) => level == null ? 0 : level.IsChallenge ? 3 : level.ActiveStarGoals.Count;
}
