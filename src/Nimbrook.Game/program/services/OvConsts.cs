namespace Nimbrook;

/// <summary>Names by which stores, events, settings and test groups are known outside the game, and the numbers that belong to them.</summary>
public static partial class OvConsts
{
    public const string LOOT_BOX_INFO_ENABLED_FIELD = "lootBoxInfoEnabled", FRIENDS_NOTIFICATIONS_POLLING_INTERVAL_FIELD = "friendsNotificationsPollingInterval_v2",
        FRIENDS_ENABLED_FIELD = "friendsEnabledField", REPORTING_ENABLED = "reporting_enabled",
        UPDATE_OPTIMISATION_ENABLED = "update_optimisation_enabled", CRM_SERVER_ATTRIBUTES_ENABLED = "crm_server_attributes_enabled";

    // Remote field names
    public const string AUTO_SAVE_INTERVAL_FIELD = "autoSaveInterval", BABY_DRAGON_PACK_TWO_FIELD = "enableBabyDragonPackTwo",
        BABY_DRAGON_PACK_TWO_TOGGLE = "baby_dragon_pack_two_enabled", ASSET_BUNDLE_ENABLED = "asset_bundle_enabled", MINUTE_TRACKING_ENABLED = "minute_tracking_enabled",
        PROGRESS_LOSS_DETECTION_ENABLED = "ploss_detection_enabled", USE_EOS_FOR_EVENTS = "use_eos_for_events", RV_CHALICE_REWARD = "rv_chalice_reward",
        RV_CHALICE_COOLDOWN = "rv_chalice_cooldown", RV_CHALICE_DAILY_THRESHOLD = "rv_chalice_daily_limit", RV_DRAGON_SLEEP_COOLDOWN = "rv_dragon_sleep_cooldown",
        RV_DRAGON_SLEEP_DAILY_THRESHOLD = "rv_dragon_sleep_limit", FRIENDS_INVITE_URL = "friends_invite_url",
        PROGRESSION_DUPE_DURATION_HOME_FIELD = "progressionDupeDurationHome", PROGRESSION_DUPE_DURATION_EVENT_FIELD = "progressionDupeDurationEvent";

    // Settings context and its keys
    public const string SETTINGS__CONTEXT_KEY = "ovsettingsctx", SETTINGS__KEY__IAP_VERIFICATION_POLICY = "sttg/iapvpolicy",
        SETTINGS__KEY__IAP_ACTIVE_ITEMS_FILTER_ENABLED = "sttg/iapitemfilterenabled", SETTINGS__KEY__IAP_ACTIVE_ITEMS_LIST = "sttg/iapactiveilist",
        SETTINGS__KEY__STARTER_PACK_ENABLED = "sttg/starterpackenabled", SETTINGS__KEY__PREMIUM_LAND_ENABLED = "sttg/premiumlandenabled",
        SETTINGS__KEY__LOCAL_NOTIF_ENABLED = "sttg/localnotifenabled", SETTINGS__KEY__REWARDED_VIDEO_ENABLED = "sttg/rewardedenabled",
        SETTINGS__KEY__CHALICE_DATA = "sttg/chalicedata", SETTINGS__KEY__ALARM_BONUSES_ENABLED = "sttg/alarmbonusenabled",
        SETTINGS__KEY__RETENTION_CHESTS_ENABLED = "sttg/retentionchestsenabled", SETTINGS__KEY__QUEST_ENABLED = "sttg/questenabled",
        SETTINGS__KEY__TIMED_BUNDLES_ENABLED = "sttg/timedchestbundlesenabled", SETTINGS__KEY__PREMIUM_TIMED_BUNDLE_CHESTS_STATE = "sttg/premiumtimedbundlecheststate",
        SETTINGS__KEY__CHALLENGE_LEVELS_ENABLED = "sttg/challengelevelsenabled", SETTINGS__KEY__PREMIUM_LAND_2_STATE = "sttg/premiumland2state",
        SETTINGS__KEY__PREMIUM_SHOP_2_STATE = "sttg/premiumshop2state", SETTINGS__KEY__CHALLENGE_LEVEL_2_VARIANT = "sttg/challengeversion2",
        SETTINGS__KEY__LOCKED_CHEST_MERGE_VARIANT = "sttg/lockedchestmerge", SETTINGS__KEY__PURPLE_STAR_DROP_RATE = "sttg/purplestardroprate",
        SETTINGS__KEY__DOWNLOAD_ASSET_BUNDLES = "sttg/downloadassetbundles", SETTINGS__KEY__SPROCK_ENABLED = "sttg/sprockenabled",
        SETTINGS__KEY__MANUAL_WAKE_SLEEP_ENABLED = "sttg/manualwakesleepenabled", SETTINGS__KEY__REMOTE_TIMED_BUNDLES_ENABLED = "sttg/remotetimedbundlesenabled",
        SETTINGS__KEY__HOME_CAP_VALUE_FIX_EXECUTED = "sttg/homecapvaluefixexecuted", SETTINGS__KEY__INITIAL_GEM_AMOUNT = "sttg/initialgemamount",
        SETTINGS__KEY___LOCKED_CHEST_APPEARANCE = "sttg/lockedchestappearance", SETTINGS__KEY___LOCKED_CHEST_FREQUENCY = "sttg/lockedchestfrequency",
        SETTINGS__KEY___LOCKED_CHEST_TIER = "sttg/lockedchesttier", SETTINGS__KEY___RAZU_REFRESH_TIME = "sttg/razurefreshtime",
        SETTINGS__KEY___EGG_BANK_DATA = "sttg/eggbankenabled";

    // Bundle ids
    public const string BUNDLE__STARTER_PACK__ID = "starter_pack_bundle", BUNDLE__STARTER_PACK__PREMIUM_PACK_ID = "starter_pack",
        BUNDLE__STARTER_PACK_EXPIRED__ID = "starter_pack_expired_bundle", BUNDLE__STARTER_PACK_GOLDCHEST__ID = "starter_pack_goldchest_bundle",
        BUNDLE__TIMED_BUNDLE_1__ID = "TimedBundleChest_1", BUNDLE__TIMED_BUNDLE_2__ID = "TimedBundleChest_2", BUNDLE__TIMED_BUNDLE_3__ID = "TimedBundleChest_3",
        BUNDLE__TIMED_BUNDLE_4__ID = "TimedBundleChest_4", BUNDLE__TIMED_BUNDLE_5__ID = "TimedBundleChest_5", BUNDLE__TIMED_BUNDLE_6__ID = "TimedBundleChest_6",
        BUNDLE__TIMED_BUNDLE_7__ID = "TimedBundleChest_7", BUNDLE__TIMED_BUNDLE_8__ID = "TimedBundleChest_8", BUNDLE__TIMED_BUNDLE_9__ID = "TimedBundleChest_9",
        BUNDLE__TIMED_REMOTE_TEST_ID = "remotetimedbundle_test", BUNDLE__PREMIUM_BUNDLE_TEST__ID = "PremiumBundleTest_1", BUNDLE__BABY_DRAGON_PACK = "baby_dragons_1",
        BUNDLE__BABY_DRAGON_PACK_2 = "baby_dragons_2";

    // Test-group keys
    public const string AB_TEST_KEY__STARTER_PACK_ENABLED = "sp_enabled", AB_TEST_KEY__PREMIUM_LAND_ENABLED = "pl_enabled", AB_TEST_KEY__LOCAL_NOTIF_ENABLED = "ln_enabled",
        AB_TEST_KEY__REWARDED_VIDEO_ENABLED = "rv_enabled", AB_TEST_KEY__CHALICE_DATA = "chalice_data", AB_TEST_KEY__ALARM_BONUSES_ENABLED = "abonus_enabled",
        AB_TEST_KEY__RETENTION_CHESTS_ENABLED = "retention_chests_enabled", AB_TEST_KEY__QUEST_ENABLED = "dq_enabled",
        AB_TEST_KEY__TIMED_BUNDLES_ENABLED = "timed_bundle_chests_enabled", AB_TEST_KEY__PREMIUM_TIMED_BUNDLE_CHESTS_STATE = "premium_timed_bundle_chests_state",
        AB_TEST_KEY__CHALLENGE_LEVELS_ENABLED = "challenge_levels_enabled", AB_TEST_KEY__CHALLENGE_LEVELS_OPTIONAL = "challenge_levels_optional",
        AB_TEST_KEY__PREMIUM_LAND_2_STATE = "premium_land_2_state", AB_TEST_KEY__PREMIUM_SHOP_2_STATE = "premium_shop_2_state",
        AB_TEST_KEY__CHALLENGE_VERSION_2 = "challenge_version_2", AB_TEST_KEY__LOCKED_CHEST_MERGE_VARIANT = "local_chest_merge_variant",
        AB_TEST_KEY__PURPLE_STAR_DROP_RATE = "purple_star_drop_rate", AB_TEST_KEY__SPROCK_ENABLED = "sprock_enabled",
        AB_TEST_KEY__DRAGON_SLEEP_MANUAL_CONTROL_ENABLED = "dragon_sleep_manual_control_enabled", AB_TEST_KEY__REMOTE_TIMED_BUNDLES_ENABLED = "remote_bundles_enabled",
        AB_TEST_KEY__DOWNLOAD_ASSET_BUNDLES = "download_asset_bundles", AB_TEST_KEY__LOCKED_CHEST_APPEARANCE = "locked_chest_appearance",
        AB_TEST_KEY__LOCKED_CHEST_FREQUENCY = "locked_chest_frequency", AB_TEST_KEY__LOCKED_CHEST_TIER = "locked_chest_tier",
        AB_TEST_KEY__RAZU_REFRESH_TIME = "razu_refresh_time", AB_TEST_KEY__INITIAL_GEM_AMOUNT = "initial_gem_amount", AB_TEST_KEY__EGG_BANK = "egg_bank";
}
