/*
 * Gives one spelling to the numbers and texts that different code must agree on: defaults, store
 * types, funnel events and screens, storage and setting keys, bundle ids and test keys. Nothing
 * runs here and no state is held. The values are const, so they also fit case labels, attributes
 * and default arguments, but an assembly built against an old value keeps it until it is rebuilt.
 * A text can differ from its name, as CLOUD_FUNNEL_EVENT_TYPE__OPEN_SETTINGS is "open", so refer
 * to the constant. A text under which something was saved must not change, or the saved value is
 * no longer found.
 */
namespace Nimbrook;

public static partial class OvConsts
{
    /// <summary>
    /// The number belongs with FRIENDS_NOTIFICATIONS_POLLING_INTERVAL_FIELD further down, which
    /// carries the name of the setting while this carries its default. That text ends in "_v2", so
    /// a value stored under the same text without the suffix is a different entry and is not found
    /// through the constant. Neither name tells the unit.
    /// </summary>
    public const int FRIENDS_NOTIFICATIONS_POLLING_INTERVAL_DEFAULT = 30;
    /// <summary>
    /// Pairs with FRIENDS_ENABLED_FIELD in the same way. Because it is const and not a static
    /// field, a condition made of it alone is decided at compile time, and the compiler reports the
    /// other branch as unreachable. Pass it as the default of a lookup to keep both branches alive.
    /// </summary>
    public const bool FRIENDS_ENABLED_DEFAULT = true;

    /// <summary>
    /// One declaration runs to the semicolon, so each name in it is an int, and a new one goes
    /// between commas. SYNC_DATA_VERSION_KEY is a number used as a key: in a store that takes
    /// object keys, such as PersistencyService, the int -1 and the text "-1" are two different
    /// entries. The home duration is 3600 / 600 = 6 times the event one, so changing one alone
    /// changes that ratio. RIGGED_VICTORY_MIN and RIGGED_VICTORY_MAX span 0 to 5, with the slot 4
    /// inside; whether 5 itself counts is decided where the bounds are used.
    /// </summary>
    public const int AUTO_SAVE_INTERVAL_DEFAULT = 300, FRIENDS_REPORT_MIN_CHARACTER = 1,
        SYNC_DATA_VERSION_KEY = -1, PROGRESSION_DUPE_DURATION_HOME_DEFAULT = 3600, PROGRESSION_DUPE_DURATION_EVENT_DEFAULT = 600, RIGGED_VICTORY_MIN = 0,
        RIGGED_VICTORY_MAX = 5, RIGGED_VICTORY_SLOT = 4;

    // Store links
    public const string GOOGLE_PLAY_LINK = "---", APPLE_STORE_LINK = "---";

    // Store types
    public const string STORE_TYPE__EGG = "egg_shop", STORE_TYPE__IAP = "iap", STORE_TYPE__BUILD = "build_shop", STORE_TYPE__SHOP = "shop",
        STORE_TYPE__PREMIUM_LAND = "premium_land", STORE_TYPE__PREMIUM_LAND_2 = "premium_land_2", STORE_TYPE__PREMIUM_LAND_2a = "premium_land_2a",
        STORE_TYPE__PREMIUM_LAND_2b = "premium_land_2b", STORE_TYPE__PREMIUM_LAND_2c = "premium_land_2c", STORE_TYPE__PREMIUM_LAND_3 = "premium_land_3",
        STORE_TYPE__CRM_PREMIUM_LAND_BUNDLE = "crm_premium_land_bundle", STORE_TYPE__STARTER_PACK = "starter_pack", STORE_TYPE__GACHA = "gacha",
        STORE_TYPE__EVENT_TIMED_OFFER = "event_offer", STORE_TYPE__TIMEDBUNDLECHEST = "timedbundlechest";

    // Store funnel events
    public const string STORE_FUNNEL_EVENT_TYPE__STORE_OPEN = "storeOpen", STORE_FUNNEL_EVENT_TYPE__ITEM_CLICKED = "itemClicked", STORE_FUNNEL_EVENT_TYPE__CANCEL = "cancel",
        STORE_FUNNEL_EVENT_TYPE__FAIL = "fail", STORE_FUNNEL_EVENT_TYPE__SUCCESS = "success", STORE_FUNNEL_EVENT_TYPE__RESTORE = "restore",
        STORE_FUNNEL_EVENT_TYPE__ACHIEVE = "achieve", STORE_FUNNEL_EVENT_TYPE__STARTER_PACK_CLICKED = "starterPackClicked";

    // Cloud funnel events
    public const string CLOUD_FUNNEL_EVENT_TYPE__OPEN_SETTINGS = "open", CLOUD_FUNNEL_EVENT_TYPE__FB_CONNECT = "connect", CLOUD_FUNNEL_EVENT_TYPE__FB_SUCCESS = "fb_success",
        CLOUD_FUNNEL_EVENT_TYPE__FB_FAIL = "fb_fail", CLOUD_FUNNEL_EVENT_TYPE__CLOUD_SUCCESS = "cloud_success", CLOUD_FUNNEL_EVENT_TYPE__CLOUD_FAIL = "cloud_fail",
        CLOUD_FUNNEL_EVENT_TYPE__GIFT_REWARDED = "claim_gift", CLOUD_FUNNEL_EVENT_TYPE__CLOUD_LOGOUT = "cloud_logout",
        CLOUD_FUNNEL_EVENT_TYPE__CLOUD_DEACTIVATE = "deactivate", CLOUD_FUNNEL_EVENT_TYPE__REMOTE_SAVE_FOUND = "save_found",
        CLOUD_FUNNEL_EVENT_TYPE__RETRIEVE_REMOTE_SAVE = "retrieve_save", CLOUD_FUNNEL_EVENT_TYPE__RETRIEVE_REMOTE_SAVE_CONFIRM = "retrieve_save_confirm",
        CLOUD_FUNNEL_EVENT_TYPE__RETRIEVE_REMOTE_SAVE_CONFIRM2 = "retrieve_save_confirm2", CLOUD_FUNNEL_EVENT_TYPE__RETRIEVE_REMOTE_SAVE_CANCEL = "retrieve_save_cancel",
        CLOUD_FUNNEL_EVENT_TYPE__RETRIEVE_REMOTE_SAVE_CANCEL2 = "retrieve_save_cancel2", CLOUD_FUNNEL_EVENT_TYPE__RETRIEVE_REMOTE_SUCCESS = "retrieve_success",
        CLOUD_FUNNEL_EVENT_TYPE__RETRIEVE_REMOTE_FAIL = "retrieve_fail", CLOUD_FUNNEL_EVENT_TYPE__KEEP_LOCAL_SAVE = "keep_current",
        CLOUD_FUNNEL_EVENT_TYPE__UPLOAD_LOCAL_TO_REMOTE = "upload_save", CLOUD_FUNNEL_EVENT_TYPE__UPLOAD_LOCAL_TO_REMOTE_CONFIRM = "upload_save_confirm",
        CLOUD_FUNNEL_EVENT_TYPE__UPLOAD_LOCAL_TO_REMOTE_CANCEL = "upload_save_cancel", CLOUD_FUNNEL_EVENT_TYPE__DONT_UPLOAD_LOCAL_TO_REMOTE = "dont_upload";

    // Cloud funnel screens
    public const string CLOUD_FUNNEL_SCREEN__MAP = "map", CLOUD_FUNNEL_SCREEN__SETTINGS = "cloud_settings", CLOUD_FUNNEL_SCREEN__SAVE_FOUND = "cloud_save_found",
        CLOUD_FUNNEL_SCREEN__UPLOAD_CHOICE = "cloud_upload_choice";

    // Persistent keys
    public const string PERSISTENCY_KEY__BUNDLE_STATUS_KEY_PREFIX = "bundlestatus/", PERSISTENCY_KEY__TIMER_MANAGER_DATA = "ov__timermanager";

    // Others
    public const string TAG_FIELD_DEFAULT = "default", IAP_AB_TEST_DATA_KEY = "iap_tags";

    /// <summary>
    /// A feature can have two texts here, one under SETTINGS__KEY__ and one under AB_TEST_KEY__.
    /// They are not interchangeable: the starter pack is "sttg/starterpackenabled" as a setting but
    /// "sp_enabled" as a test key, so a lookup with the wrong one finds nothing. Not every name has
    /// a partner; AB_TEST_KEY__INITIAL_GEM_AMOUNT has no setting beside it. Some setting names have
    /// three underscores after KEY, which matters when searching.
    /// BUNDLE__STARTER_PACK__PREMIUM_PACK_ID has the same text as STORE_TYPE__STARTER_PACK,
    /// "starter_pack", so the text alone does not tell a pack from a store type.
    /// </summary>
    public const string FRIENDS_NOTIFICATIONS_POLLING_INTERVAL_FIELD = "friendsNotificationsPollingInterval_v2", FRIENDS_ENABLED_FIELD = "friendsEnabledField",
        CRM_SERVER_ATTRIBUTES_ENABLED = "crm_server_attributes_enabled", AUTO_SAVE_INTERVAL_FIELD = "autoSaveInterval",
        BABY_DRAGON_PACK_TWO_FIELD = "enableBabyDragonPackTwo", BABY_DRAGON_PACK_TWO_TOGGLE = "baby_dragon_pack_two_enabled",
        PROGRESS_LOSS_DETECTION_ENABLED = "ploss_detection_enabled", SETTINGS__CONTEXT_KEY = "ovsettingsctx",
        SETTINGS__KEY__IAP_ACTIVE_ITEMS_FILTER_ENABLED = "sttg/iapitemfilterenabled", SETTINGS__KEY__REWARDED_VIDEO_ENABLED = "sttg/rewardedenabled",
        SETTINGS__KEY__IAP_VERIFICATION_POLICY = "sttg/iapvpolicy",
        SETTINGS__KEY__IAP_ACTIVE_ITEMS_LIST = "sttg/iapactiveilist", SETTINGS__KEY__STARTER_PACK_ENABLED = "sttg/starterpackenabled",
        SETTINGS__KEY__PREMIUM_LAND_ENABLED = "sttg/premiumlandenabled", SETTINGS__KEY__LOCAL_NOTIF_ENABLED = "sttg/localnotifenabled",
        SETTINGS__KEY__CHALICE_DATA = "sttg/chalicedata", SETTINGS__KEY__ALARM_BONUSES_ENABLED = "sttg/alarmbonusenabled",
        SETTINGS__KEY__RETENTION_CHESTS_ENABLED = "sttg/retentionchestsenabled", SETTINGS__KEY__QUEST_ENABLED = "sttg/questenabled",
        SETTINGS__KEY__TIMED_BUNDLES_ENABLED = "sttg/timedchestbundlesenabled",
        SETTINGS__KEY__PREMIUM_TIMED_BUNDLE_CHESTS_STATE = "sttg/premiumtimedbundlecheststate",
        SETTINGS__KEY__CHALLENGE_LEVELS_ENABLED = "sttg/challengelevelsenabled", SETTINGS__KEY__PREMIUM_LAND_2_STATE = "sttg/premiumland2state",
        SETTINGS__KEY__PREMIUM_SHOP_2_STATE = "sttg/premiumshop2state", SETTINGS__KEY__CHALLENGE_LEVEL_2_VARIANT = "sttg/challengeversion2",
        SETTINGS__KEY__LOCKED_CHEST_MERGE_VARIANT = "sttg/lockedchestmerge", SETTINGS__KEY__PURPLE_STAR_DROP_RATE = "sttg/purplestardroprate",
        SETTINGS__KEY__DOWNLOAD_ASSET_BUNDLES = "sttg/downloadassetbundles", SETTINGS__KEY__SPROCK_ENABLED = "sttg/sprockenabled",
        SETTINGS__KEY__MANUAL_WAKE_SLEEP_ENABLED = "sttg/manualwakesleepenabled", SETTINGS__KEY__REMOTE_TIMED_BUNDLES_ENABLED = "sttg/remotetimedbundlesenabled",
        SETTINGS__KEY__HOME_CAP_VALUE_FIX_EXECUTED = "sttg/homecapvaluefixexecuted", SETTINGS__KEY___LOCKED_CHEST_APPEARANCE = "sttg/lockedchestappearance",
        SETTINGS__KEY___LOCKED_CHEST_FREQUENCY = "sttg/lockedchestfrequency", SETTINGS__KEY___LOCKED_CHEST_TIER = "sttg/lockedchesttier",
        SETTINGS__KEY___RAZU_REFRESH_TIME = "sttg/razurefreshtime", SETTINGS__KEY___EGG_BANK_DATA = "sttg/eggbankenabled",
        BUNDLE__STARTER_PACK__ID = "starter_pack_bundle", BUNDLE__STARTER_PACK__PREMIUM_PACK_ID = "starter_pack",
        BUNDLE__STARTER_PACK_EXPIRED__ID = "starter_pack_expired_bundle", BUNDLE__STARTER_PACK_GOLDCHEST__ID = "starter_pack_goldchest_bundle",
        BUNDLE__TIMED_BUNDLE_1__ID = "TimedBundleChest_1", BUNDLE__TIMED_BUNDLE_2__ID = "TimedBundleChest_2", BUNDLE__TIMED_BUNDLE_3__ID = "TimedBundleChest_3",
        BUNDLE__TIMED_BUNDLE_4__ID = "TimedBundleChest_4", BUNDLE__TIMED_BUNDLE_5__ID = "TimedBundleChest_5", BUNDLE__TIMED_BUNDLE_6__ID = "TimedBundleChest_6",
        BUNDLE__TIMED_BUNDLE_7__ID = "TimedBundleChest_7", BUNDLE__TIMED_BUNDLE_8__ID = "TimedBundleChest_8", BUNDLE__TIMED_BUNDLE_9__ID = "TimedBundleChest_9",
        BUNDLE__TIMED_REMOTE_TEST_ID = "remotetimedbundle_test", BUNDLE__PREMIUM_BUNDLE_TEST__ID = "PremiumBundleTest_1",
        BUNDLE__BABY_DRAGON_PACK = "baby_dragons_1", AB_TEST_KEY__STARTER_PACK_ENABLED = "sp_enabled", AB_TEST_KEY__PREMIUM_LAND_ENABLED = "pl_enabled",
        AB_TEST_KEY__LOCAL_NOTIF_ENABLED = "ln_enabled", AB_TEST_KEY__REWARDED_VIDEO_ENABLED = "rv_enabled", AB_TEST_KEY__CHALICE_DATA = "chalice_data",
        AB_TEST_KEY__RETENTION_CHESTS_ENABLED = "retention_chests_enabled", AB_TEST_KEY__QUEST_ENABLED = "dq_enabled",
        AB_TEST_KEY__CHALLENGE_LEVELS_ENABLED = "challenge_levels_enabled", AB_TEST_KEY__PREMIUM_LAND_2_STATE = "premium_land_2_state",
        AB_TEST_KEY__PREMIUM_SHOP_2_STATE = "premium_shop_2_state", AB_TEST_KEY__CHALLENGE_VERSION_2 = "challenge_version_2",
        AB_TEST_KEY__LOCKED_CHEST_MERGE_VARIANT = "local_chest_merge_variant", AB_TEST_KEY__SPROCK_ENABLED = "sprock_enabled",
        AB_TEST_KEY__REMOTE_TIMED_BUNDLES_ENABLED = "remote_bundles_enabled", AB_TEST_KEY__DOWNLOAD_ASSET_BUNDLES = "download_asset_bundles",
        AB_TEST_KEY__INITIAL_GEM_AMOUNT = "initial_gem_amount";
}
