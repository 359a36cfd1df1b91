/*
 * Keeps account ids, login kind, age and notice states as single values in LocalSaveManager, with
 * no copy held here. An Update method overwrites its key, and a getter looks the key up again on
 * each call, so a change shows at once. Enums are stored as their integer values, so renumbering
 * their members would change what saved data means.
 */
namespace Nimbrook;

public static partial class LocalDB
{
    public static string ChinaID => LocalSaveManager.GetString("ChinaId", "");
    public static bool CloudDataDownloaded => IsOn(CloudDataKnown);

    public static void UpdateLoginState(UserLoginState state) => LocalSaveManager.SetInt(LoginKind, (int)state);
    public static void UpdateAppleID(string id) => LocalSaveManager.SetString("AppleId", id);
    public static void UpdateFBID(string id) => LocalSaveManager.SetString("FBId", id);
    public static void UpdateGoogleID(string id) => LocalSaveManager.SetString("GoogleId", id);
    public static void UpdateChinaID(string id) => LocalSaveManager.SetString("ChinaId", id);
    public static void UpdateCloudDataDownloaded(bool state) => Set(CloudDataKnown, state);
    public static void UpdateChinaAge(int age) => LocalSaveManager.SetInt(Age, age);
    /// <summary>
    /// Zero is also the answer when no age is stored, so a caller cannot tell the two apart.
    /// </summary>
    public static int GetChinaAge() => LocalSaveManager.GetInt(Age, 0);

    // Notices; the first two can be sent again each day
    public static NotificationPushState monsterAllWakeUpPushState => (NotificationPushState)LocalSaveManager.GetInt(AllAwakeTold, 0);
    public static NotificationPushState levelEnergyFullPushState => (NotificationPushState)LocalSaveManager.GetInt(EnergyTold, 0);
}
