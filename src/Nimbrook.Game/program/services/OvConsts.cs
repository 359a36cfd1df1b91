/*
 * Holds constants alone, so nothing here runs. Each text has to match, letter for letter, the name
 * used on the other side; the constant's own name may be changed freely, its value may not. The
 * two do not always agree: RV_CHALICE_DAILY_THRESHOLD stands for "rv_chalice_daily_limit", and
 * BUNDLE__BABY_DRAGON_PACK_2 for "baby_dragons_2". Look up the value, and never derive it from the
 * constant.
 */
namespace Nimbrook;

/// <summary>Names by which stores, events, settings and test groups are known outside the game, and the numbers that belong to them.</summary>
public static partial class OvConsts
{
    /// <summary>
    /// The spelling is mixed, camel case beside underscores, and must stay so: evening it out would
    /// change the key.
    /// </summary>
    public const string LOOT_BOX_INFO_ENABLED_FIELD = "lootBoxInfoEnabled", REPORTING_ENABLED = "reporting_enabled",
        UPDATE_OPTIMISATION_ENABLED = "update_optimisation_enabled";

    // Remote field names
    public const string ASSET_BUNDLE_ENABLED = "asset_bundle_enabled", MINUTE_TRACKING_ENABLED = "minute_tracking_enabled",
        USE_EOS_FOR_EVENTS = "use_eos_for_events", RV_CHALICE_REWARD = "rv_chalice_reward", RV_CHALICE_COOLDOWN = "rv_chalice_cooldown",
        RV_CHALICE_DAILY_THRESHOLD = "rv_chalice_daily_limit", RV_DRAGON_SLEEP_COOLDOWN = "rv_dragon_sleep_cooldown",
        RV_DRAGON_SLEEP_DAILY_THRESHOLD = "rv_dragon_sleep_limit", FRIENDS_INVITE_URL = "friends_invite_url",
        PROGRESSION_DUPE_DURATION_HOME_FIELD = "progressionDupeDurationHome", PROGRESSION_DUPE_DURATION_EVENT_FIELD = "progressionDupeDurationEvent";

    /// <summary>
    /// The part before the slash belongs to the key.
    /// </summary>
    public const string SETTINGS__KEY__INITIAL_GEM_AMOUNT = "sttg/initialgemamount";

    // Bundle ids
    public const string BUNDLE__BABY_DRAGON_PACK_2 = "baby_dragons_2";

    // Test-group keys
    public const string AB_TEST_KEY__ALARM_BONUSES_ENABLED = "abonus_enabled", AB_TEST_KEY__TIMED_BUNDLES_ENABLED = "timed_bundle_chests_enabled",
        AB_TEST_KEY__PREMIUM_TIMED_BUNDLE_CHESTS_STATE = "premium_timed_bundle_chests_state", AB_TEST_KEY__CHALLENGE_LEVELS_OPTIONAL = "challenge_levels_optional",
        AB_TEST_KEY__PURPLE_STAR_DROP_RATE = "purple_star_drop_rate", AB_TEST_KEY__DRAGON_SLEEP_MANUAL_CONTROL_ENABLED = "dragon_sleep_manual_control_enabled",
        AB_TEST_KEY__LOCKED_CHEST_APPEARANCE = "locked_chest_appearance", AB_TEST_KEY__LOCKED_CHEST_FREQUENCY = "locked_chest_frequency",
        AB_TEST_KEY__LOCKED_CHEST_TIER = "locked_chest_tier", AB_TEST_KEY__RAZU_REFRESH_TIME = "razu_refresh_time", AB_TEST_KEY__EGG_BANK = "egg_bank";
}
