/*
 * Gathers the game's switches and numbers. Constants are fixed when the program is built, while
 * the properties ask Setting or LocalSaveManager at each reading and name the default beside the
 * key.
 */
namespace Nimbrook;

public static partial class NimbrookAppConfig
{
    /// <summary>
    /// The compiler copies constants into the code that uses them, so assemblies that use one must
    /// be built again after a change.
    /// </summary>
    public const bool USE_EOS_FOR_EVENTS = false, IN_SPROCK_TEST = false, SPROCK_ENABLED = false, ASSET_BUNDLE_ENABLED = false;
    /// <summary>
    /// 1440 minutes are 24 hours.
    /// </summary>
    public const int RV_CHALICE_COOLDOWN = -1, RV_DRAGON_SLEEP_COOLDOWN = 1440;     // minutes
    public const int RV_CHALICE_REWARD = 1, RV_CHALICE_DAILY_THRESHOLD = 2;
    public static bool CHALLENGE_LEVELS_OPTIONAL => Setting(OvConsts.AB_TEST_KEY__CHALLENGE_LEVELS_OPTIONAL, false);

    public static int RAZU_REFRESH_TIME => Setting(OvConsts.AB_TEST_KEY__RAZU_REFRESH_TIME, 24);        // hours

    /// <summary>
    /// Read anew each time, so a changed saved value counts at once; 2 is the default passed along.
    /// </summary>
    public static int RV_DRAGON_SLEEP_DAILY_THRESHOLD => LocalSaveManager.GetInt(OvConsts.RV_DRAGON_SLEEP_DAILY_THRESHOLD, 2);
    public static string FRIENDS_INVITE_URL => LocalSaveManager.GetString(OvConsts.FRIENDS_INVITE_URL, "");

    public const bool STARTER_PACK_ENABLED = true, RETENTION_CHESTS_ENABLED = true, CHALLENGE_LEVELS_ENABLED = true, CHALLENGE_LEVEL_VERSION_2_ACTIVE = true,
        PREMIUM_LAND_ENABLED = true, LOCAL_NOTIFICATIONS_ENABLED = true, REWARDED_VIDEO_ENABLED = true;

    public const int PREMIUM_SHOP_2_STATE = 1, CHALLENGE_LEVEL_VERSION_2_VARIANT = 1;
}

/// <summary>
/// Answers questions about things on the board by their categories; belonging to one of the two is
/// enough for a chest.
/// </summary>
public static class OvUtils
{
    /// <summary>Opened with gems.</summary>
    public static bool IsGemLockedChest(DrawnObject thing) => thing.HasCategory(CategoryID.EggChests) || thing.HasCategory(CategoryID.NestVaults);
}
