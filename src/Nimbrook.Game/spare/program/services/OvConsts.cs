namespace Nimbrook;

public static partial class OvConsts
{
    public const int FRIENDS_NOTIFICATIONS_POLLING_INTERVAL_DEFAULT = 30;
    public const bool FRIENDS_ENABLED_DEFAULT = true;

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
}
