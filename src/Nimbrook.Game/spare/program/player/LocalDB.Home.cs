/*
 * Stores the home level's name and the times and count of elf work under fixed keys, passing
 * values straight through with no check of range or order.
 */
namespace Nimbrook;

public static partial class LocalDB
{
    public static string GetHomeLevelID() => LocalSaveManager.GetString("Level.HM.", "");
    public static void UpdateHomeLevelID(string lvName) => LocalSaveManager.SetString("Level.HM.", lvName);

    // Elves that need no rest
    public static long GetElfWorkUnlockTime() => GetLong("ElfWorkUnlock");
    public static void SetElfWorkUnlockTime(long time) => Set("ElfWorkUnlock", time);
    public static long GetElfWorkEnableTime() => GetLong("ElfWorkEnable");
    public static void SetElfWorkEnableTime(long time) => Set("ElfWorkEnable", time);
    /// <summary>
    /// Two is the count until one is stored.
    /// </summary>
    public static int GetElfWorkTimes() => LocalSaveManager.GetInt("ElfWorkTimes", 2);
    public static void SetElfWorkTimes(int times) => LocalSaveManager.SetInt("ElfWorkTimes", times);
}
