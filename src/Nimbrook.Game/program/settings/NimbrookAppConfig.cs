namespace Nimbrook;

/// <summary>Switches of whole features. Some are decided; others can be set by a context or were stored from the remote configuration.</summary>
public static class NimbrookAppConfig
{
    public const bool STARTER_PACK_ENABLED = true, RETENTION_CHESTS_ENABLED = true, DAILY_QUEST_ENABLED = true, CHALLENGE_LEVELS_ENABLED = true,
        CHALLENGE_LEVEL_VERSION_2_ACTIVE = true, UPDATE_OPTIMISATION_ENABLED = true, PREMIUM_LAND_ENABLED = true, LOCAL_NOTIFICATIONS_ENABLED = true,
        REWARDED_VIDEO_ENABLED = true, MINUTE_TRACKING_ENABLED = true;
    public const bool USE_EOS_FOR_EVENTS = false, LOOT_BOX_INFO_ENABLED = false, IN_SPROCK_TEST = false, SPROCK_ENABLED = false, ASSET_BUNDLE_ENABLED = false;
    public const int RV_CHALICE_COOLDOWN = -1, RV_DRAGON_SLEEP_COOLDOWN = 1440;     // minutes
    public const int RV_CHALICE_REWARD = 1, RV_CHALICE_DAILY_THRESHOLD = 2;
    public const int PREMIUM_SHOP_2_STATE = 1, CHALLENGE_LEVEL_VARIANT = 0, CHALLENGE_LEVEL_VERSION_2_VARIANT = 1;
    public const int AUTO_SAVE_INTERVAL = 300;                                      // seconds

    /// <summary>For children: nothing can be bought. Changed by the next start only.</summary>
    public static readonly bool CHILD_MODE_ON = LocalSaveManager.GetInt("child_mode_on", 0) == 1;

    /// <summary>Payments are finished after they were granted. Only tests leave them open.</summary>
    public static bool COMPLETE_TRANSACTIONS = true;

    public static bool ALARM_BONUSES_ENABLED => Setting("abonus_enabled", false);
    public static QmEggBankVariant EGG_BANK_DATA => Setting("egg_bank", default(QmEggBankVariant));
    public static bool TIMED_BUNDLE_CHESTS_ENABLED => Setting("timed_bundle_chests_enabled", false);
    public static int PREMIUM_TIMED_BUNDLE_CHESTS_STATE => Setting("premium_timed_bundle_chests_state", 0);
    public static bool CHALLENGE_LEVELS_OPTIONAL => Setting("challenge_levels_optional", false);
    public static bool MANUAL_WAKE_SLEEP_ENABLED => Setting("dragon_sleep_manual_control_enabled", false);
    public static int PURPLE_STARS_AB_TEST => Setting("purple_star_drop_rate", 0);
    public static float LOCKED_CHEST_APPEARANCE_MULTIPLIER => Setting("locked_chest_appearance", 1f);
    public static float LOCKED_CHEST_FREQUENCY_MULTIPLIER => Setting("locked_chest_frequency", 1f);
    public static float LOCKED_CHEST_TIER_CONST => Setting("locked_chest_tier", 2f);

    public static int RAZU_REFRESH_TIME => Setting("razu_refresh_time", 24);        // hours

    public static int RV_DRAGON_SLEEP_DAILY_THRESHOLD => LocalSaveManager.GetInt("rv_dragon_sleep_limit", 2);
    public static string FRIENDS_INVITE_URL => LocalSaveManager.GetString("friends_invite_url", "");
    public static bool FRIEND_REPORTING_ENABLED => LocalSaveManager.GetBool("reporting_enabled", true);
    public static int PROGRESSION_HOME_DUPE_DURATION => LocalSaveManager.GetInt("progressionDupeDurationHome", 3600);       // seconds
    public static int PROGRESSION_EVENT_DUPE_DURATION => LocalSaveManager.GetInt("progressionDupeDurationEvent", 600);

    static T Setting<T>(string key, T otherwise) => Context.GetInstance().GetData(OvConsts.SETTINGS__CONTEXT_KEY, key) is T value ? value : otherwise;
}

/// <summary>Whether the egg bank is open, and whether its price is one for all.</summary>
public readonly record struct QmEggBankVariant(bool isEnabled, QmEggBankVariant.Pricing pricing)
{
    public readonly record struct Pricing(bool isFlat, int value);
}

public static class OvUtils
{
    /// <summary>Opened with gems.</summary>
    public static bool IsGemLockedChest(DrawnObject thing) => thing.HasCategory(CategoryID.EggChests) || thing.HasCategory(CategoryID.NestVaults);
}
