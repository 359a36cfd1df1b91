/*
 * Reads and writes single player values in LocalSaveManager: account ids, login kind, age, the
 * last event level, the home level and elf work. Nothing is cached, so a getter sees what the
 * matching setter last stored under the same key. The key text ties the two together, and changing
 * it on one side alone would make the getter fall back to its default.
 */
namespace Nimbrook;

public static partial class LocalDB
{
    public static string ChinaID => LocalSaveManager.GetString("ChinaId", "");
    public static bool CloudDataDownloaded => IsOn(CloudDataKnown);

    /// <summary>
    /// Stored as the enum's integer value, so the numbers of UserLoginState must stay as they are
    /// for saved logins to keep their meaning.
    /// </summary>
    public static void UpdateLoginState(UserLoginState state) => LocalSaveManager.SetInt(LoginKind, (int)state);
    public static void UpdateAppleID(string id) => LocalSaveManager.SetString("AppleId", id);
    public static void UpdateFBID(string id) => LocalSaveManager.SetString("FBId", id);
    public static void UpdateGoogleID(string id) => LocalSaveManager.SetString("GoogleId", id);
    public static void UpdateChinaID(string id) => LocalSaveManager.SetString("ChinaId", id);
    public static void UpdateCloudDataDownloaded(bool state) => Set(CloudDataKnown, state);
    public static void UpdateChinaAge(int age) => LocalSaveManager.SetInt(Age, age);
    /// <summary>
    /// Zero means either a stored zero or no stored age.
    /// </summary>
    public static int GetChinaAge() => LocalSaveManager.GetInt(Age, 0);

    // Notices; the first two can be sent again each day

    /// <summary>Christmas always was one.</summary>
    public static bool lastEventLevelIsFestival => IsOn("LstEvtIsFstvl") || lastEventLevelId == EventLevelID.Christmas;

    /// <summary>The last one that ever ran, also when it is over and forgotten.</summary>
    public static EventLevelID GetLastEventLevelId2() => Enum.TryParse(LocalSaveManager.GetString(LastRealEvent, ""), out EventLevelID id) ? id : EventLevelID.Undefine;

    public static string GetHomeLevelID() => LocalSaveManager.GetString("Level.HM.", "");
    public static void UpdateHomeLevelID(string lvName) => LocalSaveManager.SetString("Level.HM.", lvName);

    // Elves that need no rest
    public static long GetElfWorkUnlockTime() => GetLong("ElfWorkUnlock");
    public static void SetElfWorkUnlockTime(long time) => Set("ElfWorkUnlock", time);
    public static long GetElfWorkEnableTime() => GetLong("ElfWorkEnable");
    public static void SetElfWorkEnableTime(long time) => Set("ElfWorkEnable", time);
    /// <summary>
    /// Gives two until SetElfWorkTimes has stored a count.
    /// </summary>
    public static int GetElfWorkTimes() => LocalSaveManager.GetInt("ElfWorkTimes", 2);
    public static void SetElfWorkTimes(int times) => LocalSaveManager.SetInt("ElfWorkTimes", times);
}
