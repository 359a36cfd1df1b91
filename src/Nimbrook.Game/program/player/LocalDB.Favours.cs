namespace Nimbrook;

// What the player gets for nothing, or for less.
public static partial class LocalDB
{
    internal const string FreeSorts = "HomeFSort", FreeMerges = "HomeFMerge";      // one each day
    const string PowerAtFirstHealing = "FreeHealDP";

    public static int GetHomeFreeSortTimes() => LocalSaveManager.GetInt(FreeSorts, 1);
    public static void UpdateHomeFreeSortTimes(int addNum) => LocalSaveManager.SetInt(FreeSorts, GetHomeFreeSortTimes() + addNum);
    public static int GetHomeFreeMergeTimes() => LocalSaveManager.GetInt(FreeMerges, 1);
    public static void UpdateHomeFreeMergeTimes(int addNum) => LocalSaveManager.SetInt(FreeMerges, GetHomeFreeMergeTimes() + addNum);

    /// <summary>By how much videos have lowered the price of a goal.</summary>
    public static int GetGoalWatchVideoReducedCost(string goalLocalId) => LocalSaveManager.GetInt("GWVRC." + goalLocalId, 0);
    public static void UpdateGoalWatchVideoReduceCost(string goalLocalId, int reduceNum) => Add("GWVRC." + goalLocalId, reduceNum);

    public static bool IsUserBeforeUpgradeMap;              // his camp is older than its map

    /// <summary>-1 until it was noted.</summary>
    public static int GetFreeHealDragonPower() => LocalSaveManager.GetInt(PowerAtFirstHealing, -1);

    public static void CheckFreeHealDragonPower()
    {
        if (GetFreeHealDragonPower() < 0) LocalSaveManager.SetInt(PowerAtFirstHealing, DrawnObject.TotalDragonPower);
    }
}
