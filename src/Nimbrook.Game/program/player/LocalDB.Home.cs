/*
 * Notes numbers of the camp and its season in LocalSaveManager, so that they can be asked for
 * while the player is elsewhere. UpdateHomeDataBeforeEnterLevel writes one row parted by commas,
 * and GetHomeDataBeforeEnterLevel reads it back by position, so the order in that row must not
 * change.
 */
using System.Globalization;

namespace Nimbrook;

public enum LeafActivityType { Undefine = -1, NONE, Winter, Summer, Autumn, Spring, MaxActivityId = 88 }

// The camp while the player is away, its seasons and its elves.
public static partial class LocalDB
{
    /// <summary>
    /// Counted from zero, leafMapCellCount is number 5 in the row, after dragonPower, score,
    /// cellCount, mapCoinValue and unlockFogAreaCount.
    /// </summary>
    public const int LeafAreasOfHome = 5;               // its place among the numbers of the home
    const int NumbersOfHome = 7;
    const string HomeNumbers = "HomeDataBfLevel.", Season = "CurActType", LastSeason = "LstActType";

    /// <summary>
    /// Only in the player's own camp do the drawn objects give his power. In a level or on a visit
    /// the saved home stats answer, or 0 without them.
    /// </summary>
    public static int TryGetHomeDragonPower() => Game.InAHomeArea && !Game.Visiting ? DrawnObject.TotalDragonPower : QmSaveLoad.LoadHomeStats()?.m_dragonPower ?? 0;

    public static void UpdateHomeDataBeforeEnterLevel(int dragonPower, int score, int cellCount, int mapCoinValue, int unlockFogAreaCount, int leafMapCellCount, int homeStarCount, int mapHornValue)
    {
        LocalSaveManager.SetString(HomeNumbers, string.Create(plain, $"{dragonPower},{score},{cellCount},{mapCoinValue},{unlockFogAreaCount},{leafMapCellCount},{homeStarCount},{mapHornValue}"));
        // Does its work only in a home area, so this must be called before the camp is left.
        UpdateWonderItemJsonData();
    }

    /// <summary>In the order in which they are noted, without the last.</summary>
    public static int[] GetHomeDataBeforeEnterLevel()
    {
        int[] numbers = new int[NumbersOfHome];
        string[] parts = LocalSaveManager.GetString(HomeNumbers, "").Split(',');
        // An unwritten row splits into one empty part and gives seven zeros.
        if (parts.Length <= 3) return numbers;

        for (int i = 0; i < Math.Min(parts.Length, NumbersOfHome); i++) int.TryParse(parts[i], NumberStyles.Integer, plain, out numbers[i]);
        return numbers;
    }

    public static LeafActivityType GetCurActivityType() => SeasonIn(Season);
    public static void UpdateCurActivityType(LeafActivityType type) => LocalSaveManager.SetInt(Season, (int)type);
    public static LeafActivityType GetLastActivityType() => SeasonIn(LastSeason);
    public static void UpdateLastActivityType(LeafActivityType type) => LocalSaveManager.SetInt(LastSeason, (int)type);

    /// <summary>
    /// Keeps a stored number within 0 to 88: -1 reads as NONE, and 100 as MaxActivityId.
    /// </summary>
    static LeafActivityType SeasonIn(string key) => (LeafActivityType)Math.Clamp(LocalSaveManager.GetInt(key, 0), 0, (int)LeafActivityType.MaxActivityId);
}
