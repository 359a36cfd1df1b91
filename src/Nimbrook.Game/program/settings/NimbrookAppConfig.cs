namespace Nimbrook;

/// <summary>Switches of whole features. Some are decided; others can be set by a context or were stored from the remote configuration.</summary>
public static partial class NimbrookAppConfig
{
    public const bool STARTER_PACK_ENABLED = true, RETENTION_CHESTS_ENABLED = true, DAILY_QUEST_ENABLED = true, CHALLENGE_LEVELS_ENABLED = true,
        CHALLENGE_LEVEL_VERSION_2_ACTIVE = true, UPDATE_OPTIMISATION_ENABLED = true, PREMIUM_LAND_ENABLED = true, LOCAL_NOTIFICATIONS_ENABLED = true,
        REWARDED_VIDEO_ENABLED = true, MINUTE_TRACKING_ENABLED = true;
    public const int PREMIUM_SHOP_2_STATE = 1, CHALLENGE_LEVEL_VARIANT = 0, CHALLENGE_LEVEL_VERSION_2_VARIANT = 1;
    public const int AUTO_SAVE_INTERVAL = 300;      // seconds until a level goes to the cloud by itself; on this device each change is saved within two (Game.Saving)

    /// <summary>For children: nothing can be bought. Changed by the next start only.</summary>
    public static readonly bool CHILD_MODE_ON = LocalSaveManager.GetInt("child_mode_on", 0) == 1;

    /// <summary>Payments are finished after they were granted. Only tests leave them open.</summary>
    public static bool COMPLETE_TRANSACTIONS = true;

    public static bool ALARM_BONUSES_ENABLED => Setting(OvConsts.AB_TEST_KEY__ALARM_BONUSES_ENABLED, false);
    public static bool TIMED_BUNDLE_CHESTS_ENABLED => Setting(OvConsts.AB_TEST_KEY__TIMED_BUNDLES_ENABLED, false);
    public static bool LOOT_BOX_INFO_ENABLED => Setting(OvConsts.LOOT_BOX_INFO_ENABLED_FIELD, true);
    public static int PREMIUM_TIMED_BUNDLE_CHESTS_STATE => Setting(OvConsts.AB_TEST_KEY__PREMIUM_TIMED_BUNDLE_CHESTS_STATE, 0);
    public static bool MANUAL_WAKE_SLEEP_ENABLED => Setting(OvConsts.AB_TEST_KEY__DRAGON_SLEEP_MANUAL_CONTROL_ENABLED, false);
    public static int PURPLE_STARS_AB_TEST => Setting(OvConsts.AB_TEST_KEY__PURPLE_STAR_DROP_RATE, 0);
    public static float LOCKED_CHEST_APPEARANCE_MULTIPLIER => Setting(OvConsts.AB_TEST_KEY__LOCKED_CHEST_APPEARANCE, 1f);
    public static float LOCKED_CHEST_FREQUENCY_MULTIPLIER => Setting(OvConsts.AB_TEST_KEY__LOCKED_CHEST_FREQUENCY, 1f);
    public static float LOCKED_CHEST_TIER_CONST => Setting(OvConsts.AB_TEST_KEY__LOCKED_CHEST_TIER, 2f);
    public static bool FRIEND_REPORTING_ENABLED => LocalSaveManager.GetBool(OvConsts.REPORTING_ENABLED, true);
    public static int PROGRESSION_HOME_DUPE_DURATION => LocalSaveManager.GetInt(OvConsts.PROGRESSION_DUPE_DURATION_HOME_FIELD, 3600);       // seconds
    public static int PROGRESSION_EVENT_DUPE_DURATION => LocalSaveManager.GetInt(OvConsts.PROGRESSION_DUPE_DURATION_EVENT_FIELD, 600);

    static T Setting<T>(string key, T otherwise) => Context.GetInstance().GetData(OvConsts.SETTINGS__CONTEXT_KEY, key) is T value ? value : otherwise;
}
