using MyGame.Task;
using System.Globalization;

namespace Nimbrook;

/// <summary>A page of the level chooser and the places on it.</summary>
public sealed record LevelPageData(string PrefabPath, int PageSize, int PageOffset, int PageCapacity, Vector3[] BtnLocalPosition);

/// <summary>All levels, the order in which they stand, and the stars earned in them.</summary>
public static partial class LevelDataManager
{
    const int IsletsOfNewcomer = 6;

    public static readonly UberDictionary<string, LevelData> LevelData = new("LevelData", "LevelDataManager");
    public static readonly SortedDictionary<int, string[]> LevelIndexInfoDict = [];     // place from 1: the level, its challenge, both of the other set
    public static readonly SortedDictionary<int, LevelPageData> LevelPageDataDict = []; // page from 1

    public static int MaxLevelIndex { get; private set; } = -1;
    public static int TotalLevelStarsEarned { get; private set; }
    public static int TotalLevelStarsPossible => LevelData.Values.Sum(static level => IsCounted(level) ? level.MaxStars + (level.IsChallenge ? 3 : 0) : 0);
    public static int TotalHomeStarsEarned { get; private set; }
    public static int TotalIslandStarsEarned { get; private set; }
    public static int TotalHomeStarsPossible => Find(Consts.LEVEL_HOME)?.MaxStars ?? 0;
    public static int TotalIslandStarsPossible => Find(Consts.LEVEL_ISLAND)?.MaxStars ?? 0;
    public static int TotalStarsEarned => TotalLevelStarsEarned + TotalHomeStarsEarned + TotalIslandStarsEarned;
    public static int TotalStarsPossible => TotalLevelStarsPossible + TotalHomeStarsPossible + TotalIslandStarsPossible;

    public static void LoadLevelData()
    {
        LoadSheet();
        ReTallyNumStarsEarned();
    }

    /// <summary>Reads everything again, with what the records now say of the player.</summary>
    public static void ReloadFromSave()
    {
        LevelManager.Instance.ChooseVariants();
        LevelData.Clear();
        LevelIndexInfoDict.Clear();
        LevelPageDataDict.Clear();
        LoadLevelData();
    }

    /// <summary>Also before anything is loaded.</summary>
    public static string[] Names() => [.. Sheet.Select(static row => row["Level ID"].String)];

    static IEnumerable<ExcelRow> Sheet => new ExcelTextDatabase().InitByResources("Levels").Whole().Rows.Where(static row => row["Level ID"].HasValue);

    static void LoadSheet()
    {
        foreach (var row in Sheet) LevelData.Add(row["Level ID"].String, new(row));
        foreach (var level in LevelData.Values) level.PostLoadProcess();

        ReadPlaces();
        ReadPages();
        GivePages();
        AlignSets();
    }

    static void ReadPlaces()
    {
        int place = 0;
        foreach (var row in new ExcelTextDatabase().InitByResources("LevelIndex").Rows)
        {
            if (!row["Level ID"].HasValue) continue;

            place++;
            string[] ids = [.. new[] { "Level ID", "Challenge Level ID", "Level ID_B", "Challenge Level ID_B" }.Select(column => row.Cell(column).String)];
            if (!LevelData.ContainsKey(ids[0])) { Log.Error($"place {place} of the chooser: there is no level {ids[0]}"); continue; }

            LevelIndexInfoDict[place] = ids;
            foreach (string id in ids)
                if (LevelData.TryGetValue(id, out var level)) level.LevelIndex = place;
        }
        MaxLevelIndex = place;
    }

    static void ReadPages()
    {
        int page = 0;
        foreach (var row in new ExcelTextDatabase().InitByResources("LevelPage").Rows)
            LevelPageDataDict[++page] = new(row["Level Page Prefab"].String, row["Page Pixel Size"].Int32, row["Page Offset"].Int32, row["Level Capacity"].Int32, Places(row["Level Local Position"].String));
    }

    /// <summary>"120,-160|300,40"</summary>
    static Vector3[] Places(string text) => [.. text.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(static place =>
    {
        var parts = place.Split(',');
        return parts.Length == 2 && int.TryParse(parts[0], CultureInfo.InvariantCulture, out int x) && int.TryParse(parts[1], CultureInfo.InvariantCulture, out int y) ? new Vector3(x, y, 0) : default;
    })];

    static void GivePages()
    {
        int place = 1;
        foreach (var (page, data) in LevelPageDataDict)
            for (int button = 1; button <= data.PageCapacity && LevelIndexInfoDict.TryGetValue(place, out var ids); button++, place++)
                foreach (string id in ids)
                    if (LevelData.TryGetValue(id, out var level)) (level.LevelPageIndex, level.LevelPageBtnIndex) = (page, button);
    }

    /// <summary>For developers: as for somebody who has won all islets with all their stars.</summary>
    internal static void WinAllStars()
    {
        foreach (var level in LevelData.Values) level.MaxStarsAchieved = level.MaxStars;
        ReTallyNumStarsEarned();
    }

    public static void ReTallyNumStarsEarned()
    {
        TotalLevelStarsEarned = LevelData.Values.Sum(static level => IsCounted(level) ? level.CombinedStarTotal : 0);
        TotalHomeStarsEarned = StarsOfGoals(Consts.LEVEL_HOME);
        TotalIslandStarsEarned = StarsOfGoals(Consts.LEVEL_ISLAND);
        GameTaskHandler.TryTriggerAction(GameActionTypeID.TotalLevelStar, TotalLevelStarsEarned, isTotal: true);
    }

    /// <summary>As they are now, or as the player left them.</summary>
    static int StarsOfGoals(string id) => Find(id) is not { } place ? 0 : Game.CurrentLevelID == id ? place.GoalsCompleteInAllChains : place.HomeStats?.m_starsEarned ?? 0;

    /// <summary>An islet has a usual task and rounds against the clock. The map shows one of them.</summary>
    public static int StarsOfOtherTask(LevelData shown) =>
        LevelIndexInfoDict.GetValueOrDefault(shown.LevelIndex)?
            .Select(Find)
            .OfType<LevelData>()
            .Where(other => other != shown && other.IsChallenge != shown.IsChallenge)
            .Sum(static other => IsCounted(other) ? other.CombinedStarTotal : 0)
            ?? 0;

    static bool IsCounted(LevelData level) => LevelIndexInfoDict.ContainsKey(level.LevelIndex) && !IsOfOtherSet(level);

    /// <summary>Of two sets of levels only the one that is played counts: what was won in it is won in the other, too.</summary>
    static bool IsOfOtherSet(LevelData level) => LevelIndexInfoDict.GetValueOrDefault(level.LevelIndex) is { } ids && ids[2] != "" && level.LevelID == (LevelManager.Level_BTest ? ids[0] : ids[2]);

    public static int GetNumLevelsWon() => LevelData.Values.Count(static level => level.EverCompleted && !IsOfOtherSet(level));

    /// <summary>On his first islets a player has enough to look at.</summary>
    public static bool KnowsIslets => GetNumLevelsWon() >= IsletsOfNewcomer;

    /// <summary>Free rewards after a win begin with the first level, chests with the sixth.</summary>
    public static bool UnlockedLevelRewardsYet() => IsReached(GetLevel1Data());
    public static bool UnlockedBoxRewardsYet() => IsReached(GetLevel6Data());

    static bool IsReached(LevelData? level) => level is not { EverCompleted: false } || Game.CurrentLevelID == level.LevelID;

    public static int GetNumPickAndChooseRewardsAllowed() => 6;
}
